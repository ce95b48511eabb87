/**
 * npm run reader -- [--chapter 10005 --episode 1 --step 100 | --index 0] [--until 10005, or 10005.1] [--route 2
 * --hearts 4] [--seed 7] [--seeds 50] [--quiet]: lets the robot read, and says whether it came to the end.
 */
import { parseArgs } from 'node:util';
import { type Reading, type Report, read, unread } from './reader';

const number = { type: 'string' } as const;
const { values } = parseArgs({
  options: {
    chapter: number,
    episode: number,
    step: number,
    index: number,
    until: number,
    route: number,
    hearts: number,
    seed: number,
    seeds: number,
    quiet: { type: 'boolean' },
  },
});

const given = (value: string | undefined): number | undefined =>
  value === undefined ? undefined : Number(value);

/** A chapter, or one of its episodes. */
const [until, untilEpisode] = (values.until ?? values.chapter ?? '10001').split('.');

const first = given(values.seed) ?? 1;
const last = first + (given(values.seeds) ?? 1) - 1;
const reports: Report[] = [];
for (let seed = first; seed <= last; seed++) {
  const reading: Reading = {
    seed,
    chapter: given(values.chapter),
    episode: given(values.episode),
    step: given(values.step),
    index: given(values.index),
    until: given(until),
    untilEpisode: given(untilEpisode),
    route: given(values.route),
    hearts: given(values.hearts),
    log: values.quiet || last > first ? undefined : line => console.log(line),
  };
  const report = await read(reading);
  const { result, position, warnings } = report;
  reports.push(report);
  for (const warning of new Set(warnings)) console.log(`  ${warning}`);
  console.log(`seed ${seed}: ${result} at ${position}`);
}
const missed = unread(reports);
if (missed.length > 0) console.log(`Nobody came to ${missed.join(', ')}`);
process.exitCode = reports.some(report => report.result === 'stuck') ? 1 : 0;
