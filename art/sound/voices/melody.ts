/**
 * Gives read-out speech the melody and timing of a person: tones flow into each other instead of jumping, the
 * voice wavers, sinks and slows down towards the end. Works period by period, so the colour of the voice stays.
 */
import type { Random } from '../kit/random';

/** Samples a second of what the reader delivers. */
export const READER_RATE = 22050;

export const HOP = 110;
const [HIGHEST, LOWEST] = [330, 68];
/** Pitch is looked for in every third sample only; it lies far below what that loses. */
const THIN = 3;
/** Share of its power that a voice keeps within a vowel, but not in the consonant after it. */
const STAYS = 0.2;

/** The length of one vibration every 5 ms, in samples; 0 where the voice is silent or only air. */
export function periods(sound: Float32Array): Float32Array {
  const thin = new Float32Array(Math.floor(sound.length / THIN));
  for (let i = 0; i < thin.length; i++) {
    thin[i] = (sound[i * THIN] + sound[i * THIN + 1] + sound[i * THIN + 2]) / 3;
  }
  const from = Math.floor(READER_RATE / THIN / HIGHEST);
  const to = Math.ceil(READER_RATE / THIN / LOWEST);
  const size = 140;
  const found = new Float32Array(Math.ceil(sound.length / HOP));
  const levels = new Float32Array(found.length);
  const match = new Float32Array(to + 2);
  for (let n = 0; n < found.length; n++) {
    const start = Math.max(0, Math.min(Math.round((n * HOP) / THIN) - size / 2, thin.length - size - to - 2));
    let own = 0;
    for (let i = 0; i < size; i++) own += thin[start + i] ** 2;
    levels[n] = own / size;
    if (levels[n] < 2e-5) continue;
    let best = 0;
    for (let lag = from - 1; lag <= to + 1; lag++) {
      let both = 0;
      let other = 0;
      for (let i = 0; i < size; i++) {
        both += thin[start + i] * thin[start + i + lag];
        other += thin[start + i + lag] ** 2;
      }
      match[lag] = both / Math.sqrt(own * other + 1e-12);
      if (lag >= from && lag <= to) best = Math.max(best, match[lag]);
    }
    if (best < 0.6) continue;
    // Two vibrations match as well as one: the shortest good match is the right one.
    for (let lag = from; lag <= to; lag++) {
      if (match[lag] < best * 0.93 || match[lag] < match[lag - 1] || match[lag] < match[lag + 1]) continue;
      const bend = match[lag - 1] - 2 * match[lag] + match[lag + 1];
      found[n] = THIN * (lag + (bend === 0 ? 0 : (match[lag - 1] - match[lag + 1]) / (2 * bend)));
      break;
    }
  }
  bridge(found, levels);
  return found.map((length, n) => {
    // One odd value between even ones is a mistake, and would be heard as a crack.
    const near = [...found.subarray(Math.max(0, n - 2), n + 3)]
      .filter(other => other > 0)
      .sort((a, b) => a - b);
    return length > 0 ? near[near.length >> 1] : 0;
  });
}

/** A steep fall has no two vibrations alike, yet the voice goes on as long as it stays nearly as loud. */
function bridge(lengths: Float32Array, levels: Float32Array): void {
  for (let n = 1; n < lengths.length; n++) {
    if (lengths[n] > 0 || lengths[n - 1] === 0) continue;
    let end = n;
    while (end < lengths.length && lengths[end] === 0 && levels[end] > levels[n - 1] * STAYS) end++;
    const before = lengths[n - 1];
    const after = lengths[end] || before;
    for (let i = n; i < end; i++) lengths[i] = before * (after / before) ** ((i - n + 1) / (end - n + 1));
    n = end;
  }
}

interface Mark {
  at: number;
  /** Distance to the next. */
  length: number;
  voiced: boolean;
}

