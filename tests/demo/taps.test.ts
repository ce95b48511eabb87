/** What a single tap does in a dialogue scene: it finishes a line or leads on, and never does nothing. */
import { expect, test } from 'vitest';
import type { Label } from '#engine';
import { comeBack, type Demo, positionOf } from './reader';

const words = (game: Demo): string => (game.shown('txt_context') as Label | undefined)?.text ?? '';

/** Taps on until the words of another row begin. */
const readOn = async (game: Demo): Promise<string> => {
  const [position, said] = [positionOf(game), words(game)];
  while (positionOf(game) === position) await game.tap(375, 1000);
  while (['', said].includes(words(game))) await game.advance(100);
  return positionOf(game);
};

test.each([
  ['wipes another picture away', 110, '1.111', '现在它知道你在等了。'],
  ['follows a pan', 111, '1.113', '……我断了电的。'],
])('a tap finishes a line that %s', async (_way, before, position, line) => {
  const game = await comeBack(1, before);
  expect(await readOn(game)).toBe(position);
  expect(words(game)).not.toBe(line);
  await game.tap(375, 1000);
  await game.advance(100);
  expect([positionOf(game), words(game)]).toEqual([position, line]);
});

test.each([
  ['the end of an answer', 1, 107, '1.110'],
  ['the end of a scene', 1, 117, '1.201'],
])('one tap leads on from %s', async (_place, episode, last, next) => {
  const game = await comeBack(episode, last);
  const left = positionOf(game);
  while (positionOf(game) === left) {
    await game.tap(375, 1000);
    await game.advance(3000);
  }
  expect(positionOf(game)).toBe(next);
});
