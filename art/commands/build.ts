/**
 * npm run art:build: makes the files of the menus and of all written chapters and puts them into dist/.
 * With `-- --chapter 3` the common files and those of that chapter, written or not, or of several.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { Crew } from '../crew';
import { chapterPaths, commonPaths, writtenPaths } from '../paths';
import { Progress } from './progress';

const DIST = new URL('../../dist/', import.meta.url);

const options = { chapter: { type: 'string', multiple: true } } as const;
const { chapter } = parseArgs({ options }).values;
const paths = chapter
  ? [...new Set([...commonPaths(), ...chapter.flatMap(number => chapterPaths(Number(number)))])]
  : writtenPaths();

const start = performance.now();
const crew = new Crew();
const progress = new Progress(paths.length);
const missing: string[] = [];
let bytes = 0;

await Promise.all(
  paths.map(async path => {
    const file = await crew.make(path).catch(({ message }: Error) => {
      console.error(`\n${message}`);
      process.exitCode = 1;
    });
    progress.step(path);
    if (!file) {
      missing.push(path);
      return;
    }
    bytes += file.length;
    const place = new URL(path, DIST);
    await mkdir(new URL('./', place), { recursive: true });
    await writeFile(place, file);
  }),
);
crew.dismiss();

const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(`${paths.length - missing.length} files, ${(bytes / 2 ** 20).toFixed(1)} MB, in ${seconds} s`);
if (missing.length) console.log(`Without a file: ${missing.length}, the first is ${missing[0]}`);
