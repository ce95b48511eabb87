/** Leaves out of a drawing what lies outside the picture: the rasteriser is slow there, and can crash. */
import type { Drawing } from './picture';

/** What the renderer needs: it is slow with layers larger than the picture, and crashes on layers outside it. */
type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];
type Spot = readonly [x: number, y: number];

const same: Matrix = [1, 0, 0, 1, 0, 0];
const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const put = ([a, b, c, d, e, f]: Matrix, [x, y]: Spot): Spot => [a * x + c * y + e, b * x + d * y + f];
const back = ([a, b, c, d, e, f]: Matrix, [x, y]: Spot): Spot => {
  const size = a * d - b * c || 1;
  return [(d * (x - e) - c * (y - f)) / size, (a * (y - f) - b * (x - e)) / size];
};

const moves: Record<string, (values: number[]) => Matrix> = {
  translate: ([x = 0, y = 0]) => [1, 0, 0, 1, x, y],
  scale: ([x = 1, y = x]) => [x, 0, 0, y, 0, 0],
  rotate: ([degrees = 0, x = 0, y = 0]) => {
    const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
    return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos];
  },
};
const numbers = (text: string): number[] => (text.match(/-?[\d.]+(e-?\d+)?/g) ?? []).map(Number);
const moved = (matrix: Matrix, tag: string): Matrix => {
  const list = / transform="([^"]*)"/.exec(tag)?.[1];
  if (!list) return matrix;
  return [...list.matchAll(/(\w+)\(([^)]*)\)/g)].reduce(
    (all, [, name = '', values = '']) => times(all, moves[name]?.(numbers(values)) ?? same),
    matrix,
  );
};

/** How far a shape may reach beyond the edge: as far as blurs and thick lines are seen. */
const margin = 60;

/** Only what `curve` writes, and straight lines: absolute places, a letter for each piece. */
const isPlain = (d: string): boolean => !/[^MCLZ\d\s.,-]/.test(d);
const isCut = (d: string): boolean =>
  /^(?:\s*(?:[ML](?:[\s,]*-?[\d.]+){2}|C(?:[\s,]*-?[\d.]+){6}|Z)\s*)*$/.test(d);
/** A bare line has no area, but would get one along the picture's edge. */
const isArea = (d: string): boolean => !/[\d\s]M|[\d\s]$/.test(d);

/** Left, top, right and bottom of path data; read digit by digit, for a picture has 100,000 numbers. */
const extent = (d: string): readonly [number, number, number, number] => {
  const [least, most] = [
    [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY],
    [Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY],
  ] as [[number, number], [number, number]];
  let axis: 0 | 1 = 0;
  let [value, unit, sign, reading] = [0, 0, 1, false];
  for (let index = 0; index <= d.length; index++) {
    const code = index < d.length ? d.charCodeAt(index) : 32;
    if (code >= 48 && code <= 57) {
      reading = true;
      if (unit) {
        value += (code - 48) * unit;
        unit /= 10;
      } else value = value * 10 + code - 48;
      continue;
    }
    if (code === 46 && !unit) {
      unit = 0.1;
      continue;
    }
    if (reading) {
      if (value * sign < least[axis]) least[axis] = value * sign;
      if (value * sign > most[axis]) most[axis] = value * sign;
      axis = axis ? 0 : 1;
    }
    value = 0;
    unit = code === 46 ? 0.1 : 0;
    sign = code === 45 ? -1 : 1;
    reading = false;
  }
  return [...least, ...most];
};

const cutter = (width: number, height: number) => {
  const clamp = ([x, y]: Spot): Spot => [
    Math.min(width + margin, Math.max(-margin, x)),
    Math.min(height + margin, Math.max(-margin, y)),
  ];
  const isIn = ([x, y]: Spot): boolean =>
    x >= -margin && y >= -margin && x <= width + margin && y <= height + margin;
  const spots = (d: string, matrix: Matrix): Spot[] => {
    const values = numbers(d);
    return Array.from({ length: values.length >> 1 }, (_, index) =>
      put(matrix, [values[index * 2] as number, values[index * 2 + 1] as number]),
    );
  };
  /** Does it lie inside, outside, or across the edge? */
  const where = (d: string, matrix: Matrix): 'in' | 'out' | 'across' => {
    const [left, top, right, bottom] = extent(d);
    const corners = [
      put(matrix, [left, top]),
      put(matrix, [right, top]),
      put(matrix, [right, bottom]),
      put(matrix, [left, bottom]),
    ];
    if (corners.every(isIn)) return 'in';
    const apart =
      corners.every(([x]) => x < -margin) ||
      corners.every(([x]) => x > width + margin) ||
      corners.every(([, y]) => y < -margin) ||
      corners.every(([, y]) => y > height + margin);
    return apart ? 'out' : 'across';
  };
  /** Curves that leave the picture become short straight pieces that run along its edge. */
  const cut = (d: string, matrix: Matrix): string => {
    let here: Spot = [0, 0];
    let start = here;
    const write = (spot: Spot): string =>
      back(matrix, spot)
        .map(value => value.toFixed(1))
        .join(' ');
    return d.replace(/([MCLZ])([^MCLZ]*)/g, (part, letter: string) => {
      const from = here;
      const [a = start, b = a, to = b] = spots(part, matrix);
      here = to;
      if (letter === 'M') {
        start = to;
        return `M${write(clamp(to))}`;
      }
      if ([from, a, b, to].every(isIn)) return part;
      const count = Math.min(90, Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / 20) + 6);
      const pieces = Array.from({ length: count }, (_, step) => {
        const t = (step + 1) / count;
        const s = 1 - t;
        const at = (axis: 0 | 1): number =>
          letter === 'C'
            ? s * s * s * from[axis] +
              3 * s * s * t * a[axis] +
              3 * s * t * t * b[axis] +
              t * t * t * to[axis]
            : from[axis] * s + to[axis] * t;
        return `L${write(clamp([at(0), at(1)]))}`;
      }).join('');
      return letter === 'Z' ? `${pieces}Z` : pieces;
    });
  };
  return { where, cut };
};

