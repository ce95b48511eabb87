/*
 * Reads the source files in the folders of `src` as text and fails when one imports from a folder
 * that stands later in `ORDER`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { expect, test } from 'vitest';

/** Each knows only itself and those before it. */
const ORDER = 'engine tool qv baseClass base common login hall start sdk spare'.split(' ');

const levelOf = (file: string): number => ORDER.indexOf(file.split('/')[0]);

function importsOf(file: string): string[] {
  const code = readFileSync(join('src', file), 'utf8');
  // Catches `#game/` and relative paths; other names, such as `#engine`, are passed over. Joining
  // with '..' drops the file name: './b' in hall/a.ts becomes hall/b.
  return [...code.matchAll(/(?:from|import\(?)\s*'(?:#game\/|(?=\.))([^']+)'/g)].map(([, path]) =>
    path.startsWith('.') ? join(file, '..', path) : path,
  );
}

test('a folder knows only those below it', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map(file => file.replaceAll('\\', '/'))
    .filter(file => file.includes('/') && /(?<!\.test)\.ts$/.test(file));
  const upwards = files.flatMap(file =>
    importsOf(file)
      .filter(path => levelOf(path) > levelOf(file))
      .map(path => `${file} imports ${path}`),
  );
  // Without this, an empty listing would pass.
  expect(files.length).toBeGreaterThan(100);
  expect(upwards).toEqual([]);
});
