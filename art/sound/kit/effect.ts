/** An effect as data: a handful of parts, where each starts, and the room they sound in. */
import type { Curve } from './curve';
import { amplify, loudness } from './level';
import { loopedSeconds, loopOfLength, mix, type Pcm, RATE, silence, softenEnds, wrap } from './pcm';
import { around, type Random, randomFor } from './random';
import { inRoom, rooms as places, type rooms } from './room';
import { drawStrike, type Strike, strikeSeconds } from './strike';
import { drawMurmur, drawVoice, type Voice } from './throat';
import { drawWave, type Wave } from './wave';

/** A crowd talking; `excited` from 0, a cafe, to 1, a stadium. */
interface Crowd {
  crowd: number;
  last: number;
  excited?: number;
}

export type Part = (Wave | Strike | Voice | Crowd) & {
  at?: number;
  gain?: number;
  /** Heard again and again: how often, how far apart, and how much that strays. */
  again?: { times: number; every: number; stray?: number };
  /** −1 left, 1 right; only loops are in stereo. */
  side?: number;
  /** Another draw for each ear, as rain and wind are heard. */
  wide?: boolean;
};

export interface Effect {
  parts: readonly Part[];
  room?: keyof typeof rooms;
  /** Decibels above or below what effects usually have. */
  level?: number;
  /** Goes round for ever; a part that never stops lasts `BED` seconds. */
  loop?: boolean;
}

const LOOP = 20;
const BLEND = 3;
export const BED = LOOP + BLEND;
export const effectLoop = loopOfLength(LOOP, BLEND);

const partSeconds = (part: Part): number => ('strike' in part ? strikeSeconds(part) : part.last);

const partEnd = (part: Part): number => {
  const { times, every, stray = 0 } = part.again ?? { times: 1, every: 0 };
  return (part.at ?? 0) + partSeconds(part) * 1.06 + (times - 1) * every + (times > 1 ? stray * every : 0);
};

export function effectSeconds(effect: Effect): number {
  if (effect.loop) return loopedSeconds(LOOP, BLEND);
  const echo = effect.room ? places[effect.room].last / 2 : 0;
  return Math.max(...effect.parts.map(partEnd)) + echo;
}

function draw(part: Part, random: Random): Float32Array {
  if ('strike' in part) return drawStrike(part, random);
  if ('mouth' in part) return drawVoice(part, random);
  if ('source' in part) return drawWave(part, random);
  const all = new Float32Array(Math.round(part.last * RATE));
  for (let n = 0; n < part.crowd; n++)
    mix(all, drawMurmur(part.last, part.excited ?? 0, random), 0, around(random, 0.6));
  return all;
}

/** What strays in time strays in pitch, too: no two steps, keys or bubbles are the same. */
function varied(part: Part, stray: number, random: Random): Part {
  const shift = around(random, 0.03 + stray * 0.15);
  const shifted = (curve: Curve): Curve =>
    typeof curve === 'number' ? curve * shift : curve.map(value => value * shift);
  if ('strike' in part) return { ...part, hz: part.hz * shift };
  if ('source' in part && part.band !== undefined) return { ...part, band: shifted(part.band) };
  if ('source' in part && part.hz !== undefined) return { ...part, hz: shifted(part.hz) };
  return part;
}

function place(part: Part, onto: Pcm, random: Random): void {
  const { times, every, stray = 0 } = part.again ?? { times: 1, every: 0 };
  for (let n = 0; n < times; n++) {
    const late = n === 0 ? 0 : random() * stray * every;
    const at = Math.round(((part.at ?? 0) + n * every + late) * RATE);
    const one = stray ? varied(part, stray, random) : part;
    const gain = (part.gain ?? 1) * (stray ? around(random, 0.25) : 1);
    const side = part.side ?? 0;
    const sound = draw(one, random);
    onto.forEach((channel, ear) => {
      const share = onto.length === 1 ? 1 : Math.sqrt(0.5 + (ear === 0 ? -side : side) / 2) * Math.SQRT2;
      mix(channel, ear === 1 && part.wide ? draw(one, random) : sound, at, gain * share);
    });
  }
}

/** Fades in and out so that end and beginning, laid over each other, stay equally loud. */
function blended(sound: Pcm): Pcm {
  const ramp = BLEND * RATE;
  return sound.map(channel =>
    channel.map((sample, i) => {
      const inside = Math.min(1, i / ramp, (channel.length - i) / ramp);
      return sample * Math.sin((inside * Math.PI) / 2);
    }),
  );
}

/** Effects peak here; loops lie far behind the voices. */
const EFFECT_LEVEL = -23;
const LOOP_LEVEL = -38;
const PEAK = -4;

export function drawEffect(name: string, effect: Effect): Pcm {
  const random = randomFor(name);
  let sound = effect.loop ? silence(BED, 2) : silence(effectSeconds(effect), 1);
  for (const part of effect.parts) place(part, sound, random);
  if (effect.room) sound = inRoom(sound, places[effect.room]);
  if (effect.loop) sound = wrap(blended(sound), LOOP, BLEND);
  const level = (effect.level ?? 0) + (effect.loop ? LOOP_LEVEL : EFFECT_LEVEL);
  const heard = loudness(sound);
  // A single click is over before the ear can call it loud: its peak counts, too.
  const gain = effect.loop ? level - heard.whole : Math.min(level - heard.moment, PEAK - heard.peak);
  return softenEnds(amplify(sound, gain), 0.002, effect.room ? 0.15 : 0.02);
}
