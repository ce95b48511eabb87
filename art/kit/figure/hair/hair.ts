/** Hair is drawn lock by lock, from the crown to the fringe: each has its own dark edge, strands and light. */
import { edge, fade, lightEdge, mix, type Point, shape, shift } from '#art/kit/figure/draw';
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

type Curve = [Point, Point, Point, Point];

const text = ([x, y]: Point): string => `${x.toFixed(1)} ${y.toFixed(1)}`;

const normal = (x0: number, y0: number, x1: number, y1: number): Point => {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1;
  return [-(y1 - y0) / length, (x1 - x0) / length];
};

/** A line along the lock: share 1 is its left edge, 0 its spine, −1 its right edge. */
const lineOf = ([x0, y0, x1, y1, x2, y2, x3, y3, width]: Lock, share: number): Curve => {
  const beside = (x: number, y: number, [nx, ny]: Point, part: number): Point => [
    x + nx * width * share * part,
    y + ny * width * share * part,
  ];
  return [
    beside(x0, y0, normal(x0, y0, x1, y1), 0.16),
    beside(x1, y1, normal(x0, y0, x2, y2), 0.64),
    beside(x2, y2, normal(x1, y1, x3, y3), 0.46),
    [x3, y3],
  ];
};

const between = ([x0, y0]: Point, [x1, y1]: Point, way: number): Point => [
  x0 + (x1 - x0) * way,
  y0 + (y1 - y0) * way,
];

/** The part of a curve from one place to another. */
const part = ([a, b, c, d]: Curve, from: number, to: number): Curve => {
  const split = (way: number, [a, b, c, d]: Curve): [Curve, Curve] => {
    const [ab, bc, cd] = [between(a, b, way), between(b, c, way), between(c, d, way)];
    const [abc, bcd] = [between(ab, bc, way), between(bc, cd, way)];
    const middle = between(abc, bcd, way);
    return [
      [a, ab, abc, middle],
      [middle, bcd, cd, d],
    ];
  };
  const [, end] = split(from, [a, b, c, d]);
  return split((to - from) / (1 - from), end)[0];
};

/** The whole lock. */
const leaf = (lock: Lock): string => {
  const [[a, b, c, tip], [d, e, f]] = [lineOf(lock, 1), lineOf(lock, -1)];
  return `M ${text(a)} C ${text(b)} ${text(c)} ${text(tip)} C ${text(f)} ${text(e)} ${text(d)} Z`;
};

/** A sliver that lies in the lock and follows it, pointed at both ends. */
const sliver = (lock: Lock, share: number, thick: number, from: number, to: number): string => {
  const [start, , , end] = part(lineOf(lock, share), from, to);
  const [, a, b] = part(lineOf(lock, share + thick), from, to);
  const [, c, d] = part(lineOf(lock, share - thick), from, to);
  return `M ${text(start)} C ${text(a)} ${text(b)} ${text(end)} C ${text(d)} ${text(c)} ${text(start)} Z`;
};

/** The same lock, a little larger: what shows of it is the line around the lock. */
const around = ([x0, y0, x1, y1, x2, y2, x3, y3, width]: Lock, by: number): Lock => {
  const length = Math.hypot(x3 - x2, y3 - y2) || 1;
  return [
    x0,
    y0,
    x1 + by * 0.3,
    y1 + by * 0.3,
    x2 + by * 0.3,
    y2 + by * 0.3,
    x3 + ((x3 - x2) / length) * by * 1.4,
    y3 + ((y3 - y2) / length) * by * 1.4,
    width + by * 2,
  ];
};

/** Where a lock passes through the ring of light, from 0 at its root to 1 at its tip. */
const inLight = (lock: Lock, [left, right, y, bow]: NonNullable<HairMass['ring']>): number | undefined => {
  const spine = lineOf(lock, 0);
  const above = (way: number) => {
    const [x, at] = part(spine, 0, way)[3];
    return at - (y - bow * (1 - ((2 * (x - left)) / (right - left) - 1) ** 2));
  };
  const steps = [0.1, 0.16, 0.22, 0.28, 0.34, 0.4, 0.46, 0.52, 0.58, 0.64, 0.7];
  const place = steps.findIndex((way, i) => i > 0 && above(way) * above(steps[i - 1] ?? 0) <= 0);
  return steps[place];
};

