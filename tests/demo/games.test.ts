import { expect, test } from 'vitest';
import { comeBack, positionOf } from './reader';

const PLACES: Record<string, number> = { Q: 109, W: 275, E: 445, R: 614 };

test.each([
  ['WEQR', '2.105'],
  ['QWER', '2.107'],
  ['WWWW', '2.107'],
])('four keys decide a duel: %s leads to %s', async (letters, place) => {
  const game = await comeBack(2, 104);
  await game.advance(2000);
  for (const letter of letters) {
    const { x, y } = game.find('box_jian').localToGlobal({ x: PLACES[letter], y: 104 });
    await game.tap(x, y);
  }
  expect(positionOf(game)).toBe(place);
});
