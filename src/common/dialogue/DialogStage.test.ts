import { expect, test } from 'vitest';
import { readersOf } from '../../../tests/headless/comeBack';

test.each([
  ['the place in which it happens', 10010, 2, 105, 'desk', false],
  ['nothing of the rain', 10007, 1, 561, 'rain', true],
] as const)('a drawn moment hides %s', async (_, chapter, episode, step, part, stays) => {
  const { isShown } = await readersOf(chapter)(episode, step);
  expect([isShown('moment'), isShown(part)]).toEqual([true, stays]);
});
