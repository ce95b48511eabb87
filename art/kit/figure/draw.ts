/** The pencil of the figure painters: paths whose points can be moved, mirrored and turned as a whole. */
import { type Drawing, uid } from '#art/picture';

/** The line around skin. */
export const ink = '#4a2733';

export const shape = (d: string, fill: string, more = ''): Drawing =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, colour: string, width: number, more = ''): Drawing =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

const round = (value: number): number => Math.round(value * 10) / 10;

type Move = (x: number, y: number) => [x: number, y: number];

/** Moves every point of a path; paths here use absolute M, L, C, Q and Z only. */
const movePath = (d: string, move: Move): string =>
  d.replace(/(-?[\d.]+)[ ,]+(-?[\d.]+)/g, (_, x: string, y: string) =>
    move(Number(x), Number(y)).map(round).join(' '),
  );

/** Moves every point of every path in a drawing. */
export const bend = (drawing: Drawing, move: Move): Drawing =>
  drawing.replace(/ d="([^"]*)"/g, (_, d: string) => ` d="${movePath(d, move)}"`);

export const flip = (drawing: Drawing): Drawing => bend(drawing, (x, y) => [-x, y]);
export const shift = (drawing: Drawing, dx: number, dy: number): Drawing =>
  bend(drawing, (x, y) => [x + dx, y + dy]);

/** Tilts a head on its neck, to the reader's right with more than 0, and gives it its size. */
export const nod = (drawing: Drawing, degrees: number, size = 1): Drawing => {
  if (degrees === 0 && size === 1) return drawing;
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180) * size, Math.cos((degrees * Math.PI) / 180) * size];
  return bend(drawing, (x, y) => [x * cos - (y - 140) * sin, 140 + x * sin + (y - 140) * cos]);
};

/** Hair that hangs below the cheeks streams away from where somebody runs; in front it clings to the face. */
export const inWind = (drawing: Drawing, wind: number): Drawing =>
  bend(drawing, (x, y) => {
    const loose = Math.max(0, y - 10) * Math.min(1, Math.max(0.12, 0.6 - (x * Math.sign(wind)) / 120));
    return [x - wind * loose * (0.5 + loose / 700), y - Math.abs(wind) * loose * 0.34];
  });

export type Point = [x: number, y: number];

export const at = ([x, y]: Point): string => `${round(x)} ${round(y)}`;

/** The direction from one point to another, 1 long. */
export const unit = ([x0, y0]: Point, [x1, y1]: Point): Point => {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1;
  return [(x1 - x0) / length, (y1 - y0) / length];
};

/** A point as many steps away as `steps` says, each in its direction. */
export const away = (from: Point, ...steps: [direction: Point, distance: number][]): Point =>
  steps.reduce(([x, y], [[dx, dy], distance]): Point => [x + dx * distance, y + dy * distance], from);

/** `x y, x y, …` */
export const points = (text: string): Point[] =>
  text.split(',').map((point): Point => {
    const [x = 0, y = 0] = point.trim().split(' ').map(Number);
    return [x, y];
  });

/** A smooth line through points; at a point that is named twice it turns a corner. */
export const through = (points: Point[], from: 'M' | 'L' = 'M'): string => {
  const heading = (i: number) => {
    const point = points[i] ?? [0, 0];
    return unit(points[i - 1] ?? point, points[i + 1] ?? point);
  };
  const bows = points.slice(1).map((end, i) => {
    const start = points[i] ?? end;
    const third = Math.hypot(end[0] - start[0], end[1] - start[1]) / 3;
    if (third === 0) return '';
    return `C ${at(away(start, [heading(i), third]))} ${at(away(end, [heading(i + 1), -third]))} ${at(end)}`;
  });
  return `${from} ${at(points[0] ?? [0, 0])} ${bows.join(' ')}`;
};

/** A pen stroke: as thick as `thick` says on the way from 0 to 1, so that it can swell and end in nothing. */
export const stroke = (path: Point[], thick: (way: number) => number): string => {
  const sides = path.map((point, i): [Point, Point] => {
    const [dx, dy] = unit(path[i - 1] ?? point, path[i + 1] ?? point);
    const half = thick(i / (path.length - 1)) / 2;
    return [away(point, [[dy, -dx], half]), away(point, [[-dy, dx], half])];
  });
  return `${through(sides.map(([left]) => left))} ${through(sides.map(([, right]) => right).reverse(), 'L')} Z`;
};

/** Thin at both ends. */
export const swell =
  (most: number, least = 0.4) =>
  (way: number): number =>
    least + (most - least) * Math.sin(Math.PI * way);