/** One mark for every vibration, always at the same place in it; for plain air, one every 5 ms. */
function marksOf(sound: Float32Array, lengths: Float32Array): Mark[] {
  const marks: Mark[] = [];
  let at = 0;
  while (at < sound.length) {
    const length = lengths[Math.min(lengths.length - 1, Math.round(at / HOP))];
    const before = marks[marks.length - 1];
    if (length > 0 && before?.voiced) at = likest(sound, before.at, at, length);
    marks.push({ at, length: length || HOP, voiced: length > 0 });
    at += Math.round(length || HOP);
  }
  return marks;
}

/** Where around `at` the sound resembles itself around `model` most. */
function likest(sound: Float32Array, model: number, at: number, length: number): number {
  const reach = Math.round(length * 0.15);
  const half = Math.round(length / 2);
  let best = Number.NEGATIVE_INFINITY;
  let found = at;
  for (let shift = -reach; shift <= reach; shift++) {
    const place = at + shift;
    if (model < half || place < half || place + half >= sound.length) continue;
    let likeness = 0;
    for (let i = -half; i < half; i += 2) likeness += sound[model + i] * sound[place + i];
    if (likeness > best) {
      best = likeness;
      found = place;
    }
  }
  return found;
}

/** The length each vibration shall have: the given ones, rounded as a throat rounds them. */
function smoothed(marks: readonly Mark[]): Float32Array {
  const reach = 0.012 * READER_RATE;
  return Float32Array.from(marks, (mark, n) => {
    if (!mark.voiced) return mark.length;
    let sum = 0;
    let weights = 0;
    for (const side of [-1, 1]) {
      for (let i = side < 0 ? n : n + 1; marks[i]?.voiced; i += side) {
        const distance = (marks[i].at - mark.at) / reach;
        if (Math.abs(distance) > 2.5) break;
        const weight = Math.exp((-distance * distance) / 2) * marks[i].length;
        sum += Math.log(marks[i].length) * weight;
        weights += weight;
      }
    }
    return Math.exp(sum / weights);
  });
}

/** A value that wanders around 0 and reaches about 1, with a new aim every `every` seconds. */
function wander(every: number, random: Random): (time: number) => number {
  const aims = Array.from({ length: 64 }, () => random() * 2 - 1);
  return time => {
    const place = (time / every) % 63;
    const stop = Math.floor(place);
    const part = (1 - Math.cos((place - stop) * Math.PI)) / 2;
    return aims[stop] * (1 - part) + aims[stop + 1] * part;
  };
}

/** `sinking` is how far the voice falls at the end of the phrase: a question does not. */
export function humanise(sound: Float32Array, sinking: number, random: Random): Float32Array {
  const marks = marksOf(sound, periods(sound));
  const aims = smoothed(marks);
  const [pace, pitch, force] = [wander(0.21, random), wander(0.34, random), wander(0.27, random)];
  const total = sound.length / READER_RATE;
  const out = new Float32Array(Math.round(sound.length * 1.35) + 2000);
  let from = 0;
  let to = 300;
  let n = 0;
  while (from < sound.length && to < out.length - 1000) {
    while (n + 1 < marks.length && Math.abs(marks[n + 1].at - from) <= Math.abs(marks[n].at - from)) n++;
    const mark = marks[n];
    const time = from / READER_RATE;
    const ending = Math.max(0, 1 - (total - time) / 0.28);
    const left = Math.round(n > 0 ? mark.at - marks[n - 1].at : mark.length);
    const right = Math.round(mark.length);
    const gain = (1 + 0.13 * force(time)) * (1 - (0.16 * time) / total - 0.25 * ending);
    for (let i = -left; i < right; i++) {
      const sample = sound[mark.at + i] ?? 0;
      const place = i < 0 ? i / left : i / right;
      out[Math.round(to) + i] += sample * gain * (0.5 + 0.5 * Math.cos(Math.PI * place));
    }
    const waver = 1 + 0.014 * pitch(time) + (random() - 0.5) * 0.008;
    const step = mark.voiced ? aims[n] * waver * (1 + sinking * ending) : mark.length;
    to += step;
    from += step / ((1 + 0.09 * pace(time)) * (1 + 0.22 * ending));
  }
  return out.subarray(0, Math.min(out.length, Math.round(to) + 200));
}
