/** Makes any file that the game asks for. */
import { extname } from 'node:path';
import { Image } from '@napi-rs/canvas';
import { catalogue } from './catalogue';
import { gameFont } from './font';
import { guessSize } from './guess';
import { nameCard } from './kit/interface/name-card';
import { isOwn, own } from './own';
import type { Picture } from './picture';
import { toFile } from './raster';
import { makeSkeleton } from './skeletons';
import { makeSound, soundLength } from './sound';

/** Nothing for a path that the game does not have. */
export async function make(path: string): Promise<Uint8Array | undefined> {
  const mine = own(path);
  if (mine) return mine;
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
      const mine = own(path);
      const { width, height } = mine ? sizeOf(mine) : pictureOf(path);
      return { width, height };
    }
    case '.mp3':
    case '.ogg': {
      const ms = soundLength(path) ?? (isOwn(path) ? 1000 : undefined);
      return ms === undefined ? undefined : { ms };
    }
  }
  return undefined;
}

function pictureOf(path: string): Picture {
  return catalogue[path] ?? nameCard(path, ...guessSize(path));
}

function sizeOf(file: Uint8Array): Image {
  const image = new Image();
  image.src = Buffer.from(file);
  return image;
}
