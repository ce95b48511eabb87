/** Robots read the chapters side by side: as many as tests may run at once, each in a process of its own. */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { setPriority } from 'node:os';
import { pathToFileURL } from 'node:url';
import { afterAll, expect, test } from 'vitest';
import { bundle } from '../../scripts/bundle';
import { type Part, returnsTo } from './parts';

const numbers = Object.keys(import.meta.glob('../../src/hall/view/zhang_*/index.ts'))
  .map(path => 10000 + Number(/zhang_(\d+)/.exec(path)?.[1]))
  .sort((a, b) => a - b);

const ROBOT = new URL('./robot.ts', import.meta.url);
const program = bundle(ROBOT, pathToFileURL(`${process.env.VELMORA_BUNDLES}/robot.mjs`));
const idle: ChildProcess[] = [];

/** These processes are short-lived: less JIT compilation makes them faster. */
const HASTY = ['--interrupt-budget=2000000', '--single-threaded'];

async function hire(): Promise<ChildProcess> {
  const robot = fork(await program, { execArgv: HASTY });
  // They take what the other tests leave: where too many work at once, all of them lose time.
  if (robot.pid) setPriority(robot.pid, 19);
  return robot.once('exit', () => robot.emit('message', ['The robot has stopped working']));
}

async function faultsOf(part: Part): Promise<string[]> {
  const robot = idle.pop() ?? (await hire());
  robot.send(part);
  const [faults] = await once(robot, 'message');
  if (robot.connected) idle.push(robot);
  return faults;
}

afterAll(() => {
  for (const robot of idle) robot.disconnect();
});

test.concurrent.each(numbers)(
  'chapter %i is read to its end, and nothing of it is out of reach',
  async chapter => expect(await faultsOf({ chapter })).toEqual([]),
  900_000,
);

test.concurrent.each(numbers.flatMap(returnsTo))(
  'chapter $chapter leads on from every row, here from $rows.from to $rows.to',
  async part => expect(await faultsOf(part)).toEqual([]),
  900_000,
);
