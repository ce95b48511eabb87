/** The mean colour of a picture, found when somebody first asks for it. */
import type { Texture } from 'pixi.js';
import type { Colour } from '../platform';

/** The picture is shrunk to so many pixels a side before it is measured. */
const SIDE = 16;
const known = new WeakMap<Texture, Colour | undefined>();

export function colourOf(picture: Texture): Colour | undefined {
  if (!known.has(picture)) known.set(picture, look(picture));
  return known.get(picture);
}

function look({ source }: Texture): Colour | undefined {
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!pen) return undefined;
  pen.drawImage(source.resource, 0, 0, SIDE, SIDE);
  const mean = [0, 0, 0, 0];
  for (const [i, part] of pen.getImageData(0, 0, SIDE, SIDE).data.entries())
    mean[i % 4] += part / 255 / SIDE ** 2;
  const [red, green, blue, alpha] = mean;
  return alpha > 0.9 ? [red, green, blue] : undefined;
}
