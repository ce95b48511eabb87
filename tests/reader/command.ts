/**
 * npm run reader -- [--chapter 10005 --episode 1 --step 100 | --index 0] [--until 10005, or 10005.1] [--route 2
 * --hearts 4] [--lacking 8] [--seed 7] [--seeds 50] [--quiet]: lets the robot read, and says whether it came to the end.
 *
 * npm run reader -- --chapter 10005 --whole: what `npm test` asks of a chapter. Everything in it can be reached, and
 * whoever comes back at any of its rows can read on. Says nothing but what is wrong.
 */
import { asked, checkPlace } from './asked';
import { returnsTo } from './parts';
import { type Reading, type Report, read, unread } from './reader';
import { faultsOf } from './readers';

const number = { type: 'string' } as const;
const values = asked({
  chapter: number,
  episode: number,
  step: number,
  index: number,
  until: number,
  route: number,
  hearts: number,
  lacking: number,
  seed: number,
  seeds: number,
  quiet: { type: 'boolean' },
  whole: { type: 'boolean' },
});

const given = (value: string | undefined): number | undefined =>
  value === undefined ? undefined : Number(value);

if (values.chapter) checkPlace(Number(values.chapter), given(values.episode), given(values.step));

if (values.whole) {
  const chapter = Number(values.chapter);
  const faults = new Set<string>();
  for (const part of [{ chapter }, ...returnsTo(chapter)])
    for (const fault of await faultsOf(part)) faults.add(fault);
  for (const fault of faults) console.log(fault);
  process.exit(faults.size > 0 ? 1 : 0);
}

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
    lacking: given(values.lacking),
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
