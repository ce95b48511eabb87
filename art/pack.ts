/** Makes any file that the game asks for. */
import { existsSync, readFileSync } from 'node:fs';
import { extname } from 'node:path';
import { Image } from '@napi-rs/canvas';
import { catalogue } from './catalogue';
import { gameFont } from './font';
import { guessSize } from './guess';
import { nameCard } from './kit/interface/name-card';
import type { Picture } from './picture';
import { toFile } from './raster';
import { makeSkeleton } from './skeletons';
import { makeSound, soundLength } from './sound';

/** Real art lies here under the game's own paths, and wins file by file. */
const ARTWORK = new URL('../artwork/', import.meta.url);

/** Nothing for a path that the game does not have. */
export async function make(path: string): Promise<Uint8Array | undefined> {
  const own = artwork(path);
  if (own) return own;
  if (!/^(pack|res|font)\//.test(path)) return undefined;
  if (path.startsWith('res/swfs/')) {
    const made = await makeSkeleton(path);
    if (made) return made;
  }
  switch (extname(path)) {
    case '.png':
    case '.jpg':
      return toFile(pictureOf(path));
    case '.mp3':
    case '.ogg':
    case '.json':
      return makeSound(path);
    // The game loads its pictures one by one; the list of a joined sheet stays empty.
    case '.atlas':
      return Buffer.from('{}');
    case '.ttf':
      return gameFont();
  }
  return undefined;
}

/** A picture's size or a sound's length, without making it. */
export function measure(path: string): { width: number; height: number } | { ms: number } | undefined {
  switch (extname(path)) {
    case '.png':
    case '.jpg': {
      const own = artwork(path);
      const { width, height } = own ? sizeOf(own) : pictureOf(path);
      return { width, height };
    }
    case '.mp3':
    case '.ogg': {
      const ms = soundLength(path);
      return ms === undefined ? undefined : { ms };
    }
  }
  return undefined;
}

function pictureOf(path: string): Picture {
  return catalogue[path] ?? nameCard(path, ...guessSize(path));
}

function artwork(path: string): Uint8Array | undefined {
  const file = new URL(path, ARTWORK);
  return file.href.startsWith(ARTWORK.href) && existsSync(file) ? readFileSync(file) : undefined;
}

function sizeOf(file: Uint8Array): Image {
  const image = new Image();
  image.src = Buffer.from(file);
  return image;
}
