/** Several readers together know a chapter: what one has missed, another one may have seen. */
import { type Part, rowsOf } from './parts';
import { type Report, read, readFrom, unread } from './reader';

/** Three of them take every answer, and each of these a route of its own. */
const ANSWERS = [1, 2, 3];
/** The last chapter ends in nine ways: on every route with two hearts, three or four. */
const LAST = 10011;
const HEARTS = [2, 3, 4];
/** So often somebody goes back to look for what is still missing, from one to so many rows before it. */
const RETURNS = 60;
const FURTHEST = 12;
/** So many rows are taken up by one reader: a new page takes far longer than a save slot. */
const PLACES = 8;
/** One reading is done without every eighth picture. */
const EIGHTH = 8;

async function readAll(chapter: number): Promise<Report[]> {
  const reports: Report[] = [];
  for (const answer of ANSWERS)
    reports.push(
      await read({
        seed: chapter + answer,
        answer,
        route: answer,
        hearts: answer + 1,
        chapter,
        until: chapter,
      }),
    );
  for (const route of chapter === LAST ? ANSWERS : [])
    for (const hearts of HEARTS)
      reports.push(
        await read({ seed: hearts, route, hearts, chapter, episode: 4, step: 149, until: chapter }),
      );
  for (let seed = 1; seed <= RETURNS; seed++) {
    const [missed] = unread(reports);
    if (!missed || reports.some(report => report.result === 'stuck')) break;
    const { episode, step } = placeBefore(missed, reports, 1 + (seed % FURTHEST));
    reports.push(await read({ seed, chapter, episode, step, until: chapter, untilEpisode: episode }));
  }
  return reports;
}

/** Somebody comes back at every row, and reads on until the story has gone on. */
async function readFromRows(chapter: number, { from, to }: { from: number; to: number }): Promise<Report[]> {
  const places = rowsOf(chapter).slice(from - 1, to);
  const reports: Report[] = [];
  for (let i = 0; i < places.length; i += PLACES) {
    const reading = { seed: from + i, chapter, until: chapter, rows: 6 };
    reports.push(...(await readFrom(places.slice(i, i + PLACES), reading)));
  }
  return reports;
}

/** What every chapter has to be, and what this part of it is not. */
export async function faultsOf({ chapter, rows }: Part): Promise<string[]> {
  if (rows) return (await readFromRows(chapter, rows)).flatMap(faultsIn);
  const told = await readAll(chapter);
  const lacked = await read({ seed: chapter, lacking: EIGHTH, chapter, until: chapter });
  const missed = unread(told);
  return [
    ...[...told, lacked].flatMap(faultsIn),
    ...(missed.length > 0 ? [`Nobody came to ${missed.join(', ')}`] : []),
  ];
}

const faultsIn = ({ result, position, warnings }: Report): string[] => [
  ...(result === 'stuck' ? [`stuck at ${position}`] : []),
  ...warnings,
];

/** The road to a row may turn off further back, at a question. */
function placeBefore(
  missed: string,
  [{ rows }]: readonly Report[],
  distance: number,
): { episode: number; step: number } {
  const steps = [...rows].filter(row => !row.includes('/'));
  const before = steps[Math.max(0, steps.indexOf(missed.split('/')[0]) - distance)];
  const [, episode, step] = /\.(\d+) (\d+)/.exec(before) ?? [];
  return { episode: Number(episode), step: Number(step) };
}
