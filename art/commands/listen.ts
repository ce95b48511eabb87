/** npm run art:listen -- 5: measures what chapter 5 says aloud, and names the clips that are hard to understand. */
import { chapterPaths } from '../paths';
import { edgeOf, type Heard, hear } from '../sound/hearing';
import { lineOf } from '../sound/lines';
import { tracks } from '../sound/music';
import { playTrack } from '../sound/music/track';
import { speakerOf } from '../sound/voices/cast';
import { phrasesOf } from '../sound/voices/phrases';
import { speak } from '../sound/voices/speech';

/** What music keeps of its volume while somebody speaks, in decibels. */
const BEHIND = -4.4;

const music = edgeOf(playTrack('music_01', tracks.music_01)) + BEHIND;

/** What a phone at arm's length needs; a rule for every number. */
const limits: Record<string, (heard: Heard) => boolean> = {
  'the music covers it': ({ edge }) => edge - music < 8,
  'it is flat': ({ range }) => range < 4,
  'it is slow': ({ pace }) => pace < 3.4,
  'it is hasty': ({ pace }) => pace > 6.5,
};

const rows: Record<string, Heard[]> = {};
for (const path of chapterPaths(Number(process.argv[2] ?? 1))) {
  const speaker = speakerOf(path);
  const line = speaker && lineOf(path);
  if (!speaker || !line) continue;
  const phrases = phrasesOf(line);
  const characters = phrases.reduce((sum, { text }) => sum + text.length, 0);
  if (characters < 3) continue;
  const heard = hear(await speak(phrases, speaker, line), characters);
  const who = path.split('/')[2];
  rows[who] = [...(rows[who] ?? []), heard];
  const faults = Object.keys(limits).filter(name => characters > 6 && limits[name](heard));
  if (faults.length) console.log(`${path}  ${line}  ${faults.join(', ')}`);
}

const middle = (values: number[]): number => {
  const sorted = values.sort((a, b) => a - b);
  return Math.round(sorted[sorted.length >> 1] * 10) / 10;
};
const column = (all: Heard[], name: keyof Heard): number => middle(all.map(heard => heard[name]));
console.table(
  Object.fromEntries(
    Object.entries(rows).map(([who, all]) => [
      who,
      {
        clips: all.length,
        hertz: column(all, 'pitch'),
        semitones: column(all, 'range'),
        'characters a second': column(all, 'pace'),
        'over the music': middle(all.map(({ edge }) => edge - music)),
        'on a phone': column(all, 'phone'),
      },
    ]),
  ),
);
