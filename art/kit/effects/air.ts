/** What lies between people and the reader: one lamp's light, spotlights, and what flies about. */
import { dice } from '#art/kit/light';
import { blurred, linear, radial, type Stop } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import type { Drawing } from '#art/picture';

const n = (value: number): string => value.toFixed(1);

/** The only light: everything far from it loses its colour to the night. */
export const lampAt = (
  width: number,
  height: number,
  [x, y]: Point,
  radius: number,
  stops: readonly Stop[],
): Drawing => {
  const fall = radial(x, y, radius, stops);
  return `${fall.defs}<rect width="${width}" height="${height}" fill="${fall.fill}" style="mix-blend-mode:multiply"/>`;
};

/** Spotlights under the roof: where each hangs, and what it reaches `deep` below. */
export const beams = (
  deep: number,
  colour: string,
  lamps: readonly (readonly [at: number, from: number, to: number])[],
  strength = 0.55,
): Drawing =>
  `<g style="mix-blend-mode:screen">${lamps
    .map(([at, from, to]) => {
      const light = linear(
        [at, -60],
        [(from + to) / 2, deep * 0.9],
        [
          [0, colour, strength],
          [1, colour, 0],
        ],
      );
      return `${light.defs}<path d="M${at} -60H${at + 40}L${to} ${deep}H${from}Z" fill="${light.fill}"/>`;
    })
    .join('')}</g>`;

type Bit = (size: number, colour: string, roll: () => number) => string;

/** A strip of paper, curled as it falls. */
export const paper: Bit = (size, colour, roll) => {
  const [long, bend] = [size * (0.8 + roll()), size * (roll() - 0.5)];
  return `<path d="M0 0q${n(bend)} ${n(long * 0.5)} 0 ${n(long)}l${n(size * 0.5)} ${n(size * 0.1)}q${n(bend)} ${n(-long * 0.5)} 0 ${n(-long)}z" fill="${colour}"/>`;
};
/** A spark with a tail. */
export const ember: Bit = (size, colour) =>
  `<path d="M0 0q${n(size * 0.3)} ${n(-size * 0.2)} 0 ${n(-size * 1.4)}q${n(-size * 0.4)} ${n(size * 0.9)} 0 ${n(size * 1.4)}z" fill="${colour}"/>`;
export const petal: Bit = (size, colour) =>
  `<path d="M0 0q${n(size * 0.7)} ${n(-size * 0.5)} 0 ${n(-size * 1.3)}q${n(-size * 0.7)} ${n(size * 0.7)} 0 ${n(size * 1.3)}z" fill="${colour}"/>`;
export const fleck: Bit = (size, colour) => `<circle r="${n(size * 0.4)}" fill="${colour}"/>`;

export interface Flurry {
  width: number;
  height: number;
  bit: Bit;
  colours: readonly string[];
  count: number;
  size: number;
  seed?: number;
  /** Nothing flies where this is true: before a face. */
  free?: (x: number, y: number) => boolean;
}

/** The same things, small and many or, for `near`, few, large and unsharp. */
export const flurry = (
  { width, height, bit, colours, count, size, seed = 7, free }: Flurry,
  near = false,
): Drawing => {
  const roll = dice(seed);
  const bits = Array.from({ length: count }, (_, index) => {
    const [x, y, turn, big] = [roll() * width, roll() * height, roll() * 360, 0.4 + roll() ** 2 * 1.4];
    const drawn = bit(size * big, colours[index % colours.length] as string, roll);
    return free?.(x, y) ? '' : `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)})">${drawn}</g>`;
  }).join('');
  return near ? blurred(bits, size * 0.12) : bits;
};
