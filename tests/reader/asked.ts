/** What a command was asked for on its line. What does not exist is named there, and nothing is read. */
import { type ParseArgsConfig, parseArgs } from 'node:util';
import { rowsOf } from './parts';

type Options = NonNullable<ParseArgsConfig['options']>;

const refuse = (why: string): never => {
  console.error(why);
  process.exit(2);
};

export function asked<const Known extends Options>(
  options: Known,
): ReturnType<typeof parseArgs<{ options: Known }>>['values'] {
  try {
    return parseArgs({ options }).values;
  } catch (error) {
    const [why] = (error as Error).message.split('. ');
    return refuse(`${why}. There are: --${Object.keys(options).join(', --')}`);
  }
}

/** Whether the story has such a place. */
export function checkPlace(chapter: number, episode?: number, step?: number): void {
  const rows = rowsOf(chapter);
  if (rows.length === 0) refuse(`There is no chapter ${chapter}: the first is 10001.`);
  const steps = rows.filter(row => row.episode === (episode ?? 1)).map(row => row.step);
  if (steps.length === 0) refuse(`Chapter ${chapter} has no episode ${episode}.`);
  if (step === undefined || steps.includes(step)) return;
  const nearest = steps.reduce((best, one) => (Math.abs(one - step) < Math.abs(best - step) ? one : best));
  refuse(`Episode ${episode ?? 1} of chapter ${chapter} has no step ${step}. The nearest is ${nearest}.`);
}
