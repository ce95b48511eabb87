/** What a voice clip says: the words that stand on the screen while it plays. */

const lines: Record<string, string> = {};

/** Nothing for clips that say no words. */
export function lineOf(path: string): string | undefined {
  const [clip] = /res\/yuyin\/.+(?=\.\w+$)/.exec(path) ?? [];
  return clip ? (lines[clip] ?? '嗯。') : undefined;
}
