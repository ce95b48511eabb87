/** Keeps the game running in every browser that the README names. `scripts/first-words.js` tells the others. */
import { readdirSync, readFileSync } from 'node:fs';
import { build } from 'vite';
import { expect, test } from 'vitest';

/** Syntax that the oldest of them cannot parse. */
const UNREADABLE = /\bstatic ?\{|\(\?<[=!]/;
/** Methods that they do not have. */
const UNKNOWN = new RegExp(
  [
    String.raw`\.(toReversed|toSorted|toSpliced|groupBy|withResolvers|isWellFormed|transferToFixedLength)\(`,
    String.raw`\bAbortSignal\.(any|timeout)\(`,
    String.raw`\b(Array\.fromAsync|Promise\.try|URL\.(canParse|parse)|new Intl\.Segmenter)\(`,
    String.raw`\.(keys|values|entries)\(\)\.(map|filter|some|every|find|flatMap|toArray|forEach|reduce|take|drop)\(`,
  ].join('|'),
);

/**
 * Gives one entry for each matching line, with the first match in it: `xs.toSorted()` in `a.ts`
 * becomes `a.ts: .toSorted(`. The patterns must stay without the `g` flag, or `test` would move
 * `lastIndex` and `exec` would start behind the match that was just found.
 */
const linesWith = (words: RegExp, name: string, code: string): string[] =>
  code
    .split('\n')
    .filter(line => words.test(line))
    .map(line => `${name}: ${words.exec(line)?.[0]}`);

test('no source uses what the oldest browsers lack', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name =>
    /(?<!\.test)\.ts$/.test(name),
  );
  // A listing that finds too little would let the next check pass with hardly anything read.
  expect(sources.length).toBeGreaterThan(100);
  expect(sources.flatMap(name => linesWith(UNKNOWN, name, readFileSync(`src/${name}`, 'utf8')))).toEqual([]);
});

test('the oldest browsers can read and run every script of the built game', async () => {
  const { output } = (await build({ logLevel: 'error', build: { write: false } })) as {
    output: { fileName: string; code?: string }[];
  };
  expect(output.length).toBeGreaterThan(20);
  // Pictures and other assets carry no `code`; the empty default matches neither pattern. A
  // minified script can be one long line, so a single entry may stand for several places in it.
  const faults = output.flatMap(({ fileName, code = '' }) =>
    [UNREADABLE, UNKNOWN].flatMap(words => linesWith(words, fileName, code)),
  );
  expect(faults).toEqual([]);
});
