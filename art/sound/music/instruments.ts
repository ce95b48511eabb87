/** The players' instruments. Each turns one note into samples; none is a recording. */
import { Filter } from '../kit/filter';
import { RATE } from '../kit/pcm';
import { around, type Random } from '../kit/random';
import { drawWave } from '../kit/wave';

export interface Instrument {
  draw: (hz: number, last: number, strength: number, random: Random) => Float32Array;
  /** How long a note goes on after the finger has left it. */
  release: number;
  /** Struck or plucked: the same note is the same sound, however long it is held. */
  rings?: boolean;
  /** Played by many: each ear hears other players. */
  many?: boolean;
}

/** Adds a tone that dies away: most of what is struck is a sum of these. */
function ring(onto: Float32Array, hz: number, gain: number, last: number, phase = 0): void {
  if (hz > 12000) return;
  const turn = (2 * Math.PI * hz) / RATE;
  const hold = 10 ** (-3 / (last * RATE));
  const memory = 2 * hold * Math.cos(turn);
  let now = gain * Math.sin(phase + turn);
  let before = gain * Math.sin(phase);
  const end = Math.min(onto.length, Math.round(last * 1.15 * RATE));
  for (let i = 0; i < end; i++) {
    onto[i] += now;
    const next = memory * now - hold * hold * before;
    before = now;
    now = next;
  }
}

/** The soft start that felt, fingertips and mallets give. */
function ease(sound: Float32Array, time: number): Float32Array {
  const size = time * RATE;
  for (let i = 0; i < size; i++) sound[i] *= Math.sin(((i / size) * Math.PI) / 2) ** 2;
  return sound;
}

/** A piano with felt before the strings: warm, close, a little wood. */
const piano: Instrument = {
  rings: true,
  release: 0.55,
  draw(hz, _, strength, random) {
    const life = Math.min(8, 8.5 * (261 / hz) ** 0.5);
    const out = new Float32Array(Math.round(life * RATE));
    const bright = 1.5 - 0.55 * strength + hz / 2600;
    for (let n = 1; n <= 12; n++) {
      const pitch = hz * n * Math.sqrt(1 + 0.00035 * n * n);
      const gain = (0.5 / n ** bright) * (n === 7 ? 0.3 : 1) * around(random, 0.15);
      const last = life / (1 + 0.32 * (n - 1));
      // Two strings a hair apart: the tone blooms instead of standing still.
      ring(out, pitch * 0.99995, gain * 0.56, last * 0.6);
      ring(out, pitch * 1.00005, gain * 0.44, last * 1.7, 0.4);
    }
    const hammer = new Filter('band', 320, 0.8);
    for (let i = 0; i < 0.05 * RATE; i++) {
      out[i] += hammer.run(random() * 2 - 1) * 0.22 * strength * Math.exp(-i / (0.011 * RATE));
    }
    for (let i = 0, size = RATE / 2; i < size; i++) out[out.length - 1 - i] *= i / size;
    return ease(out, 0.005);
  },
};

/** An electric piano: a soft tine with a bell in its first moment. */
const rhodes: Instrument = {
  rings: true,
  release: 0.3,
  draw(hz, _, strength) {
    const life = Math.min(4.5, 3.4 * (261 / hz) ** 0.4);
    const out = new Float32Array(Math.round(life * RATE));
    const turn = (2 * Math.PI * hz) / RATE;
    for (let i = 0; i < out.length; i++) {
      const time = i / RATE;
      const bark = 0.18 + 1.15 * strength * Math.exp(-time / 0.35);
      const bell = 0.1 * strength * Math.exp(-time / 0.09) * Math.sin(turn * 7.03 * i);
      out[i] = (Math.sin(turn * i + bark * Math.sin(turn * i)) * 0.5 + bell) * 10 ** ((-3 * time) / life);
    }
    return ease(out, 0.003);
  },
};

/** A plucked string: noise going round in a loop that swallows the treble. `soft` is the fingertip. */
function pluck(hz: number, soft: number, life: number, random: Random): Float32Array {
  const out = new Float32Array(Math.round(life * RATE));
  const period = RATE / hz;
  const size = Math.floor(period - 0.6);
  // What the whole samples leave over is made up by an all-pass, or high notes would be out of tune.
  const rest = period - 0.5 - size;
  const tuning = (1 - rest) / (1 + rest);
  const line = new Float32Array(size);
  const finger = new Filter('low', soft);
  for (let i = -200; i < size; i++) {
    const sample = finger.run(random() * 2 - 1);
    if (i >= 0) line[i] = sample;
  }
  // Plucked a seventh of the way along.
  const place = Math.max(1, Math.round(size / 7));
  const plucked = line.map((sample, i) => sample - 0.85 * line[(i + size - place) % size]);
  const mean = plucked.reduce((sum, sample) => sum + sample, 0) / size;
  const power = Math.sqrt(plucked.reduce((sum, sample) => sum + (sample - mean) ** 2, 0) / size) + 1e-9;
  for (let i = 0; i < size; i++) line[i] = ((plucked[i] - mean) / power) * 0.3;
  const hold = 10 ** ((-3 * period) / (life * RATE));
  let last = 0;
  let allIn = 0;
  let allOut = 0;
  for (let i = 0, at = 0; i < out.length; i++) {
    const now = line[at];
    const damped = (now + last) * 0.5 * hold;
    last = now;
    allOut = tuning * (damped - allOut) + allIn;
    allIn = damped;
    line[at] = allOut;
    out[i] = now;
    at = at + 1 === size ? 0 : at + 1;
  }
  return out;
}

