/** The comic font: whole for the pictures, cut to the characters that the texts use for the game. */
import { readFileSync } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { kept } from './cache';

export const PICTURE_FONT = 'ZCOOL KuaiLe';

const WHOLE = fileURLToPath(
  import.meta.resolve('@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf'),
);
export const fontFiles = [WHOLE];

/** Readers type their own names, and times and prices are put together while playing. */
const ALWAYS =
  Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('') +
  '·×…—‘’“”、。〈〉《》「」『』【】！（），：；？～￥〇零一二三四五六七八九十百千万点分秒年月日';

const SOURCES = new URL('../src/', import.meta.url);

export async function gameFont(): Promise<Uint8Array> {
  const characters = [...new Set(ALWAYS + (await texts()))].sort().join('');
  // Browsers look at the data, not at the name that the game asks for.
  return kept(`woff2 ${characters}`, () =>
    subsetFont(readFileSync(WHOLE), characters, { targetFormat: 'woff2' }),
  );
}

/** Every text of the game stands in its sources. */
async function texts(): Promise<string> {
  const names = await readdir(SOURCES, { recursive: true });
  const files = names.filter(name => /\.(ts|txt|json)$/.test(name) && !name.endsWith('.test.ts'));
  const read = await Promise.all(files.map(name => readFile(new URL(name, SOURCES), 'utf8')));
  return read.join('').replace(/[^\u00a0-\uffff]/g, '');
}
