/** What somebody with a phone in the hand hears of a voice: how high, how lively, how fast, and over the music. */
import { Filter } from './kit/filter';
import { loudness } from './kit/level';
import type { Pcm } from './kit/pcm';
import { RATE } from './kit/pcm';
import { HOP, periods, READER_RATE } from './voices/melody';

export interface Heard {
  /** The middle of its pitches, in hertz. */
  pitch: number;
  /** From its low to its high tones, in semitones. */
  range: number;
  /** Characters a second, pauses left out. */
  pace: number;
  /** Decibels around 2 kHz, where consonants are told apart. */
  edge: number;
  /** Decibels of what a phone's loudspeaker can play. */
  phone: number;
}

const decibels = (power: number): number => 10 * Math.log10(power + 1e-12);

export function edgeOf([channel]: Pcm): number {
  const [high, low] = [new Filter('high', 1400), new Filter('low', 2800)];
  return loudness([channel.map(sample => low.run(high.run(sample)))]).whole;
}

export function hear(voice: Pcm, characters: number): Heard {
  const half = voice[0].filter((_, i) => i % (RATE / READER_RATE) === 0);
  const lengths = periods(half);
  const tones = lengths.filter(length => length > 0).sort((a, b) => b - a);
  const at = (share: number): number => READER_RATE / tones[Math.floor(share * (tones.length - 1))];
  const phone = voice[0].slice();
  new Filter('high', 500).over(phone);
  return {
    pitch: at(0.5),
    range: 12 * Math.log2(at(0.95) / at(0.05)),
    pace: characters / spokenSeconds(half),
    edge: edgeOf(voice),
    phone: loudness([phone]).whole,
  };
}

/** Without the silence before, between and behind the words. */
function spokenSeconds(sound: Float32Array): number {
  const levels = Array.from({ length: Math.floor(sound.length / HOP) }, (_, n) =>
    decibels(sound.subarray(n * HOP, (n + 1) * HOP).reduce((sum, x) => sum + x * x, 0) / HOP),
  );
  const loud = levels.map(level => level > -42);
  const isSpoken = (n: number): boolean => loud.slice(Math.max(0, n - 8), n + 9).some(Boolean);
  return (levels.filter((_, n) => isSpoken(n)).length * HOP) / READER_RATE;
}
