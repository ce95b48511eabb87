/** Gradients, blurs and clips, each with an id that stays the same from run to run. */
import { uid } from '#art/picture';
import { curve, type Path } from './geometry';

/** How thick lines and soft edges are, and below what nothing is drawn: set for each person. */
export const brush = { grain: 1, bottom: Number.POSITIVE_INFINITY };

export type Stop = readonly [offset: number, colour: string, opacity?: number];
const stops = (list: readonly Stop[]): string =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** What a paint needs before it is used, and the value for `fill`. */
export interface Paint {
  defs: string;
  fill: string;
}

export const linear = (
  from: readonly [number, number],
  to: readonly [number, number],
  list: readonly Stop[],
): Paint => {
  const id = uid('p');
  return {
    defs: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}">${stops(list)}</linearGradient>`,
    fill: `url(#${id})`,
  };
};

export const radial = (x: number, y: number, radius: number, list: readonly Stop[]): Paint => {
  const id = uid('p');
  return {
    defs: `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}">${stops(list)}</radialGradient>`,
    fill: `url(#${id})`,
  };
};

/** A soft spot of colour, without a filter. */
export const glow = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  colour: string,
  strength: number,
  more = '',
): string => {
  const id = uid('p');
  return `<radialGradient id="${id}">${stops([
    [0, colour, strength],
    [0.5, colour, strength * 0.55],
    [1, colour, 0],
  ])}</radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})" ${more}/>`;
};

/** Drawings that are seen only inside an outline. */
export const inside = (outline: string | Path, drawing: string, more = ''): string => {
  const id = uid('p');
  const d = typeof outline === 'string' ? outline : curve(outline, true);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})" ${more}>${drawing}</g>`;
};

const unsharp = (drawing: string, radius: number, around: number, more: string): string => {
  const id = uid('p');
  return `<filter id="${id}" x="-${around}%" y="-${around}%" width="${100 + around * 2}%" height="${100 + around * 2}%" color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#${id})" ${more}>${drawing}</g>`;
};
/** Slow, by its area: for small things. On people use `softened`. */
export const blurred = (drawing: string, radius: number, more = ''): string =>
  unsharp(drawing, radius, 30, more);
/** For what fills most of the picture: less than half the price. */
export const distant = (drawing: string, radius: number, more = ''): string =>
  unsharp(drawing, radius, 4, more);
