/** Makes the files of the walks, in a process of its own: only the catalogue knows how large they are. */
import { make, measure } from '#art/pack';
import { writtenPaths } from '#art/paths';
import { toMp3 } from '#art/sound/kit/mp3';
import type { Blanks } from './blank-files';

/** Whatever the title shows. */
const REAL = /^(pack\/login|res\/swfs\/girl|font)/;

const silence = toMp3([new Float32Array(2000), new Float32Array(2000)], 9);
const doll = Buffer.from(JSON.stringify({ parts: [], animations: Array(3).fill({ ms: 1000, tracks: [] }) }));

async function fileOf(path: string): Promise<Uint8Array | undefined> {
  if (path === 'blanks.json') return Buffer.from(JSON.stringify(blanks()));
  if (REAL.test(path)) return make(path);
  if (path.endsWith('.sk')) return doll;
  return path.endsWith('.mp3') ? silence : make(path);
}

function blanks(): Blanks {
  const paths = writtenPaths().filter(path => /\.(png|jpg|mp3|sk)$/.test(path) && !REAL.test(path));
  return Object.fromEntries(
    paths.map(path => {
      const size = measure(path);
      return [path, size && 'width' in size ? [size.width, size.height] : 'alike'];
    }),
  );
}

process.on('message', async (path: string) => process.send?.([path, await fileOf(path)]));
