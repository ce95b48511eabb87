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

test.each([
  [10006, 1, 220, 'music_11'],
  [10011, 5, 160, 'music_02'],
] as const)(
  'in chapter %i.%i whoever comes back at %i hears %s, as when reading on',
  async (chapter, episode, step, music) => {
    const { game } = await readersOf(chapter)(episode, step);
    await game.advance(4000);
    expect(game.world.sounding.join()).toContain(music);
  },
);
