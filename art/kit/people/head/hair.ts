/** Hair as large masses over the skull, each split into locks that end in a point. */

import { mix } from '#art/kit/tone';
import {
  curve,
  type Knot,
  measure,
  type Path,
  type Profile,
  path,
  ribbon,
  shape,
  stroke,
  walk,
} from '../draw/geometry';
import { linear } from '../draw/paint';
import { seen } from '../draw/soft';

export interface HairColours {
  root: string;
  colour: string;
  tip: string;
  shade: string;
  shine: string;
  line: string;
}

export interface Style {
  width: number;
  /** Where it is widest, 0 to 1. */
  peak?: number;
  /** 0 in the light, 1 in the shadow of other hair. */
  dark?: number;
  /** Where the highlight crosses it, 0 to 1. */
  shine?: number;
  /** It hangs in the air, with no hair below it that it could grow out of. */
  free?: boolean;
}

export interface Lock extends Style {
  /** From the root to the tip. */
  spine: Path;
}

export const lock = (spine: Path, width: number, more: Omit<Style, 'width'> = {}): Lock => ({
  spine,
  width,
  ...more,
});

/**
 * Many locks from a few drawn ones: all in between, no two alike.
 * `dark` and `shine` may run from the first to the last lock.
 */
export const sweep = (
  keys: readonly string[],
  count: number,
  width: number,
  { dark = [0, 0], shine, peak = 0.46, loose = 1, back, free = false }: Sweep = {},
): Lock[] => {
  const paths = keys.map(key => walk(back ? [...path(key)].reverse() : path(key), 5));
  return Array.from({ length: count }, (_, index) => {
    const along = count < 2 ? 0 : (index / (count - 1)) * (paths.length - 1);
    const low = Math.min(paths.length - 2, Math.floor(along));
    const part = along - low;
    const [one, other] = [paths[low] as Path, paths[low + 1] as Path];
    const chance = ((index * 0.618034 + 0.37) % 1) - 0.5;
    // now and then a thin one that is longer than the others
    const thin = loose > 0.25 && index % 4 === 2;
    const reach = (chance + (thin ? 0.45 : 0)) * loose;
    const [end, before] = [one.at(-1) as Knot, one.at(-2) as Knot];
    const [dx, dy] = [end[0] - before[0], end[1] - before[1]];
    const length = Math.hypot(dx, dy) || 1;
    const spine = one.map(([x, y], knot): Knot => {
      const [tx, ty] = other[knot] as Knot;
      const free = (knot / (one.length - 1)) ** 2 * reach * 34;
      return [
        x + (tx - x) * part + (dx / length) * free + chance * 8 * loose,
        y + (ty - y) * part + (dy / length) * free,
      ];
    });
    const way = index / Math.max(1, count - 1);
    return {
      spine,
      width: width * (thin ? 0.5 : 1 + chance * 0.7),
      peak,
      free,
      dark: dark[0] + (dark[1] - dark[0]) * way,
      ...(shine === undefined ? {} : { shine: shine + chance * 0.04 }),
    };
  });
};
interface Sweep {
  dark?: readonly [first: number, last: number];
  shine?: number;
  peak?: number;
  /** How unruly the tips are. */
  loose?: number;
  /** Combed away from the face: the points lie where each key begins. */
  back?: boolean;
  free?: boolean;
}

/** Over the crown, forwards and backwards: what every head in profile begins with. */
export const crown: readonly Lock[] = [
  lock(
    [
      [20, -258],
      [110, -266],
      [182, -226],
      [216, -150],
      [222, -70],
    ],
    50,
    { dark: 0.2, peak: 0.5 },
  ),
  lock(
    [
      [150, -250],
      [70, -264],
      [-10, -246],
      [-62, -196],
      [-84, -140],
    ],
    46,
    { peak: 0.5 },
  ),
];

/** Narrow at the root, full, then long and pointed. */
const blade =
  (width: number, peak: number): Profile =>
  along =>
    along < peak
      ? width * (0.06 + 0.94 * Math.sin(((along / peak) * Math.PI) / 2))
      : width * Math.cos((((along - peak) / (1 - peak)) * Math.PI) / 2) ** 0.85;

/** Long locks need more places than short ones, and from afar nobody needs many. */
const body = ({ spine, width, peak = 0.4 }: Lock) =>
  ribbon(spine, blade(width, peak), Math.min(12, Math.max(6, Math.round(seen(measure(spine)) / 22))));

/** A splinter inside a lock, pointed at both ends: highlights, strands and shadows. */
const splinter = (
  band: ReturnType<typeof ribbon>,
  from: number,
  to: number,
  across: number,
  wide: number,
  fill: string,
  opacity = 1,
): string => {
  const [one, other] = [band.at((from + to) / 2, across - wide), band.at((from + to) / 2, across + wide)];
  // from afar a head keeps its shine and loses its strands
  if (opacity < 0.7 && seen(Math.hypot(one[0] - other[0], one[1] - other[1])) < 0.9) return '';
  // waves need more of them, or it cuts the corners
  const steps = (band.spine.length > 6 ? 14 : 6) / (isFar() ? 2 : 1);
  const edge = (side: number): Knot[] =>
    Array.from({ length: steps + 1 }, (_, step) => {
      const part = step / steps;
      const place = across + side * wide * Math.sin(part * Math.PI) ** 0.8;
      // a short lock is shorter than its shine
      const along = Math.min(1, Math.max(0, from + (to - from) * part));
      return band.at(along, Math.min(1, Math.max(-1, place)));
    });
  const back = edge(-1).reverse().slice(1, -1);
  const path = edge(1).map(
    (knot, index): Knot => (index === 0 || index === steps ? [knot[0], knot[1], 0] : knot),
  );
  return shape([...path, ...back], fill, opacity < 1 ? `fill-opacity="${opacity}"` : '');
};

