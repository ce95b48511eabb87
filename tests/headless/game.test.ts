/*
 * Taps the counter of the little game to show what outlives a start: the static count goes with
 * its modules, while the stored text stays with the device and is handed on by `reload`.
 */
import { expect, test } from 'vitest';
import { startGame } from './game';

const entry = 'tests/headless/little-game.ts';

test('a start is a fresh copy of the game, and a reload keeps only what was stored', async () => {
  const game = await startGame({ entry });
  await game.tapOn(game.find('btn_more'));
  await game.tapOn(game.find('btn_more'));
  const text = (from: typeof game): unknown => (from.find('txt') as unknown as { text: string }).text;
  expect(text(game)).toBe('2');

  const other = await startGame({ entry });
  expect(text(other)).toBe('0');

  const again = await game.reload();
  expect(text(again)).toBe('2');
  await again.tapOn(again.find('btn_more'));
  // The label showed the stored 2, but the new static counts from 0, so one tap stores 1.
  expect(again.storage.get('taps')).toBe('1');
});
