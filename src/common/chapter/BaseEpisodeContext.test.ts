import { expect, test } from 'vitest';
import { readersOf } from '../../../tests/headless/comeBack';

test.each([
  [10006, 1, 400],
  [10009, 4, 200],
])(
  'in chapter %i the card after the comic waits for whoever comes back there',
  async (chapter, episode, step) => {
    const { game, isShown } = await readersOf(chapter)(episode, step);
    await game.advance(2000);
    await game.tapOn(game.find('closeShare'));
    await game.advance(12_000);
    expect([isShown('closeShare'), game.inside.UserData.userCmd.step]).toEqual([false, step + 1]);
  },
);
