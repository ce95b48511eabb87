/** Plays a track: everybody's notes, a little late or early as people are, in one room, without a seam. */
import { Filter } from '../kit/filter';
import { amplify, loudness } from '../kit/level';
import {
  type Loop,
  loopedSeconds,
  loopOfLength,
  mix,
  type Pcm,
  RATE,
  silence,
  softenEnds,
  wrap,
} from '../kit/pcm';
import { around, type Random, randomFor } from '../kit/random';
import { echo } from '../kit/room';
import { drums } from './drums';
import { chordsOf } from './harmony';
import { type Instrument, instruments } from './instruments';
import type { Line, Note } from './lines';

const all: Record<string, Instrument> = { ...instruments, ...drums };

export interface Player {
  plays: keyof typeof instruments | keyof typeof drums;
  /** Decibels. */
  gain: number;
  /** −1 left, 1 right. */
  side?: number;
  /** Share that goes into the room, 0 to 1. */
  far?: number;
}

export interface Track {
  /** Beats a minute, and beats in a bar. */
  tempo: number;
  beats: number;
  /** How much later the second of two eighths comes: 0.3 is a lazy swing. */
  swing?: number;
  room: { last: number; size: number; soft: number };
  band: Record<string, Player>;
  /** Played one after the other; names are those of the band. */
  sections: { chords: string; lines: Record<string, Line> }[];
}

/** Everything has died away after this. */
const TAIL = 5;
const LEVEL = -31;

const barsOf = (track: Track): number =>
  track.sections.reduce((sum, { chords }) => sum + chords.split('|').length, 0);

const lengthOf = (track: Track): number => (barsOf(track) * track.beats * 60) / track.tempo;

export const trackSeconds = (track: Track): number => loopedSeconds(lengthOf(track), TAIL);

export const trackLoop = (track: Track): Loop => loopOfLength(lengthOf(track), TAIL);

export function playTrack(name: string, track: Track): Pcm {
  const random = randomFor(name);
  const length = lengthOf(track);
  const near = silence(length + TAIL, 2);
  const far = silence(length + TAIL, 2);
  const known = new Map<string, Float32Array>();
  let start = 0;
  for (const { chords, lines } of track.sections) {
    const harmony = chordsOf(chords, track.beats);
    for (const [who, line] of Object.entries(lines)) {
      const player = track.band[who];
      for (const note of line(harmony, track.beats)) {
        const late = track.swing && Math.abs((note.at % 1) - 0.5) < 0.01 ? track.swing / 2 : 0;
        const at = Math.max(0, ((start + note.at + late) * 60) / track.tempo + (random() - 0.5) * 0.016);
        play(player, note, at, 60 / track.tempo, { near, far }, known, random);
      }
    }
    start += chords.split('|').length * track.beats;
  }
  const wet = echo(far, { ...track.room, wet: 1 });
  near.forEach((channel, side) => {
    mix(channel, wet[side], 0);
    new Filter('high', 38).over(channel);
    new Filter('low', 11000).over(channel);
    fadeTail(channel, length);
  });
  const looped = wrap(near, length, TAIL);
  return softenEnds(amplify(looped, LEVEL - loudness(looped).whole));
}

function play(
  player: Player,
  note: Note,
  at: number,
  beat: number,
  { near, far }: { near: Pcm; far: Pcm },
  known: Map<string, Float32Array>,
  random: Random,
): void {
  const instrument = all[player.plays];
  const strength = Math.min(1, note.strength * around(random, 0.1));
  const hz = 440 * 2 ** ((note.key - 69) / 12);
  const held = note.last * beat;
  const draw = (): Float32Array => {
    if (!instrument.rings) return instrument.draw(hz, held, strength, random);
    const touch = Math.round(strength * 5);
    const key = `${player.plays} ${note.key} ${touch}`;
    const sound = known.get(key) ?? instrument.draw(hz, held, touch / 5, random);
    known.set(key, sound);
    return sound;
  };
  const gain = 10 ** (player.gain / 20) * (0.25 + 0.75 * strength);
  const side = player.side ?? 0;
  const distance = player.far ?? 0.25;
  const first = release(draw(), held, instrument.release);
  near.forEach((channel, ear) => {
    const sound = ear === 1 && instrument.many ? release(draw(), held, instrument.release) : first;
    const share = gain * Math.sqrt(1 + (ear === 0 ? -side : side));
    mix(channel, sound, Math.round(at * RATE), share * (1 - distance * 0.5));
    mix(far[ear], sound, Math.round(at * RATE), share * distance);
  });
}

/** The finger leaves the key: what still rings is damped. */
function release(sound: Float32Array, held: number, time: number): Float32Array {
  const from = Math.round(held * RATE);
  const size = Math.round(time * RATE);
  if (sound.length <= from) return sound;
  const out = sound.slice(0, from + size);
  for (let i = from; i < out.length; i++) out[i] *= (1 - (i - from) / size) ** 2;
  return out;
}

/** Whatever still sounds at the very end is led out, or it would be cut at the seam. */
function fadeTail(channel: Float32Array, length: number): void {
  const from = Math.round((length + TAIL * 0.6) * RATE);
  const size = channel.length - from;
  for (let i = from; i < channel.length; i++) channel[i] *= 1 - (i - from) / size;
}
