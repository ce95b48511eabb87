/** A chapter that shows everything the story kit can do, read from end to end and from every row. */
import { expect, test } from 'vitest';
import { measure } from '#art/pack';
import { startEngine } from '#engine';
import { World } from '../headless/world';
import { read, unread } from '../reader/reader';
import { checkScripts, checkWords } from '../story/check';
import { ChapterManger_20 } from './chapter';
import { comeBack, entry, positionOf } from './reader';
import { story } from './words';

startEngine(new World({}).platform(() => {}));

test('it is written without a mistake', () => {
  expect(checkWords(story, path => measure(path) !== undefined)).toEqual([]);
  expect(checkScripts(ChapterManger_20)).toEqual([]);
});

test('fifty readers come to its end, and together they see all of it', async () => {
  const reports = [];
  for (let seed = 1; seed <= 50; seed++)
    reports.push(await read({ seed, chapter: 10020, until: 10020, entry }));
  expect(reports.filter(one => one.result === 'stuck').map(one => one.position)).toEqual([]);
  expect(reports.flatMap(one => one.warnings)).toEqual([]);
  expect(unread(reports)).toEqual([]);
});

/**
 * A row that shows nothing of its own: the reader stands at the next one, or at the panel before the end. After the
 * end card the last words come again.
 */
const moves: Record<string, string> = {
  '1.112': '1.113',
  '1.119': '1.201',
  '1.200': '1.201',
  '1.205': '1.204',
  '1.206': '1.207',
  '1.209': '1.300',
  '1.334': '1.335',
  '3.18': '3.17',
  '3.19': '3.20',
  '3.40': '3.41',
  '3.43': '3.42',
  '3.44': '3.45',
  '3.46': '3.45',
  '3.60': '3.61',
  '3.64': '3.63',
  '3.65': '3.63',
  '2.102': '2.103',
  '2.120': '2.121',
  '2.122': '2.123',
  '2.125': '2.126',
  '2.130': '2.121',
  '2.131': '2.121',
};

test('a reader who comes back is where the story was left', async () => {
  const rows = Object.entries(story.episodes).flatMap(([episode, list]) =>
    list.map(row => [Number(episode), row.step] as const),
  );
  for (const [episode, step] of rows) {
    const left = `${episode}.${step}`;
    expect(`${left} → ${positionOf(await comeBack(episode, step))}`).toBe(`${left} → ${moves[left] ?? left}`);
  }
});

test('who asks for an episode that was never written gets the beginning of the chapter', async () => {
  const game = await comeBack(2, 101);
  const { ChapterCmd, openChapter, UserData } = game.inside;
  openChapter(new ChapterCmd({ chapter: 10020, epsiode: 4 }));
  await game.advance(8000);
  expect([UserData.userCmd.episodeId, game.shown('box_finger')?.name]).toEqual([1, 'box_finger']);
  expect(game.console.filter(line => /^(warn|error)/.test(line))).toEqual([]);
});
