/** Makes the files of the walks, in a process of its own: only the catalogue knows how large they are. */
import { crc32, deflateSync } from 'node:zlib';
import { make, measure } from '#art/pack';
import { toMp3 } from '#art/sound/kit/mp3';

/** Whatever the title shows. */
const REAL = /^(pack\/login|res\/swfs\/girl|font)/;

const silence = toMp3([new Float32Array(2000), new Float32Array(2000)], 9);
const doll = Buffer.from(JSON.stringify({ parts: [], animations: Array(3).fill({ ms: 1000, tracks: [] }) }));

async function fileOf(path: string): Promise<Uint8Array | undefined> {
  if (REAL.test(path)) return make(path);
  if (path.endsWith('.sk')) return doll;
  const size = measure(path);
  if (!size) return make(path);
  return 'ms' in size ? silence : blackPicture(size.width, size.height);
}

/** A PNG with one bit a pixel; an encoder would take longer for hundreds of them than the whole walk. */
function blackPicture(width: number, height: number): Buffer {
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  head[8] = 1;
  const rows = Buffer.alloc((1 + Math.ceil(width / 8)) * height);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('IDAT', deflateSync(rows, { level: 1 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(name: string, content: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), content]);
  const [length, check] = [content.length, crc32(named)].map(number => {
    const written = Buffer.alloc(4);
    written.writeUInt32BE(number);
    return written;
  });
  return Buffer.concat([length, named, check]);
}

process.on('message', async (path: string) => process.send?.([path, await fileOf(path)]));
