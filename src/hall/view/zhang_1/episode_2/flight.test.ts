import { expect, test } from 'vitest';
import { measure } from '#art/pack';
import { leftAt, remembers } from '../../../../../tests/headless/device';
import { startGame } from '../../../../../tests/headless/game';

/** The night flight at a stored step, read by somebody who only swipes. */
async function openAt(step: number, screen = { width: 375, height: 812 }) {
  const storage = remembers({ _saveStr: leftAt(10001, 2, step) });
  const game = await startGame({ storage, measure, screen });
  const { userCmd } = game.inside.UserData;
  await game.advance(4500);
  await game.tapOn(game.find('btn_start'));
  await game.advance(1500);
  const swipe = async (way: 'up' | 'down', pause = 1800): Promise<number> => {
    const [from, to] = way === 'up' ? [1050, 550] : [550, 1050];
    await game.swipe([375, from], [378, to], 250);
    await game.advance(pause);
    return userCmd.step;
  };
  /** The steps that swipes lead through, until the last one is reached. */
  const read = async (way: 'up' | 'down', last: number): Promise<number[]> => {
    const steps = new Set([userCmd.step]);
    for (let i = 0; i < 120 && userCmd.step !== last; i++) steps.add(await swipe(way));
    return [...steps];
  };
  return { read, swipe, position: () => userCmd.step };
}

const between = (from: number, to: number): number[] =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, i) => from + i * Math.sign(to - from));

test.each([
  { width: 375, height: 812 },
  { width: 390, height: 664 },
])('swipes lead through the whole flight, and back to where it began, on %o', async screen => {
  const forward = await (await openAt(1, screen)).read('up', 24);
  expect(forward).toEqual(between(1, 24).filter(step => forward.includes(step)));
  expect(forward.length).toBeGreaterThan(20);
  const back = await (await openAt(22, screen)).read('down', 1);
  expect(back).toEqual(between(22, 1).filter(step => back.includes(step)));
  expect(back.at(-1)).toBe(1);
});

test.each(between(1, 22))(
  'a reader who comes back to step %i finds it, and goes on from there',
  async step => {
    const flight = await openAt(step);
    expect(flight.position()).toBe(step);
    expect((await flight.read('up', 24)).at(-1)).toBe(24);
  },
);

test.each([8, 14, 18])(
  'a strip that is swiped away as soon as it opens, at step %i, opens again',
  async step => {
    const flight = await openAt(step);
    for (let i = 0; i < 8; i++) {
      await flight.swipe('up', 40);
      await flight.swipe('down', 40);
    }
    expect((await flight.read('up', 24)).at(-1)).toBe(24);
  },
);
