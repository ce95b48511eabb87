/** How a chapter is shared out among robots. */
import { stories } from '#art/stories';

/** What one robot does: it reads the chapter several times, or comes back at some of its rows. */
export interface Part {
  chapter: number;
  /** Counted from 1. */
  rows?: { from: number; to: number };
}

/** Coming back to so many rows takes about as long as reading the whole chapter several times. */
const ROWS = 100;

export const rowsOf = (chapter: number): { episode: number; step: number }[] =>
  Object.entries(stories.find(one => one.chapter === chapter - 10000)?.episodes ?? {}).flatMap(
    ([episode, rows]) => rows.map(({ step }) => ({ episode: Number(episode), step })),
  );

/** Every row of a chapter is in one of these. */
export function returnsTo(chapter: number): Required<Part>[] {
  const { length } = rowsOf(chapter);
  return Array.from({ length: Math.ceil(length / ROWS) }, (_, i) => ({
    chapter,
    rows: { from: i * ROWS + 1, to: Math.min(length, (i + 1) * ROWS) },
  }));
}
