import { expect, test } from 'vitest';
import { readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10006);

const whomToAsk = { chapterId: 10006, episodeId: 1, step: 121 };
const invitation = { chapterId: 10005, episodeId: 2, step: 419 };

test.each([
  ['he came along', whomToAsk, 1, 407, 410],
  ['he only passed by', whomToAsk, 2, 407, 450],
  ['she gets into his van', whomToAsk, 1, 505, 520],
  ['she takes the bus', whomToAsk, 2, 505, 571],
  ['she had said yes', invitation, 1, 656, 670],
  ['she had said no', invitation, 2, 656, 680],
])('an earlier answer still counts after a restart: %s', async (_, question, selectid, left, next) => {
  const { game } = await comeBack(1, left, { _haoganStr: { haogan: [{ ...question, selectid }] } });
  const { userCmd } = game.inside.UserData;
  for (let taps = 0; userCmd.step === left && taps < 12; taps++) {
    await game.tap(600, 1400);
    await game.advance(500);
  }
  expect(userCmd.step).toBe(next);
});