/** A fold: a stroke that swells in its middle and ends in nothing; `bow` is how far it sags. */
export const fold = (from: Point, to: Point, bow: number, thick: number): string => {
  const [dx, dy] = unit(from, to);
  const middle: Point = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
  const beside = (distance: number) => at(away(middle, [[-dy, dx], distance]));
  return `M ${at(from)} Q ${beside(bow)} ${at(to)} Q ${beside(bow + thick * 2)} ${at(from)} Z`;
};

/**
 * A closed curve from its right half, written as `x y, x y, …`: a start on the axis, then three points for each
 * bow, the last one on the axis again.
 */
export const symmetric = (half: string): string => {
  const right = half.split(',').map(point => point.trim().split(' ').map(Number));
  const left = right
    .slice(0, -1)
    .reverse()
    .map(([x = 0, y = 0]) => [-x, y]);
  const [start = [], ...rest] = [...right, ...left].map(point => point.map(round).join(' '));
  return `M ${start} C ${rest.join(' ')} Z`;
};

/** An ellipse as a path, so that it bends with everything else. */
export const oval = (x: number, y: number, rx: number, ry: number): string => {
  const [kx, ky] = [rx * 0.5523, ry * 0.5523];
  return (
    `M ${x - rx} ${y} C ${x - rx} ${y - ky} ${x - kx} ${y - ry} ${x} ${y - ry} ` +
    `C ${x + kx} ${y - ry} ${x + rx} ${y - ky} ${x + rx} ${y} ` +
    `C ${x + rx} ${y + ky} ${x + kx} ${y + ry} ${x} ${y + ry} ` +
    `C ${x - kx} ${y + ry} ${x - rx} ${y + ky} ${x - rx} ${y} Z`
  );
};

const channels = (colour: string): number[] =>
  [1, 3, 5].map(start => Number.parseInt(colour.slice(start, start + 2), 16));

/** A colour on the way from one to the other, `#rrggbb`. */
export const mix = (from: string, to: string, share: number): string => {
  const end = channels(to);
  return `#${channels(from)
    .map((value, place) =>
      Math.round(value + ((end[place] ?? value) - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
};

/** A gradient from top to bottom of what it fills. */
export const fade = (id: string, ...stops: [at: number, colour: string][]): Drawing =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops
    .map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

const light = (colour: string): number => channels(colour).reduce((sum, value) => sum + value, 0) / 765;

/** The line around a colour: the same colour, nearly night. */
export const edge = (colour: string): string => mix(colour, '#2a0f24', light(colour) < 0.3 ? 0.72 : 0.62);

/** The colour in its own shadow; dark cloth shows its folds by a glimmer instead. */
export const shade = (colour: string, share = 0.22): string =>
  light(colour) < 0.26 ? mix(colour, '#93a0c8', share * 0.8) : mix(colour, '#3b1a55', share);

/** The colour where the warm light touches it. */
export const lit = (colour: string, share = 0.3): string => mix(colour, '#fff1d0', share);

/** A colour in the round: warm where the light falls on it from above on the left, cool where it does not. */
export const sheen = (id: string, colour: string): Drawing =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0.7" y2="1"><stop offset="0" stop-color="${lit(colour, 0.14)}"/><stop offset="0.4" stop-color="${colour}"/><stop offset="1" stop-color="${mix(colour, '#3b1a55', 0.2)}"/></linearGradient>`;

/** The same for an arm, which has the colour of the trunk where it joins it: `light` −1 is the lit one. */
export const roundLimb = (id: string, colour: string, light: 1 | -1): Drawing => {
  const [left, right] = light === -1 ? [lit(colour, 0.22), colour] : [colour, mix(colour, '#3b1a55', 0.2)];
  return `<linearGradient id="${id}"><stop offset="0" stop-color="${left}"/><stop offset="0.5" stop-color="${colour}"/><stop offset="1" stop-color="${right}"/></linearGradient>`;
};

/** The light on the edge of hair and arms. A place may put its own in its stead: the moon's, a screen's. */
const rim = '#ffe6c3';

export const lightEdge = (d: string, strength = 0.8): Drawing => shape(d, rim, `fill-opacity="${strength}"`);

export const litBy = (drawing: Drawing, colour: string): Drawing => drawing.replaceAll(rim, colour);

/** Filled and outlined. */
export const drawn = (d: string, fill: string, width = 5): Drawing => {
  if (width < 5) return shape(d, fill) + line(d, edge(fill), width * 0.7);
  const id = uid('cloth');
  return `${sheen(id, fill)}${shape(d, `url(#${id})`)}${line(d, edge(fill), width * 0.66)}`;
};

/** A drawing and its mirror image. */
export const pair = (drawing: Drawing): Drawing => flip(drawing) + drawing;
