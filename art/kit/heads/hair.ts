/** Hair as large masses over the skull, each split into locks that end in a point. */
import { mix } from '#art/kit/tone';
import { curve, type Knot, measure, type Path, type Profile, ribbon, stroke } from './geometry';
import { linear } from './paint';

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
  /** Hardly seen behind the head: it needs no strands. */
  plain?: boolean;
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

const body = ({ spine, width, peak = 0.4 }: Lock) => ribbon(spine, blade(width, peak), 18);

/** Inside a lock, pointed at both ends: from where to where along it, its place across, and half its width. */
type Splinter = readonly [from: number, to: number, across: number, wide: number];

/** Highlights, strands and shadows of one colour, as one path. */
const splinters = (
  band: ReturnType<typeof ribbon>,
  list: readonly Splinter[],
  fill: string,
  opacity: number,
): string => {
  // waves need more of them, or it cuts the corners
  const steps = band.spine.length > 6 ? 14 : 6;
  const data = list.map(([from, to, across, wide]) => {
    const edge = (side: number): Knot[] =>
      Array.from({ length: steps + 1 }, (_, step) => {
        const part = step / steps;
        const place = across + side * wide * Math.sin(part * Math.PI) ** 0.8;
        const [x, y] = band.at(from + (to - from) * part, Math.min(1, Math.max(-1, place)));
        return [x, y, step % steps === 0 ? 0 : 1];
      });
    return curve([...edge(1), ...edge(-1).reverse().slice(1, -1)], true);
  });
  return `<path d="${data.join('')}" fill="${fill}" fill-opacity="${opacity}"/>`;
};

/** The highlight of one lock: how much earlier or later each gleam starts and stops, its place and half width. */
const gleams: readonly Splinter[] = [
  [0.01, 0.05, -0.78, 0.08],
  [-0.04, 0, -0.52, 0.12],
  [0, 0.06, -0.24, 0.08],
  [0.03, -0.01, 0.02, 0.06],
  [-0.01, -0.02, 0.3, 0.035],
];

const drawLock = (hair: Lock, colours: HairColours, centre = 66): string => {
  const band = body(hair);
  const { shine, plain } = hair;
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
      [0, dim(colours.root), 0],
      [0.1, dim(colours.root)],
      [0.42, dim(colours.colour)],
      [0.7, dim(colours.colour)],
      [1, dim(colours.tip)],
    ],
  );
  const line = linear(
    [start[0], start[1]],
    [end[0], end[1]],
    [
      [0, colours.line, 0],
      [0.25, colours.line, 0.9],
      [1, colours.line],
    ],
  );
  // light comes from the upper left: which side of the lock turns away from it?
  const [a, b] = [band.at(0.5, 1), band.at(0.5, -1)];
  const away = a[0] * 0.7 + a[1] * 0.7 > b[0] * 0.7 + b[1] * 0.7 ? 1 : -1;
  return [
    fill.defs,
    plain ? '' : line.defs,
    // the line is the lock itself in a dark colour, moved away from the light: thick below, open above
    `<path d="${band.outline}" fill="${plain ? colours.line : line.fill}" transform="translate(1.9 2.1)"/>`,
    `<path d="${band.outline}" fill="${fill.fill}"/>`,
    splinters(band, [[0.1, 0.96, away * 0.72, 0.34]], colours.shade, 0.6 - dark * 0.3),
    ...(plain
      ? []
      : [
          splinters(
            band,
            [
              [0.25, 0.99, away * 0.1, 0.1],
              [0.1, 0.8, away * -0.45, 0.05],
              [0.3, 0.97, away * -0.22, 0.035],
            ],
            colours.shade,
            0.48,
          ),
          splinters(band, [[0.4, 0.94, away * -0.72, 0.05]], colours.shine, 0.28),
          splinters(band, [[0.35, 0.9, away * 0.5, 0.04]], dim(colours.tip), 0.45),
        ]),
    shine === undefined
      ? ''
      : splinters(
          band,
          gleams.map(
            ([start, stop, across, wide]): Splinter => [
              shine - reach + start,
              shine + reach + stop,
              away * across,
              wide,
            ],
          ),
          colours.shine,
          0.8,
        ),
  ].join('');
};

export const drawLocks = (locks: readonly Lock[], colours: HairColours, centre?: number): string =>
  locks.map(each => drawLock(each, colours, centre)).join('');

/** What the fringe throws on the forehead. */
export const castShadow = (locks: readonly Lock[], fill: string, dx = 7, dy = 15): string =>
  `<path d="${locks.map(each => body(each).outline).join('')}" fill="${fill}" transform="translate(${dx} ${dy})"/>`;

/** A lamp behind the head lights its edge: the same shapes a little further out. Roots have no edge to hide it. */
export const backlight = (mass: Path, locks: readonly Lock[], fill: string): string => {
  const along = [0.5, 0.62, 0.74, 0.86, 1];
  const tip = (each: Lock): Path => {
    const band = body(each);
    const edge = (across: number): Knot[] =>
      along.map((part, index) => {
        const [x, y] = band.at(part, across);
        return [x, y, index];
      });
    return [...edge(1), ...edge(-1).reverse()];
  };
  const outlines = [mass, ...locks.map(tip)].map(path => curve(path, true));
  return `<path d="${outlines.join('')}" fill="${fill}" transform="translate(3.6 -2.4)"/>`;
};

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
