/** Everything that sounds, by the path that the game asks for. Every file is an MP3, whatever it is called. */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { kept } from '../cache';
import { ownPaths } from '../own';
import { effects } from './effects';
import { drawEffect, effectLoop, effectSeconds } from './kit/effect';
import { toMp3 } from './kit/mp3';
import type { Loop, Pcm } from './kit/pcm';
import { lineOf } from './lines';
import { tracks } from './music';
import { playTrack, trackLoop, trackSeconds } from './music/track';
import { speakerOf } from './voices/cast';
import { moodOf } from './voices/moods';
import { phrasesOf, phrasesSeconds } from './voices/phrases';
import { speak } from './voices/speech';
import { inTheWind, windBefore } from './wind';

/** Where the loops of music and places are written down for the player. */
export const LOOPS = 'res/music/loops.json';

const nameOf = (path: string): string => path.replace(/^.*\//, '').replace(/\.\w+$/, '');

/** The sound file that a path names. */
export async function makeSound(path: string): Promise<Uint8Array | undefined> {
  if (path === LOOPS) return Buffer.from(JSON.stringify(allLoops()));
  const name = nameOf(path);
  const track = tracks[name];
  if (track) return file('music', name, 7, async () => playTrack(name, track));
  const effect = effects[name];
  if (effect) return file('effects', name, effect.loop ? 7 : 5, async () => drawEffect(name, effect));
  const mood = moodOf(name);
  if (mood) return file('voices', name, 6, async () => drawEffect(name, mood));
  const speaker = speakerOf(path);
  const line = lineOf(path);
  if (!speaker || !line) return undefined;
  return file('voices', `${path.split('/')[2]} ${line}`, 6, async () =>
    inTheWind(await speak(phrasesOf(line), speaker, line), line),
  );
}

/** How long it is, in ms, told without making it; for voices nearly so. */
export function soundLength(path: string): number | undefined {
  const seconds = secondsOf(path);
  return seconds === undefined ? undefined : Math.round(seconds * 1000);
}

function secondsOf(path: string): number | undefined {
  const name = nameOf(path);
  if (tracks[name]) return trackSeconds(tracks[name]);
  const effect = effects[name] ?? moodOf(name);
  if (effect) return effectSeconds(effect);
  const speaker = speakerOf(path);
  const line = lineOf(path);
  return speaker && line ? windBefore(line) + phrasesSeconds(phrasesOf(line), speaker) : undefined;
}

/** Between which points a sound goes round, in seconds; nothing for sounds that end. */
export function loopOf(path: string): Loop | undefined {
  const name = nameOf(path);
  if (tracks[name]) return trackLoop(tracks[name]);
  return effects[name]?.loop ? effectLoop : undefined;
}

/** A song of your own goes round as a whole. */
function allLoops(): Record<string, Loop | undefined> {
  const mine = ownPaths().map(nameOf);
  const names = [...Object.keys(tracks), ...Object.keys(effects).filter(name => effects[name].loop)];
  return Object.fromEntries(names.filter(name => !mine.includes(name)).map(name => [name, loopOf(name)]));
}

/** A file stays the same until its own sources change: another tune does not touch the voices. */
const file = (folder: string, what: string, quality: number, draw: () => Promise<Pcm>): Promise<Uint8Array> =>
  kept(`${sourcesOf('kit')} ${sourcesOf(folder)} ${what}`, async () =>
    toMp3(await draw(), quality, folder === 'voices' ? 22050 : 44100),
  );

const known = new Map<string, string>();

function sourcesOf(folder: string): string {
  const old = known.get(folder);
  if (old) return old;
  const place = new URL(`./${folder}/`, import.meta.url);
  const hash = createHash('sha1');
  for (const name of readdirSync(place).sort()) hash.update(readFileSync(new URL(name, place)));
  const digest = hash.digest('hex');
  known.set(folder, digest);
  return digest;
}