interface Window extends ReturnType<typeof cutter> {
  /** How the groups that are open move what is in them. */
  groups: Matrix[];
}
const windowOf = (width: number, height: number, x = 0, y = 0): Window => ({
  ...cutter(width, height),
  groups: [[1, 0, 0, 1, -x, -y]],
});
const value = (tag: string, name: string): string => new RegExp(` ${name}="([^"]*)"`).exec(tag)?.[1] ?? '';

/** The drawing without what nobody sees. Patterns, as panels and places are, and the parts of a doll are pictures of their own. */
export const visible = (width: number, height: number, drawing: Drawing): Drawing => {
  const clips = new Map<string, string>();
  const windows = [windowOf(width, height)];
  const kept: string[] = [];
  /** Drawn a second time somewhere else, as a reflection is: all of it may be seen there. */
  const again = new Set(
    [...drawing.matchAll(/<use href="#([^"]*)" transform="[^"]*scale/g)].map(([, id = '']) => id),
  );
  /** Gradients that follow the size of their shape, which therefore stays whole. */
  const fitted = new Set(
    [...drawing.matchAll(/Gradient id="([^"]*)"(?![^>]*gradientUnits)/g)].map(([, id = '']) => `url(#${id})`),
  );
  const mayCut = (d: string, fill: string): boolean =>
    isCut(d) && !fitted.has(fill) && (fill === 'none' || isArea(d));
  /** How many groups deep we are in something that lies outside, or that is used elsewhere. */
  let hidden = 0;
  let apart = 0;
  const reused: number[] = [];
  let clip = '';
  for (const [whole, name = '', tag = ''] of drawing.matchAll(/<(\/?\w+)([^>]*)>[^<]*/g)) {
    const closed = tag.endsWith('/');
    if (hidden) {
      if (name === 'g' && !closed) hidden++;
      if (name === '/g') hidden--;
      continue;
    }
    if (name === 'pattern') windows.push(windowOf(Number(value(tag, 'width')), Number(value(tag, 'height'))));
    if (name === 'svg') {
      const [x, y, wide, tall] = numbers(value(tag, 'viewBox'));
      windows.push(windowOf(wide, tall, x, y));
    }
    if (name === '/pattern' || name === '/svg') windows.pop();
    if (name === 'mask') apart++;
    if (name === '/mask') apart--;
    const { groups, where, cut } = windows.at(-1) as Window;
    const matrix = groups.at(-1) as Matrix;
    if (name === 'clipPath') clip = value(tag, 'id');
    if (name === '/clipPath') clip = '';
    if (name === '/g') {
      if (reused.at(-1) === groups.length) {
        reused.pop();
        apart--;
      }
      groups.pop();
    }
    if (name === 'g' && !closed) {
      const inner = moved(matrix, tag);
      const edge = clips.get(/ clip-path="url\(#([^)]*)\)"/.exec(tag)?.[1] ?? '');
      if (!apart && edge && where(edge, inner) === 'out') {
        hidden = 1;
        continue;
      }
      groups.push(inner);
      if (again.has(value(tag, 'id'))) {
        apart++;
        reused.push(groups.length);
      }
    }
    if (name === 'path' && !apart) {
      const d = value(tag, 'd');
      if (clip) clips.set(clip, isPlain(d) ? d : '');
      else if (isPlain(d)) {
        const place = moved(matrix, tag);
        const seen = where(d, place);
        if (seen === 'out') continue;
        if (seen === 'across' && mayCut(d, value(tag, 'fill'))) {
          kept.push(whole.replace(d, cut(d, place)));
          continue;
        }
      }
    }
    kept.push(whole);
  }
  return kept.join('');
};
