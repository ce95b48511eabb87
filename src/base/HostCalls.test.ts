import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Game, startGame } from '../../tests/headless/game';
import type * as reader from '../../tests/headless/reader';

type Call = [name: string, ...args: unknown[]];

const page = globalThis as unknown as Record<string, unknown>;
const calls: Call[] = [];
/** What the host answers to a push. */
let code = 0;

const record =
  (name: string) =>
  (...args: unknown[]): void => {
    const answer = args.pop() as (answer: object) => void;
    calls.push([name, ...args]);
    answer({ code });
  };

const open = (): Promise<Game<typeof reader>> =>
  startGame<typeof reader>({ entry: 'tests/headless/reader.ts' });

/** The texts that went to one of the host's slots. */
const pushed = (slot: number): unknown[] =>
  calls.filter(([name, , to]) => name === 'saveBookHistory' && to === slot).map(call => call.at(-1));

beforeEach(() => {
  calls.length = 0;
  code = 0;
  page.velmoraSettings = { variant: 'host' };
  for (const name of ['saveBookHistory', 'report', 'sendRequest']) page[name] = record(name);
});

afterEach(() => {
  for (const name of ['velmoraSettings', 'saveBookHistory', 'report', 'sendRequest']) delete page[name];
});

test('a push that the host refuses goes out again after 5 seconds, once, with the newest text', async () => {
  const game = await open();
  const { UserData } = game.inside;
  code = 1;
  UserData.saveHaoGanProgress(1, 5, 0, 0);
  await game.advance(2000);
  UserData.saveHaoGanProgress(2, 0, 5, 0);
  expect(pushed(3)).toHaveLength(2);
  await game.advance(4900);
  expect(pushed(3)).toHaveLength(2);
  code = 0;
  await game.advance(200);
  expect(pushed(3)).toHaveLength(3);
  expect(pushed(3)[2]).toBe(UserData.haoganStr);
  await game.advance(20_000);
  expect(pushed(3)).toHaveLength(3);
});

test('a host whose page script comes after the title still gets every record', async () => {
  delete page.saveBookHistory;
  const game = await open();
  await game.advance(7000);
  page.saveBookHistory = record('saveBookHistory');
  await game.advance(5000);
  expect(pushed(1)).toEqual([game.inside.UserData.saveStr]);
  expect(game.console.filter(line => line.includes('saveBookHistory'))).toHaveLength(1);
});

test('an autosave reaches the host with a report, and the recap follows', async () => {
  const game = await open();
  const { UserData, SaveTools } = game.inside;
  UserData.setStep(121);
  UserData.saveHuiGuLine(0);
  await game.advance(6000);
  calls.length = 0;
  SaveTools.saveAutoProgress();
  expect(calls).toEqual([
    ['saveBookHistory', 8472, 1, 0, '', UserData.saveStr],
    [
      'report',
      8472,
      'user_reading_progress',
      { userid: 0, timestap: expect.stringMatching(/^\d{13}$/), chapterId: 10001, episodeId: 1, step: 121 },
    ],
  ]);
  await game.advance(5100);
  expect(pushed(4)).toEqual([UserData.huiguStr]);
});

test('a host that fails or lacks a function costs a line on the console, not the choice', async () => {
  page.saveBookHistory = () => {
    throw new Error('gone');
  };
  delete page.report;
  const game = await open();
  const { UserData } = game.inside;
  game.console.length = 0;
  UserData.saveHaoGanProgress(2, 0, 5, 0);
  UserData.report_click_choicebutton(2, '好');
  expect(UserData.getCurrHaoGanData(10001, 1, 0)).toBe(2);
  await game.advance(20_000);
  expect(game.console).toEqual([
    expect.stringContaining('saveBookHistory'),
    expect.stringContaining('report'),
  ]);
});

test('alone, the game asks the host for nothing', async () => {
  delete page.velmoraSettings;
  const game = await open();
  const { UserData, SaveTools } = game.inside;
  UserData.saveHaoGanProgress(2, 0, 5, 0);
  SaveTools.saveAutoProgress();
  UserData.sendRequest(10001, 1);
  await game.advance(6000);
  expect(calls).toEqual([]);
});
