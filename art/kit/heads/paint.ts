/** Gradients, blurs and clips that belong to one place of a drawing. */
import { uid } from '#art/picture';
import { curve, type Path } from './geometry';

const name = (): string => uid('p');

export type Stop = readonly [offset: number, colour: string, opacity?: number];
const stops = (list: readonly Stop[]): string =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** What a paint needs before it is used, and the value for `fill`. */
interface Paint {
  defs: string;
  fill: string;
}

export const linear = (
  from: readonly [number, number],
  to: readonly [number, number],
  list: readonly Stop[],
): Paint => {
  const id = name();
  return {
    defs: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}">${stops(list)}</linearGradient>`,
    fill: `url(#${id})`,
  };
};

export const radial = (x: number, y: number, radius: number, list: readonly Stop[]): Paint => {
  const id = name();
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
  const id = name();
  return `<radialGradient id="${id}">${stops([
    [0, colour, strength],
    [0.5, colour, strength * 0.55],
    [1, colour, 0],
  ])}</radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})" ${more}/>`;
};

/** Drawings that are seen only inside an outline. */
export const inside = (outline: string | Path, drawing: string, more = ''): string => {
  const id = name();
  const d = typeof outline === 'string' ? outline : curve(outline, true);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})" ${more}>${drawing}</g>`;
};

export const blurred = (drawing: string, radius: number, more = ''): string => {
  const id = name();
  return `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#${id})" ${more}>${drawing}</g>`;
};
