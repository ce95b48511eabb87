import { expect, test } from 'vitest';
import { readersOf } from '../../../../../tests/headless/comeBack';

test('the strip does not jump when it ends, though its last panel is lower than the screen', async () => {
  const { game } = await readersOf(10001)(3, 152);
  const top = (): number => game.shown('steam')?.parent?.localToGlobal({ x: 0, y: 0 }).y ?? 1624;
  const places: number[] = [];
  const { userCmd } = game.inside.UserData;
  while (userCmd.step < 154) {
    game.press(375, 1200);
    for (let y = 1200; y > 700 && userCmd.step < 154; y -= 10) {
      game.move(375, y);
      await game.advance(35);
      places.push(top());
    }
    if (userCmd.step < 154) game.release();
  }
  expect(Math.max(...places.slice(1).map((place, i) => Math.abs(place - places[i])))).toBeLessThan(60);
});

test('who has turned the page scrolls back through the strip, to where it began', async () => {
  const { game } = await readersOf(10001)(3, 157);
  await game.advance(2000);
  const { userCmd } = game.inside.UserData;
  for (let i = 0; i < 20 && userCmd.step !== 151; i++) {
    await game.swipe([375, 500], [377, 1100], 200);
    await game.advance(2000);
  }
  expect(userCmd.step).toBe(151);
});
