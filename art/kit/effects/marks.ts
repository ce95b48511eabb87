/** What a comic draws where a feeling is larger than the place: printed dots, flowers of light, what glitters. */

import { dice } from '#art/kit/light';
import type { Drawing } from '#art/picture';

const n = (value: number): string => value.toFixed(1);

/** Printed dots that grow from the height `from` (none) to `to` (largest). */
export const dots = (
  width: number,
  colour: string,
  from: number,
  to: number,
  { step = 15, strength = 0.5 } = {},
): Drawing => {
  const all: string[] = [];
  const [top, bottom] = [Math.min(from, to), Math.max(from, to)];
  for (let row = 0; top + row * step * 0.5 < bottom; row++) {
    const y = top + row * step * 0.5;
    const r = Math.sqrt((y - from) / (to - from)) * step * 0.42;
    if (r < 0.8) continue;
    for (let x = (row % 2) * step * 0.5; x < width; x += step)
      all.push(
        `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 0 ${n(r * 2)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-r * 2)} 0`,
      );
  }
  return `<path d="${all.join('')}" fill="${colour}" fill-opacity="${strength}"/>`;
};

/** Flowers of light round somebody who is looked at with love. */
export const flowers = (
  places: readonly (readonly [x: number, y: number, size: number])[],
  colour: string,
  core = '#ffffff',
): Drawing =>
  places
    .map(([x, y, size], index) => {
      const petals = Array.from(
        { length: 5 },
        (_, petal) =>
          `<path d="M0 0C${n(size * 0.5)} ${n(-size * 0.3)} ${n(size * 0.42)} ${n(-size)} 0 ${n(-size * 0.86)}C${n(-size * 0.42)} ${n(-size)} ${n(-size * 0.5)} ${n(-size * 0.3)} 0 0Z" transform="rotate(${petal * 72 + index * 31})"/>`,
      ).join('');
      return `<g transform="translate(${x} ${y})"><g fill="${colour}" fill-opacity=".5">${petals}</g><circle r="${n(size * 0.16)}" fill="${core}" fill-opacity=".9"/></g>`;
    })
    .join('');

/** Discs of unsharp light, and what glitters in the air. */
export const sparkle = (
  width: number,
  height: number,
  count: number,
  colours: readonly string[],
  seed = 4,
  most = 44,
): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, index) => {
    const [x, y, r] = [roll() * width, roll() * height, 4 + roll() ** 3 * most];
    const colour = colours[index % colours.length];
    return `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${colour}" fill-opacity="${(r > 16 ? 0.22 : 0.75).toFixed(2)}"/>`;
  }).join('');
};
