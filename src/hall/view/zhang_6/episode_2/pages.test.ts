import { expect, test } from 'vitest';
import { readersOf } from '../../../../../tests/headless/comeBack';

test('the last page stays for one swipe, and until his first bubble has grown', async () => {
  const { game } = await readersOf(10006)(2, 216);
  const { userCmd } = game.inside.UserData;
  const steps: number[] = [];
  for (const rest of [0, 0, 1000]) {
    await game.advance(rest);
    await game.swipe([375, 1100], [375, 600], 100);
    steps.push(userCmd.step);
  }
  expect(steps).toEqual([216, 216, 400]);
});
