/**
 * npm run art:sheet -- 1: the pictures of a chapter side by side, as a page and as PNG sheets.
 * `common` stands for what all chapters share; a second word picks the paths that contain it.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { Crew } from '../crew';
import { chapterPaths, commonPaths } from '../paths';
import { contactSheets } from './contact-sheets';
import { Progress } from './progress';

const FOLDER = new URL('../../.cache/sheets/', import.meta.url);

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
const labelled = files.map(({ path, file }) => ({ label: path.split('/').slice(-2).join('/'), file }));
for (const [i, sheet] of (await contactSheets(labelled)).entries()) await save(`${name}-${i + 1}.png`, sheet);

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
