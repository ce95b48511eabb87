/** Hair is drawn lock by lock: a bent leaf from root to tip with a shaded edge, and one ring of light over all. */
import { fade, line, mix, shape, shift } from '#art/kit/figure/draw';
import { type Drawing, uid } from '#art/picture';

/** Root, two handles, tip and width. */
export type Lock = [
  rootX: number,
  rootY: number,
  outX: number,
  outY: number,
  inX: number,
  inY: number,
  tipX: number,
  tipY: number,
  width: number,
];

export interface HairColours {
  base: string;
  /** Where the tips end up. */
  tip: string;
  shine: string;
}

export interface HairMass {
  /** Smooth parts, from which the locks grow. */
  caps?: string[];
  locks: Lock[];
  /** The ring of light: left and right end, height at its ends and how far it bows up. */
  ring?: [left: number, right: number, y: number, bow: number];
}

const text = (x: number, y: number): string => `${x.toFixed(1)} ${y.toFixed(1)}`;

const normal = (x0: number, y0: number, x1: number, y1: number): [number, number] => {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1;
  return [-(y1 - y0) / length, (x1 - x0) / length];
};

/** The area between two lines beside the lock's spine; 1 is its left edge, −1 its right one. */
const strip = (lock: Lock, left: number, right: number, root = left): string => {
  const [x0, y0, x1, y1, x2, y2, x3, y3, width] = lock;
  const n0 = normal(x0, y0, x1, y1);
  const n1 = normal(x0, y0, x2, y2);
  const n2 = normal(x1, y1, x3, y3);
  const beside = (x: number, y: number, [nx, ny]: [number, number], share: number) =>
    text(x + nx * width * share, y + ny * width * share);
  return (
    `M ${beside(x0, y0, n0, root * 0.36)} C ${beside(x1, y1, n1, left * 0.6)} ${beside(x2, y2, n2, left * 0.5)} ${text(x3, y3)} ` +
    `C ${beside(x2, y2, n2, right * 0.5)} ${beside(x1, y1, n1, right * 0.6)} ${beside(x0, y0, n0, right * 0.36)} Z`
  );
};

/** Three tapered strokes of light along an arc. */
const shineRing = ([left, right, y, bow]: [number, number, number, number]): string => {
  const spot = (share: number, off: number) =>
    text(left + (right - left) * share, y - bow * (1 - (2 * share - 1) ** 2) + off);
  const stroke = (from: number, to: number, thick: number) => {
    const [early, late] = [from + (to - from) * 0.3, from + (to - from) * 0.7];
    return (
      `M ${spot(from, 0)} C ${spot(early, -thick)} ${spot(late, -thick)} ${spot(to, 0)} ` +
      `C ${spot(late, thick)} ${spot(early, thick)} ${spot(from, 0)} Z`
    );
  };
  return [stroke(0.05, 0.5, 13), stroke(0.54, 0.7, 10), stroke(0.75, 0.82, 7)].join(' ');
};

const outlines = ({ caps = [], locks }: HairMass): string[] => [
  ...caps,
  ...locks.map(lock => strip(lock, 1, -1)),
];

/** The shadow that the hair throws on what lies below it. */
export const hairShadow = (mass: HairMass, colour: string): Drawing =>
  shift(
    outlines(mass)
      .map(path => shape(path, colour))
      .join(''),
    6,
    20,
  );

export const hair = (mass: HairMass, colours: HairColours): Drawing => {
  const { caps = [], locks, ring } = mass;
  const ink = mix(colours.base, '#2a1226', 0.66);
  const dark = mix(colours.base, '#2b1238', 0.36);
  const [fill, clip] = [uid('hair'), uid('hair')];
  return (
    `<defs>${fade(fill, [0, colours.base], [0.45, colours.base], [1, colours.tip])}</defs>` +
    outlines(mass)
      .map(path => line(path, ink, 8))
      .join('') +
    caps.map(path => shape(path, colours.base)).join('') +
    locks
      .map(
        lock =>
          shape(strip(lock, 1, -1), `url(#${fill})`) +
          shape(strip(lock, -0.4, -1, -1), dark, 'fill-opacity="0.7"'),
      )
      .join('') +
    (ring
      ? `<clipPath id="${clip}">${outlines(mass)
          .map(path => shape(path, '#000'))
          .join('')}</clipPath>` +
        `<g clip-path="url(#${clip})">${shape(shineRing(ring), mix(colours.base, colours.shine, 0.72))}</g>`
      : '')
  );
};
