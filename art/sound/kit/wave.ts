/** A tone or a noise whose pitch, colour and volume move while it lasts: most effects are made of these. */
import { type Curve, pitchAt, valueAt } from './curve';
import { Filter } from './filter';
import { RATE } from './pcm';
import type { Random } from './random';

export interface Wave {
  source: 'sine' | 'triangle' | 'saw' | 'square' | 'noise' | 'rumble' | 'grains';
  last: number;
  /** Pitch; for grains, how many a second. */
  hz?: Curve;
  volume?: Curve;
  /** Time in which it dies away by itself, as a struck thing does. */
  fall?: number;
  /** Keeps what lies below, above or around this pitch. */
  low?: Curve;
  high?: Curve;
  band?: Curve;
  /** How narrow the band is. */
  q?: number;
  /** Beats a second and their depth, 0 to 1. */
  pulse?: readonly [number, number];
  /** The same for the pitch, in semitones. */
  vibrato?: readonly [number, number];
}

/** Everything is worked out anew once per so many samples. */
const STEP = 32;

/** Takes the corner off a jump, so that bright tones do not whistle. */
function rounded(phase: number, step: number): number {
  if (phase < step) {
    const x = phase / step;
    return x + x - x * x - 1;
  }
  if (phase > 1 - step) {
    const x = (phase - 1) / step;
    return x * x + x + x + 1;
  }
  return 0;
}

export function drawWave(wave: Wave, random: Random): Float32Array {
  const out = new Float32Array(Math.round(wave.last * RATE));
  const filters = [
    wave.high !== undefined && { curve: wave.high, filter: new Filter('high', 100) },
    wave.low !== undefined && { curve: wave.low, filter: new Filter('low', 100) },
    wave.band !== undefined && { curve: wave.band, filter: new Filter('band', 100), q: wave.q ?? 2 },
  ].filter(one => one !== false);
  const { source, hz = 440, volume = 1, fall, pulse, vibrato } = wave;
  let phase = source === 'sine' ? 0 : 0.5;
  let drift = 0;
  let gain = 0;
  for (let start = 0; start < out.length; start += STEP) {
    const x = start / out.length;
    const time = start / RATE;
    for (const { curve, filter, q } of filters as { curve: Curve; filter: Filter; q?: number }[]) {
      filter.tune(pitchAt(curve, x), q);
    }
    const bend = vibrato ? 2 ** ((vibrato[1] * Math.sin(2 * Math.PI * vibrato[0] * time)) / 12) : 1;
    const step = (pitchAt(hz, x) * bend) / RATE;
    let target = valueAt(volume, x);
    if (fall) target *= 10 ** ((-3 * time) / fall);
    if (pulse) target *= 1 - pulse[1] * (0.5 + 0.5 * Math.cos(2 * Math.PI * pulse[0] * time));
    if (start === 0) gain = target;
    const end = Math.min(start + STEP, out.length);
    const slope = (target - gain) / STEP;
    for (let i = start; i < end; i++) {
      gain += slope;
      let sample = 0;
      if (source === 'noise') sample = random() * 2 - 1;
      else if (source === 'rumble') {
        drift += (random() * 2 - 1 - drift) * 0.02;
        sample = drift * 8;
      } else if (source === 'grains') sample = random() < step ? (random() * 2 - 1) * 6 : 0;
      else {
        phase += step;
        if (phase >= 1) phase -= 1;
        if (source === 'sine') sample = Math.sin(2 * Math.PI * phase);
        else if (source === 'triangle') sample = 1 - 4 * Math.abs(phase - 0.5);
        else if (source === 'saw') sample = 2 * phase - 1 - rounded(phase, step);
        else {
          sample = (phase < 0.5 ? 1 : -1) + rounded(phase, step) - rounded((phase + 0.5) % 1, step);
        }
      }
      for (const { filter } of filters) sample = filter.run(sample);
      out[i] = sample * gain;
    }
  }
  return out;
}
