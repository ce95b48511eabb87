/**
 * npm run art:sheet -- 1: the pictures of a chapter side by side, as a page and as PNG sheets.
 * `common` stands for what all chapters share; a second word picks the paths that contain it.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts, type Image, loadImage } from '@napi-rs/canvas';
import { Crew } from '../crew';
import { fontFiles, PICTURE_FONT } from '../font';
import { chapterPaths, commonPaths } from '../paths';
import { Progress } from './progress';

const FOLDER = new URL('../../.cache/sheets/', import.meta.url);
const CELL = { width: 230, height: 300, label: 26 };
const COLUMNS = 8;
const ROWS = 5;

const [chapter = '1', part = ''] = process.argv.slice(2);
const paths = (chapter === 'common' ? commonPaths() : chapterPaths(Number(chapter))).filter(
  path => /\.(png|jpg)$/.test(path) && path.includes(part),
);

const crew = new Crew();
const progress = new Progress(paths.length);
const files = await Promise.all(
  paths.map(async path => {
    const file = await crew.make(path).catch(({ message }: Error) => console.error(`\n${message}`));
    progress.step(path);
    return { path, file: Buffer.from(file ?? []) };
  }),
);
crew.dismiss();

await mkdir(FOLDER, { recursive: true });
const name = `chapter-${chapter}${part && `-${part.replaceAll('/', '-')}`}`;
await save(`${name}.html`, page());
GlobalFonts.registerFromPath(fontFiles[0], PICTURE_FONT);
const perSheet = COLUMNS * ROWS;
for (let first = 0; first < files.length; first += perSheet) {
  await save(`${name}-${first / perSheet + 1}.png`, await sheet(files.slice(first, first + perSheet)));
}

async function save(file: string, content: string | Buffer): Promise<void> {
  const place = new URL(file, FOLDER);
  await writeFile(place, content);
  console.log(fileURLToPath(place));
}

function page(): string {
  const cells = files.map(
    ({ path, file }) =>
      `<figure><img src="data:image/webp;base64,${file.toString('base64')}"><figcaption>${path}</figcaption></figure>`,
  );
  return `<!doctype html><meta charset="utf-8"><title>${name}</title><style>
    body { background: #6d6472; display: flex; flex-wrap: wrap; gap: 16px; font: 12px sans-serif; color: #fff }
    figure { margin: 0; width: 240px } img { max-width: 100%; max-height: 480px }
  </style>${cells.join('\n')}`;
}

async function sheet(cells: typeof files): Promise<Buffer> {
  const rows = Math.ceil(cells.length / COLUMNS);
  const canvas = createCanvas(COLUMNS * CELL.width, rows * CELL.height);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#6d6472';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = `15px "${PICTURE_FONT}"`;
  for (const [i, { path, file }] of cells.entries()) {
    const left = (i % COLUMNS) * CELL.width;
    const top = Math.floor(i / COLUMNS) * CELL.height;
    const image: Image | undefined = await loadImage(file).catch(() => undefined);
    if (image) {
      const room = { width: CELL.width - 12, height: CELL.height - CELL.label - 8 };
      const scale = Math.min(1, room.width / image.width, room.height / image.height);
      pen.drawImage(image, left + 6, top + 4, image.width * scale, image.height * scale);
    }
    pen.fillStyle = '#fff';
    pen.fillText(path.split('/').slice(-2).join('/'), left + 6, top + CELL.height - 10, CELL.width - 12);
  }
  return canvas.encode('png');
}
