/** Small helpers that every strip of the chapter uses. */
import { ramp } from '#art/kit/places/light';
import type { Drawing } from '#art/picture';

export const at = (x: number, y: number, drawing: Drawing, scale = 1, turn = 0): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

/** A field of colour that changes from edge to edge. */
export const flood = (width: number, height: number, from: string, to: string, angle = 0): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, from],
      [1, to],
    ],
    angle,
  );
  return `${definition}<rect width="${width}" height="${height}" fill="${fill}"/>`;
};

export const dim = (width: number, height: number, strength: number, colour = '#2a1440'): Drawing =>
  `<rect width="${width}" height="${height}" fill="${colour}" fill-opacity="${strength}"/>`;
