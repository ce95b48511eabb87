/** The robot reads several chapters side by side, each in a process of its own. */
import { execFile } from 'node:child_process';
import { expect, test } from 'vitest';

const numbers = Object.keys(import.meta.glob('../../src/hall/view/zhang_*/index.ts'))
  .map(path => Number(/zhang_(\d+)/.exec(path)?.[1]))
  .sort((a, b) => a - b);

const faultsOf = (chapter: number): Promise<string> =>
  new Promise(resolve => {
    const reader = ['--import', 'tsx', 'tests/reader/command.ts', '--chapter', `${chapter}`, '--whole'];
    execFile(process.execPath, reader, (error, said, failed) => resolve(said || (error ? failed : '')));
  });

test.concurrent.each(numbers)(
  'chapter %i is read to its end, nothing of it is out of reach, and every row leads on',
  async number => expect(await faultsOf(10000 + number)).toBe(''),
  900_000,
);
