/** The cafe as the opening sees it: warm, and a little unsharp behind whoever it is about. */

import { distant } from '#art/kit/people/draw/paint';
import { scenery } from '#art/kit/places/place';
import { dim } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';

const sharp = scenery('cafe', 'day', true);

export const cafe = (
  width: number,
  height: number,
  spot: readonly [number, number] = [1500, 760],
  zoom = 1.7,
): Drawing =>
  distant(
    through(
      width,
      height,
      sharp(width, height, spot, zoom) + dim(width, height, 0.28, '#ff8a3a'),
      fill => `<rect width="${width}" height="${height}" fill="${fill}"/>`,
    ),
    3,
  );
