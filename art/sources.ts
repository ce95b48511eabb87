/** What files are made from, and whether anything of it has changed. */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

const ROOT = new URL('../', import.meta.url);

/** Nobody imports these by name: each chapter brings its own. */
const found = (folder: string, name: RegExp): URL[] =>
  readdirSync(new URL(folder, ROOT), { recursive: true })
    .map(String)
    .filter(file => name.test(file))
    .sort()
    .map(file => new URL(folder + file, ROOT));

export const chapterCatalogues = (): URL[] => found('art/catalogue/', /^chapter\d+\.ts$/);
export const storyFiles = (): URL[] => found('src/hall/view/', /^zhang_\d+\/story\.ts$/);

/** One name for the state of these sources, of all that they import, of the packages, and of what else counts. */
export function stateOf(files: URL[], ...also: string[]): string {
  const texts = new Map<string, string>();
  for (const file of files) read(file, texts);
  const hash = createHash('sha1')
    .update(readFileSync(new URL('package-lock.json', ROOT)))
    .update(also.join());
  for (const [file, text] of [...texts].sort()) hash.update(file.slice(ROOT.href.length)).update(text);
  return hash.digest('hex');
}

function read(file: URL, texts: Map<string, string>): void {
  if (texts.has(file.href)) return;
  const text = readFileSync(file, 'utf8');
  texts.set(file.href, text);
  for (const [, name] of text.matchAll(/\bfrom '((?:\.|#art|#game)[^']*)'/g)) {
    const place = new URL(name.replace('#art/', `${ROOT}art/`).replace('#game/', `${ROOT}src/`), file);
    const source = new URL(`${place}.ts`);
    read(existsSync(source) ? source : new URL(`${place}/index.ts`), texts);
  }
}
