/**
 * npm run art:people -- cast: what there is to choose from, as PNG sheets with the names to write. Instead of
 * `cast` also `stances`, `couples`, `hands`, `moods`, `faces` and `clothes`; more words pick some of the names.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { type Cell, shows } from '../kit/people/gallery';
import { paint } from '../paint';
import { startIds, through } from '../picture';

const FOLDER = new URL('../../.cache/sheets/', import.meta.url);
const [what = 'cast', ...names] = process.argv.slice(2);
const show = shows[what as keyof typeof shows];
if (!show) throw new Error(`There is ${Object.keys(shows).join(', ')}.`);

const { width, height, cells } = show;
const chosen = Object.entries(cells()).filter(([name]) => !names.length || names.includes(name));
const columns = Math.min(chosen.length, Math.floor(2400 / width));
const rows = Math.ceil(chosen.length / columns);
startIds();
const drawn = chosen.map(([name, draw]: [string, Cell], index) => {
  const place = `translate(${(index % columns) * width} ${Math.floor(index / columns) * height})`;
  return `<g transform="${place}">${through(width, height - 44, draw(), fill => `<rect width="${width}" height="${height - 44}" fill="${fill}"/>`)}<text x="${width / 2}" y="${height - 16}" font-size="26" text-anchor="middle" fill="#20303a">${name}</text></g>`;
});
const size = [columns * width, rows * height] as const;
const ground = `<rect width="${size[0]}" height="${size[1]}" fill="#a9bcc2"/>`;
await mkdir(FOLDER, { recursive: true });
const file = new URL(`people-${[what, ...names].join('-')}.png`, FOLDER);
await writeFile(file, await paint(ground + drawn.join(''), ...size).encode('png'));
console.log(fileURLToPath(file));
