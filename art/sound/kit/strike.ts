/** Things that are struck: each material rings at its own set of pitches and dies away in its own time. */
import { Filter } from './filter';
import { RATE } from './pcm';
import { around, type Random } from './random';

interface Material {
  /** Pitch over the lowest, volume, and time to silence. */
  rings: readonly (readonly [number, number, number])[];
  /** Brightness of the blow itself, in hertz, and its share. */
  blow: readonly [number, number];
}

/**
 * Each list starts with the ratio 1, so a strike's hz is the lowest pitch it rings at; volume and
 * time both shrink as the ratio grows. Wood at 400 Hz rings near 400, 648, 964 and 1560. With
 * satisfies the keys stay literal, so Strike can name a material by them.
 */
const materials = {
  wood: {
    rings: [
      [1, 1, 0.16],
      [1.62, 0.6, 0.11],
      [2.41, 0.45, 0.08],
      [3.9, 0.25, 0.05],
    ],
    blow: [2200, 0.9],
  },
  plastic: {
    rings: [
      [1, 1, 0.045],
      [1.47, 0.7, 0.035],
      [2.09, 0.6, 0.025],
      [3.3, 0.4, 0.018],
    ],
    blow: [5200, 0.8],
  },
  metal: {
    rings: [
      [1, 1, 0.7],
      [1.51, 0.7, 0.55],
      [2.34, 0.6, 0.45],
      [3.27, 0.4, 0.3],
      [4.9, 0.3, 0.2],
    ],
    blow: [7000, 0.4],
  },
  glass: {
    rings: [
      [1, 1, 0.5],
      [2.32, 0.6, 0.4],
      [4.25, 0.45, 0.25],
      [6.63, 0.25, 0.15],
    ],
    blow: [9000, 0.3],
  },
  china: {
    rings: [
      [1, 1, 0.28],
      [1.83, 0.8, 0.22],
      [2.71, 0.6, 0.16],
      [4.4, 0.35, 0.09],
    ],
    blow: [6500, 0.5],
  },
  bell: {
    rings: [
      [1, 1, 1.6],
      [2, 0.5, 1.2],
      [3.01, 0.25, 0.8],
      [4.17, 0.18, 0.5],
      [5.43, 0.1, 0.3],
    ],
    blow: [6000, 0.05],
  },
  body: {
    rings: [
      [1, 1, 0.2],
      [1.4, 0.5, 0.14],
      [2.2, 0.2, 0.08],
    ],
    blow: [700, 1.2],
  },
  card: {
    rings: [
      [1, 0.6, 0.06],
      [1.8, 0.4, 0.04],
    ],
    blow: [3200, 1.3],
  },
} satisfies Record<string, Material>;

export interface Strike {
  strike: keyof typeof materials;
  /** The lowest pitch. */
  hz: number;
  volume?: number;
  /** Longer than 1 rings longer. */
  ring?: number;
}

/**
 * The longest ring, stretched, plus 0.02 seconds, which leaves room for the 0.012 seconds of the
 * blow however short the ring. Wood with a ring of 2 gives 0.16 * 2 + 0.02 = 0.34. The default for
 * ring has to match the one in drawStrike, which sizes its buffer with this.
 */
export const strikeSeconds = (strike: Strike): number =>
  Math.max(...materials[strike.strike].rings.map(ring => ring[2])) * (strike.ring ?? 1) + 0.02;

/**
 * Adds up the decaying rings first and then lays a short burst of filtered noise over their start.
 * It takes one random number for each ring and one for each sample of the blow, in that order, so
 * another ring in a material also changes the noise after it.
 */
export function drawStrike(strike: Strike, random: Random): Float32Array {
  const { rings, blow }: Material = materials[strike.strike];
  const { volume = 1, ring = 1 } = strike;
  const out = new Float32Array(Math.round(strikeSeconds(strike) * RATE));
  for (const [ratio, share, last] of rings) {
    // The angle the ring advances per sample. Every ring is put out of tune on its own, by up to
    // 1.2 percent: 1000 Hz lands between 988 and 1012.
    const turn = (2 * Math.PI * strike.hz * ratio * around(random, 0.012)) / RATE;
    // Multiplied in once per sample, this comes to a thousandth of the starting level after last *
    // ring seconds, which is 60 decibels down.
    const hold = 10 ** (-3 / (last * ring * RATE));
    const memory = 2 * hold * Math.cos(turn);
    // The loop needs no sine per sample: each value follows from the two before it. That works
    // only from the right start, a sine at angle 0 in before and one step further in now.
    let now = volume * share * hold * Math.sin(turn);
    let before = 0;
    // Goes on for 1.3 times the ring's time, so that it stops well below the thousandth, unless
    // the buffer ends sooner. Wood's lowest ring would take 0.208 seconds but gets 0.18.
    const end = Math.min(out.length, Math.round(last * ring * 1.3 * RATE));
    for (let i = 0; i < end; i++) {
      out[i] += now;
      // Has to be worked out before the two shifts below, which overwrite the values it is made
      // from.
      const next = memory * now - hold * hold * before;
      before = now;
      now = next;
    }
  }
  const colour = new Filter('low', blow[0]);
  // Twelve milliseconds of noise that fade with a time constant of three, so about 2 percent is
  // left at the end, as e to the power of -4.
  for (let i = 0; i < 0.012 * RATE; i++) {
    out[i] += colour.run(random() * 2 - 1) * blow[1] * volume * 2 * Math.exp(-i / (0.003 * RATE));
  }
  // The sum is not scaled back to 1: the ring volumes of wood alone add up to 2.3 before the blow.
  return out;
}