const guitar: Instrument = {
  rings: true,
  release: 0.35,
  draw(hz, _, strength, random) {
    const out = pluck(hz, 1300 + 2200 * strength, Math.min(4, 3.2 * (200 / hz) ** 0.4), random);
    const [air, top] = [new Filter('band', 105, 1.6), new Filter('band', 230, 1.8)];
    for (let i = 0; i < out.length; i++) out[i] = out[i] * 0.8 + (air.run(out[i]) + top.run(out[i])) * 0.5;
    return ease(out, 0.002);
  },
};

/** A zither of the old kind: bright, long, and the left hand bends every longer note a little. */
const zither: Instrument = {
  rings: true,
  release: 1.2,
  draw(hz, _, strength, random) {
    const plain = pluck(hz, 2600 + 3600 * strength, Math.min(5, 4.2 * (300 / hz) ** 0.4), random);
    const out = new Float32Array(plain.length - 2000);
    let place = 0;
    for (let i = 0; i < out.length && place < plain.length - 2; i++) {
      const time = i / RATE;
      place += 1 + 0.0045 * Math.sin(2 * Math.PI * 5.1 * time) * Math.min(1, time * 1.5);
      const whole = Math.floor(place);
      out[i] = plain[whole] + (plain[whole + 1] - plain[whole]) * (place - whole);
    }
    return ease(out, 0.0015);
  },
};

const bass: Instrument = {
  release: 0.09,
  draw(hz, last, strength, random) {
    const out = new Float32Array(Math.round((last + 0.1) * RATE));
    for (let n = 1; n <= 7; n++)
      ring(out, hz * n, (0.62 / n ** 1.35) * around(random, 0.1), 2.6 / n ** 0.7, n);
    const finger = new Filter('low', 700);
    for (let i = 0; i < Math.min(out.length, 0.03 * RATE); i++) {
      out[i] += finger.run(random() * 2 - 1) * 0.3 * strength * Math.exp(-i / (0.006 * RATE));
    }
    return ease(out, 0.008);
  },
};

/** Small metal plates struck by felt. */
const celesta: Instrument = {
  rings: true,
  release: 1.5,
  draw(hz, _, strength) {
    const out = new Float32Array(Math.round(2.6 * RATE));
    ring(out, hz, 0.45, 2.2);
    ring(out, hz * 1.002, 0.12, 1.6, 1);
    ring(out, hz * 3.98, 0.09 * strength, 0.7);
    ring(out, hz * 9.1, 0.04 * strength, 0.15);
    return ease(out, 0.003);
  },
};

/** A wooden bar: dry, round, quickly over. */
const marimba: Instrument = {
  rings: true,
  release: 0.5,
  draw(hz, _, strength) {
    const out = new Float32Array(Math.round(1.1 * RATE));
    ring(out, hz, 0.55, Math.min(1, 0.75 * (261 / hz) ** 0.5));
    ring(out, hz * 3.93, 0.16 * strength, 0.16);
    ring(out, hz * 9.2, 0.07 * strength, 0.05);
    return ease(out, 0.002);
  },
};

const section = (attack: number, colour: number, gain: number): Instrument => ({
  release: 0.5,
  many: true,
  draw(hz, last, strength, random) {
    const length = last + 0.55;
    const out = new Float32Array(Math.round(length * RATE));
    const rise = Math.min(attack, last * 0.5);
    for (let player = 0; player < 3; player++) {
      const tone = drawWave(
        {
          source: 'saw',
          hz: hz * (1 + (player - 1) * 0.0022) * around(random, 0.0006),
          last: length,
          low: [colour * 0.7, colour * (0.9 + strength * 0.5), colour * 0.8],
          vibrato: [4.6 + random() * 1.2, 0.12],
        },
        random,
      );
      for (let i = 0; i < out.length; i++) out[i] += tone[i] * gain;
    }
    const dull = new Filter('low', colour * 1.8);
    for (let i = 0; i < out.length; i++) {
      const start = Math.min(1, i / (rise * RATE));
      out[i] = dull.run(out[i]) * start * start * (3 - 2 * start);
    }
    return out;
  },
});

/** A bamboo flute: more breath than tone at first, then a slow sway. */
const flute: Instrument = {
  release: 0.16,
  draw(hz, last, strength, random) {
    const out = new Float32Array(Math.round((last + 0.18) * RATE));
    const breath = new Filter('band', hz * 1.5, 1.2);
    let phase = 0;
    for (let i = 0; i < out.length; i++) {
      const time = i / RATE;
      const sway = Math.min(1, Math.max(0, time - 0.25) * 1.6);
      const bend = time < 0.06 ? 0.985 + time * 0.25 : 1;
      phase += (2 * Math.PI * hz * bend * (1 + 0.0048 * sway * Math.sin(2 * Math.PI * 4.8 * time))) / RATE;
      const body = Math.sin(phase) + 0.2 * Math.sin(2 * phase) + 0.09 * Math.sin(3 * phase) * strength;
      const air = breath.run(random() * 2 - 1) * (0.07 + 0.3 * Math.exp(-time / 0.05));
      const swell = Math.min(1, time / 0.07) * (0.82 + 0.18 * Math.sin(Math.min(1, time / last) * Math.PI));
      out[i] = (body * 0.4 + air) * swell * (1 + 0.06 * sway * Math.sin(2 * Math.PI * 4.8 * time));
    }
    return out;
  },
};

export const instruments = {
  piano,
  rhodes,
  guitar,
  zither,
  bass,
  celesta,
  marimba,
  flute,
  strings: section(0.5, 1500, 0.12),
  /** Short bows, for whatever runs. */
  bows: section(0.025, 2100, 0.13),
  low: section(0.35, 650, 0.16),
  horns: section(0.09, 950, 0.17),
} satisfies Record<string, Instrument>;
