/** Drawing helpers used everywhere: place, stroke, layer, gradient. */
import { colours } from '#art/kit/colours';
import type { Drawing } from '#art/picture';
import { ramp } from './light';

export const at = (x: number, y: number, drawing: Drawing, scale = 1, turn = 0): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

/** The line around things. */
export const pen = (width = 6, colour: string = colours.ink): string =>
  `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/** Drawings over each other, the farthest first. */
export const stack = (...drawings: Drawing[]): Drawing => drawings.join('');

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

/** Darkness that rises from the lower edge, so that light words stand on it. */
export const fade = (
  width: number,
  y: number,
  height: number,
  colour = '#140c30',
  strength = 0.85,
): Drawing => {
  const [definition, fill] = ramp([
    [0, colour, 0],
    [1, colour, strength],
  ]);
  return `${definition}<rect y="${y}" width="${width}" height="${height}" fill="${fill}"/>`;
};

export const words = (text: string, x: number, y: number, size: number, fill: string, more = ''): Drawing =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle" ${more}>${text}</text>`;
