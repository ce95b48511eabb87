/** Turns a drawing into the bytes of a picture file. */
import { kept } from './cache';
import { paint } from './paint';
import { type Picture, startIds } from './picture';
import { stateOf } from './sources';

/** Above this, flat colours look the same and files only grow. */
const QUALITY = 70;

const PAINTER = stateOf([new URL(import.meta.url)]);

export function toFile(picture: Picture): Promise<Uint8Array> {
  startIds();
  const drawing = picture.draw();
  const { width, height } = picture;
  return kept(`${PAINTER} ${width}x${height} ${drawing}`, () =>
    paint(drawing, width, height).encode('webp', QUALITY),
  );
}
