import { expect, test } from 'vitest';
import { readersOf } from '../../../../../tests/headless/comeBack';

test('whoever swipes fast sees the banner of victory before the fight is left', async () => {
  const { game } = await readersOf(10003)(2, 23);
  const { userCmd } = game.inside.UserData;
  const sizes: number[] = [];
  while (userCmd.step < 99) {
    sizes.push(game.shown('victory')?.scaleX ?? 0);
    await game.swipe([200, 1150], [200, 550], 133);
    await game.advance(1000);
  }
  expect(sizes).toContain(1);
});
