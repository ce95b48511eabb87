/** The comic font: whole for the pictures, cut to the characters that the texts use for the game. */
import { readFileSync } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { kept } from './cache';
import { withLetter } from './letter';

export const PICTURE_FONT = 'ZCOOL KuaiLe';

const ORIGINAL = readFileSync(
  fileURLToPath(import.meta.resolve('@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf')),
);

/** Its capital I is a mere stroke. In "rIrizivud" it must not be taken for a small l. */
const withI = withLetter(ORIGINAL, 'I', 400, [
  [56, 712],
  [362, 699],
  [358, 608],
  [257, 612],
  [239, 110],
  [342, 106],
  [338, 14],
  [30, 27],
  [34, 118],
  [144, 114],
  [162, 616],
  [52, 621],
]);

/** Its small l is as low as an i: one read "Haiden" and "Mireia". */
export const comicFont = withLetter(withI, 'l', 232, [
  [72, 772],
  [166, 764],
  [122, 112],
  [212, 124],
  [206, 30],
  [22, 10],
]);

/** Readers type their own names, and times and prices are put together while playing. */
const ALWAYS =
  Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('') +
  '·×…—‘’“”、。〈〉《》「」『』【】！（），：；？～￥〇零一二三四五六七八九十百千万点分秒年月日';

const SOURCES = new URL('../src/', import.meta.url);

export async function gameFont(): Promise<Uint8Array> {
  const characters = [...new Set(ALWAYS + (await texts()))].sort().join('');
  // Browsers look at the data, not at the name that the game asks for.
  return kept(Buffer.concat([comicFont, Buffer.from(characters)]), () =>
    subsetFont(comicFont, characters, { targetFormat: 'woff2' }),
  );
}

/** Every text of the game stands in its sources. */
async function texts(): Promise<string> {
  const names = await readdir(SOURCES, { recursive: true });
  const files = names.filter(name => /\.(ts|txt|json)$/.test(name) && !name.endsWith('.test.ts'));
  const read = await Promise.all(files.map(name => readFile(new URL(name, SOURCES), 'utf8')));
  return read.join('').replace(/[^\u00a0-\uffff]/g, '');
}
