/** What light does to a finished set: gradients, glows, pools on the floor, shafts from a window, corners in shade. */
import { type Drawing, uid } from '#art/picture';
import type { Colour } from './tone';

type Stop = readonly [offset: number, colour: Colour, opacity?: number];

const stops = (list: readonly Stop[]): Drawing =>
  list
    .map(
      ([offset, colour, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** A gradient to fill with: `[definition, 'url(#…)']`; angle 0 runs down, 90 to the right. */
export const ramp = (list: readonly Stop[], angle = 0): readonly [Drawing, string] => {
  const id = uid('ramp');
  const t = (angle * Math.PI) / 180;
  const x = Math.sin(t) / 2;
  const y = Math.cos(t) / 2;
  return [
    `<linearGradient id="${id}" x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}">${stops(list)}</linearGradient>`,
    `url(#${id})`,
  ];
};

/** How a layer of light lies on the picture. */
type Blend = 'normal' | 'screen' | 'multiply' | 'soft-light' | 'overlay';

export const blend = (mode: Blend, drawing: Drawing): Drawing =>
  `<g style="mix-blend-mode:${mode}">${drawing}</g>`;

/** A soft round light. */
export const glow = (
  x: number,
  y: number,
  radius: number,
  colour: Colour,
  strength = 0.6,
  flat = 1,
  turn = 0,
): Drawing => {
  const id = uid('glow');
  const shape = `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * flat}" fill="url(#${id})"`;
  return `<radialGradient id="${id}">${stops([
    [0, colour, strength],
    [0.45, colour, strength * 0.42],
    [1, colour, 0],
  ])}</radialGradient>${shape}${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ''}/>`;
};

/** Lamplight on everything near: colours come alive first, then the air glows. */
export const lamplight = (x: number, y: number, radius: number, strength = 1): Drawing =>
  blend('overlay', glow(x, y, radius * 1.35, '#ffc070', 0.95 * strength)) +
  blend('screen', glow(x, y, radius, '#ff8a3a', 0.3 * strength));

/** The corners of the picture in shade, so that the eye stays in the middle. */
export const vignette = (width: number, height: number, colour: Colour, strength = 0.5): Drawing => {
  const id = uid('corner');
  return `<radialGradient id="${id}" cx="0.5" cy="0.48" r="0.75">${stops([
    [0.5, colour, 0],
    [1, colour, strength],
  ])}</radialGradient><rect width="${width}" height="${height}" fill="url(#${id})"/>`;
};

/** Dust in the light: the same places every time. */
export const motes = (width: number, height: number, colour: Colour, count = 40, seed = 7): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    const radius = 2 + roll() ** 3 * 14;
    return `<circle cx="${(roll() * width).toFixed(0)}" cy="${(roll() * height).toFixed(0)}" r="${radius.toFixed(1)}" fill="${colour}" fill-opacity="${(0.08 + roll() * 0.3).toFixed(2)}"/>`;
  }).join('');
};

/** Numbers from 0 to 1 that look thrown and are the same on every run. */
export const dice = (seed: number): (() => number) => {
  let state = seed * 2654435761;
  return () => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9) | 0;
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
  };
};

/** Opacity on single shapes costs a layer each; in their fill and line it looks the same and costs nothing. */
export const solid = (drawing: Drawing): Drawing =>
  drawing.replace(
    /<(path|rect|ellipse|circle|text)([^>]*?) opacity="([^"]+)"/g,
    '<$1$2 fill-opacity="$3" stroke-opacity="$3"',
  );
