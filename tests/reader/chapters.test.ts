import { expect, test } from 'vitest';
import { unread } from './reader';
import { readAll } from './readers';

const numbers = Object.keys(import.meta.glob('../../src/hall/view/zhang_*/index.ts'))
  .map(path => Number(/zhang_(\d+)/.exec(path)?.[1]))
  .sort((a, b) => a - b);

test.each(numbers)('chapter %i is read to its end, and nothing of it is out of reach', async number => {
  const reports = await readAll(10000 + number);
  for (const { result, position, warnings } of reports)
    expect({ result, position, warnings }).toEqual({ result: 'finished', position, warnings: [] });
  expect(unread(reports)).toEqual([]);
});