/** A head less than 140 pixels high. */
const isFar = (): boolean => seen(100) < 29;

/** The highlight of one lock: place across, half width, and how much earlier or later it starts and stops. */
const gleams = [
  [-0.78, 0.08, 0.01, 0.05],
  [-0.52, 0.12, -0.04, 0],
  [-0.24, 0.08, 0, 0.06],
  [0.02, 0.06, 0.03, -0.01],
  [0.3, 0.035, -0.01, -0.02],
] as const;
const gleamFromAfar = [[-0.35, 0.2, -0.01, 0.02]] as const;

export const drawLock = (hair: Lock, colours: HairColours, centre = 66): string => {
  const band = body(hair);
  const { shine } = hair;
  const root = hair.free ? 1 : 0;
  const middle = band.at(0.55, 0);
  // equally long on short and long locks, so that they join into one band around the head
  const reach = 27 / measure(hair.spine);
  // the whole head is a ball: what lies to the right of it turns away from the light
  const dark = Math.min(0.8, (hair.dark ?? 0) + Math.min(0.42, Math.max(0, (middle[0] - centre - 24) / 300)));
  const [start, end] = [band.at(0, 0), band.at(1, 0)];
  const dim = (colour: string): string => mix(colour, colours.shade, dark);
  const fill = linear(
    [start[0], start[1]],
    [end[0], end[1]],
    [
      // no edge at the root: the lock grows out of the mass below it
      [0, dim(colours.root), root],
      [0.1, dim(colours.root)],
      [0.42, dim(colours.colour)],
      [0.7, dim(colours.colour)],
      [1, dim(colours.tip)],
    ],
  );
  const between = (from: number, to: number): number => from + (to - from) * 0.27;
  const line = hair.free
    ? { defs: '', fill: colours.line }
    : linear(
        [start[0], start[1]],
        [between(start[0], end[0]), between(start[1], end[1])],
        [
          [0, colours.line, 0],
          [1, colours.line],
        ],
      );
  // light comes from the upper left: which side of the lock turns away from it?
  const [a, b] = [band.at(0.5, 1), band.at(0.5, -1)];
  const away = a[0] * 0.7 + a[1] * 0.7 > b[0] * 0.7 + b[1] * 0.7 ? 1 : -1;
  return [
    fill.defs,
    line.defs,
    // the line is the lock itself in a dark colour, moved away from the light: thick below, open above
    `<path d="${band.outline}" fill="${line.fill}" transform="translate(1.8 2)"/>`,
    `<path d="${band.outline}" fill="${fill.fill}"/>`,
    splinter(band, 0.1, 0.96, away * 0.72, 0.34, colours.shade, 0.6 - dark * 0.3),
    splinter(band, 0.25, 0.99, away * 0.1, 0.1, colours.shade, 0.5),
    splinter(band, 0.1, 0.8, away * -0.45, 0.05, colours.shade, 0.45),
    splinter(band, 0.3, 0.97, away * -0.22, 0.035, colours.shade, 0.5),
    splinter(band, 0.4, 0.94, away * -0.72, 0.05, colours.shine, 0.28),
    splinter(band, 0.35, 0.9, away * 0.5, 0.04, dim(colours.tip), 0.45),
    shine === undefined
      ? ''
      : (isFar() ? gleamFromAfar : gleams)
          .map(([across, wide, start, stop]) =>
            splinter(
              band,
              shine - reach + start,
              shine + reach + stop,
              away * across,
              wide,
              colours.shine,
              0.8,
            ),
          )
          .join(''),
  ].join('');
};

export const drawLocks = (locks: readonly Lock[], colours: HairColours, centre?: number): string =>
  locks.map(each => drawLock(each, colours, centre)).join('');

/** What the fringe throws on the forehead. */
export const castShadow = (locks: readonly Lock[], fill: string, dx = 7, dy = 15): string =>
  `<g fill="${fill}" transform="translate(${dx} ${dy})">${locks.map(each => `<path d="${body(each).outline}"/>`).join('')}</g>`;

/** The mass under the locks. */
export const drawMass = (outline: Path, colours: HairColours, dark = 0.3): string => {
  const fill = linear(
    [-60, -240],
    [200, 120],
    [
      [0, mix(colours.colour, colours.shade, dark)],
      [1, mix(colours.root, colours.shade, dark)],
    ],
  );
  return `${fill.defs}<path d="${curve(outline, true)}" fill="${fill.fill}"/>`;
};

/** Single hairs that have come loose: they make the edge of the mass breathe. */
export const drawWisps = (paths: readonly Path[], colours: HairColours): string =>
  paths.map(path => stroke(path, 3, mix(colours.colour, colours.tip, 0.5), 0.35)).join('');