/** From 0 to 1, always the same for the same lock. */
const chance = ([x, y, , , , , tipX, tipY]: Lock, salt: number): number =>
  (Math.abs(Math.sin(x * 1.3 + y * 2.1 + tipX * 3.7 + tipY * 5.3 + salt * 9.1)) * 97) % 1;

const outlines = ({ caps = [], locks }: HairMass): string[] => [...caps, ...locks.map(leaf)];

/** The shadow that the hair throws on what lies below it. */
export const hairShadow = (mass: HairMass, colour: string): Drawing =>
  shift(
    outlines(mass)
      .map(path => shape(path, colour))
      .join(''),
    5,
    15,
  );

/** `behind` the head it lies in shadow. */
export const hair = (mass: HairMass, colours: HairColours, where: 'front' | 'behind' = 'front'): Drawing => {
  const { caps = [], locks, ring } = mass;
  const dim = (colour: string) => (where === 'behind' ? mix(colour, '#241036', 0.34) : colour);
  const [base, tip] = [dim(colours.base), dim(colours.tip)];
  const ink = mix(edge(base), base, 0.18);
  const dark = mix(base, '#2b1238', 0.4);
  const light = mix(base, colours.shine, 0.78);
  const [down, up, dome] = [uid('hair'), uid('hair'), uid('hair')];
  const one = (lock: Lock, i: number): Drawing => {
    const [, rootY, , , , , , tipY, width] = lock;
    const falls = tipY > rootY;
    // The light comes from above on the reader's left.
    const lit = falls ? 1 : lock[6] > lock[0] ? 1 : -1;
    const strands = [-0.1, 0.34]
      .map((share, place) =>
        sliver(
          lock,
          share * lit,
          0.05,
          0.08 + chance(lock, place) * 0.3,
          0.7 + chance(lock, place + 4) * 0.28,
        ),
      )
      .join(' ');
    const place = ring && inLight(lock, ring);
    const gloss =
      place === undefined || width < 26
        ? ''
        : [0.42, 0.04, -0.3]
            .map((share, spot) => {
              const half = (0.15 - spot * 0.035) * (0.6 + chance(lock, spot + 7) * 0.7);
              const middle = place + (chance(lock, spot + 11) - 0.5) * 0.05;
              return sliver(
                lock,
                share * lit,
                0.17 - spot * 0.04,
                Math.max(0.02, middle - half),
                middle + half,
              );
            })
            .join(' ');
    // One hair in a few has left its lock.
    const [x0, y0, x1, y1, x2, y2, x3, y3] = lock;
    const off = (chance(lock, 3) > 0.5 ? 1 : -1) * (7 + chance(lock, 5) * 9);
    const stray =
      where === 'front' && width > 42 && chance(lock, 2) > 0.35
        ? shape(
            leaf([x0, y0, x1 + off * 0.6, y1, x2 + off * 1.7, y2, x3 + off * 1.5, y3 - 12, 5]),
            mix(base, ink, 0.35),
          )
        : '';
    return (
      stray +
      shape(leaf(around(lock, 2.6)), ink) +
      shape(leaf(lock), `url(#${falls ? down : up})`) +
      shape(sliver(lock, -0.66 * lit, 0.34, 0, 1), dark, 'fill-opacity="0.6"') +
      (width < 20 ? '' : shape(strands, dark, 'fill-opacity="0.7"')) +
      (where === 'front' && falls && lock[6] < -94 && width > 40
        ? lightEdge(sliver(lock, 0.82, 0.09, 0.16, 0.94), 0.6)
        : '') +
      (gloss ? shape(gloss, light, `fill-opacity="${i % 2 ? 0.85 : 0.7}"`) : '')
    );
  };
  return (
    `<defs>${fade(down, [0, mix(base, dark, 0.25)], [0.3, base], [0.62, base], [1, tip])}${fade(up, [0, tip], [0.5, base], [1, mix(base, dark, 0.3)])}${fade(dome, [0, mix(base, colours.shine, where === 'behind' ? 0 : 0.16)], [0.45, base], [1, mix(base, dark, 0.5)])}</defs>` +
    caps
      .map(
        path =>
          `<path d="${path}" fill="url(#${dome})" stroke="${ink}" stroke-width="4.5" stroke-linejoin="round" paint-order="stroke"/>`,
      )
      .join('') +
    locks.map(one).join('')
  );
};
