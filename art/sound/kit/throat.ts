/** A throat: vocal cords, breath and the shape of the mouth. Speaks no words; laughs, hums, barks and murmurs. */
import { type Curve, pitchAt, valueAt } from './curve';
import { Filter, Formant } from './filter';
import { RATE } from './pcm';
import { around, type Random } from './random';

/** The pitches at which a grown man's mouth rings, the first four. */
const mouths = {
  a: [790, 1230, 2550, 3500],
  e: [520, 1420, 2450, 3450],
  o: [470, 840, 2450, 3300],
  i: [290, 2200, 2950, 3650],
  u: [330, 760, 2300, 3300],
  m: [340, 1050, 2150, 3200],
} as const;

export type Mouth = keyof typeof mouths;

export interface Voice {
  /** What the mouth goes through, in even steps: `'ae'`. */
  mouth: string;
  last: number;
  hz: Curve;
  volume?: Curve;
  /** Share of air in the tone: 1 is a whisper. */
  breath?: Curve;
  /** Size of the head: 1 a man, 1.17 a woman, more for smaller animals. */
  head?: number;
}

const STEP = 64;
const WIDTHS = [80, 110, 170, 260, 320, 400, 500];
/** Above the vowel's own pitches every mouth rings alike; without these a voice sounds through a wall. */
const UPPER = [4500, 5600, 7000];

export function drawVoice(voice: Voice, random: Random): Float32Array {
  const out = new Float32Array(Math.round(voice.last * RATE));
  const { hz, volume = 1, breath = 0.15, head = 1 } = voice;
  const shapes = [...voice.mouth].map(letter => mouths[letter as Mouth]);
  const curves = WIDTHS.map((_, n) =>
    shapes.map(shape => (shape[n] ?? UPPER[n - 4]) * head * around(random, 0.03)),
  );
  const formants = WIDTHS.map(() => new Formant());
  const teeth = new Filter('band', 4200, 0.8);
  const open = 0.62;
  let phase = 0;
  let lean = 0;
  let air = 0;
  let gain = 0;
  for (let start = 0; start < out.length; start += STEP) {
    const x = start / out.length;
    // Nobody holds a pitch exactly: it leans a little one way, then the other.
    lean += (random() * 2 - 1) * 0.004 - lean * 0.04;
    const step = (pitchAt(hz, x) * (1 + lean)) / RATE;
    const windy = valueAt(breath, x);
    formants.forEach((formant, n) => {
      formant.tune(valueAt(curves[n], x), WIDTHS[n] * (1 + windy));
    });
    const target = valueAt(volume, x) * (1 + lean * 6);
    const slope = (target - gain) / STEP;
    const end = Math.min(start + STEP, out.length);
    for (let i = start; i < end; i++) {
      gain += slope;
      phase += step;
      if (phase >= 1) phase -= 1;
      const part = phase / open;
      const cords = part < 1 ? 2 * part - 3 * part * part : 0;
      air += (random() * 2 - 1 - air) * 0.7;
      let sample = cords * (1 - windy) + air * windy * (part < 1 ? 0.5 : 0.22);
      for (const formant of formants) sample = formant.run(sample);
      // The teeth: what makes a voice near.
      out[i] = (sample + 3.5 * teeth.run(sample)) * gain;
    }
  }
  return out;
}

/** One of a crowd: syllable after syllable, none of which can be understood. */
export function drawMurmur(last: number, excited: number, random: Random): Float32Array {
  const out = new Float32Array(Math.round(last * RATE));
  const woman = random() < 0.5;
  const pitch = (woman ? 205 : 118) * around(random, 0.18) * (1 + excited * 0.5);
  let at = random() * 0.6;
  while (at < last - 0.5) {
    const length = (0.13 + random() * 0.14) * (1 + excited * 1.5);
    const mouth = 'aeoiu'[Math.floor(random() * 5)] + 'aeoium'[Math.floor(random() * 6)];
    const from = pitch * around(random, 0.16);
    const syllable = drawVoice(
      {
        mouth,
        last: Math.min(length, last - at),
        hz: [from, from * around(random, 0.15)],
        volume: [0, 1, 0.8, 0],
        breath: 0.25,
        head: woman ? 1.17 : 1,
      },
      random,
    );
    out.set(syllable.subarray(0, out.length - Math.round(at * RATE)), Math.round(at * RATE));
    at += length + (random() < 0.16 ? 0.3 + random() * (1.6 - excited) : 0.01);
  }
  return out;
}
