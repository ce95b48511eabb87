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
  matrix: ([a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]) => [a, b, c, d, e, f],
  skewX: ([degrees = 0]) => [1, 0, Math.tan((degrees * Math.PI) / 180), 1, 0, 0],
  skewY: ([degrees = 0]) => [1, Math.tan((degrees * Math.PI) / 180), 0, 1, 0, 0],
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

/** A bare line has no area, but would get one along the picture's edge. */
const isArea = (d: string): boolean => !/[\d\s]M|[\d\s]$/.test(d);

/** Left, top, right and bottom. */
type Box = readonly [number, number, number, number];

/** Any path data: control points count as places, and an arc reaches as far as its radius. */
const anyExtent = (d: string): Box => {
  const [xs, ys]: [number[], number[]] = [[], []];
  let [x, y] = [0, 0];
  const go = (toX: number, toY: number, around = 0): void => {
    xs.push(toX - around, toX + around);
    ys.push(toY - around, toY + around);
  };
  for (const [, letter = '', rest = ''] of d.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    const values = (rest.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const kind = letter.toUpperCase();
    const isNear = letter !== kind;
    const size = { H: 1, V: 1, A: 7, C: 6, S: 4, Q: 4 }[kind] ?? 2;
    for (let i = 0; i + size <= values.length; i += size) {
      const [fromX, fromY] = isNear ? [x, y] : [0, 0];
      const part = values.slice(i, i + size);
      if (kind === 'H') x = fromX + (part[0] as number);
      else if (kind === 'V') y = fromY + (part[0] as number);
      else {
        const places = kind === 'A' ? part.slice(5) : part;
        for (let k = 0; k + 1 < places.length; k += 2)
          go(fromX + (places[k] as number), fromY + (places[k + 1] as number), kind === 'A' ? part[0] : 0);
        x = fromX + (places.at(-2) as number);
        y = fromY + (places.at(-1) as number);
      }
      go(x, y);
    }
  }
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
};

const lengths: Record<string, number> = { M: 2, L: 2, C: 6, Z: 0 };
/** Where numbers are read to: a picture has 500,000 of them. */
const places = new Float64Array(2 ** 18);

/** How many places an outline has that knows only what `curve` writes, and straight lines; nothing for others. */
const read = (d: string): number | undefined => {
  let [count, due] = [0, 0];
  let [value, unit, sign, reading] = [0, 0, 1, false];
  for (let index = 0; index <= d.length; index++) {
    const code = index < d.length ? d.charCodeAt(index) : 32;
    if (code >= 48 && code <= 57) {
      reading = true;
      value = value * 10 + code - 48;
      unit *= 10;
      continue;
    }
    if (code === 46 && !unit) {
      unit = 1;
      continue;
    }
    if (reading) places[count++] = (value / (unit || 1)) * sign;
    value = 0;
    unit = code === 46 ? 1 : 0;
    sign = code === 45 ? -1 : 1;
    reading = false;
    if (code < 65) continue;
    const length = lengths[d[index] as string];
    if (length === undefined || count !== due) return undefined;
    due += length;
  }
  return count === due ? count : undefined;
};

interface Outline {
  box: Box;
  /** Can it be cut at the picture's edge? */
  isSimple: boolean;
}
const outlineOf = (d: string): Outline => {
  const count = read(d);
  if (!count) return { box: anyExtent(d), isSimple: false };
  let [left, top] = places as unknown as [number, number];
  let [right, bottom] = [left, top];
  for (let index = 2; index < count; index += 2) {
    const [x, y] = [places[index] as number, places[index + 1] as number];
    if (x < left) left = x;
    else if (x > right) right = x;
    if (y < top) top = y;
    else if (y > bottom) bottom = y;
  }
  return { box: [left, top, right, bottom], isSimple: true };
};

const cutter = (width: number, height: number) => {
  const clamp = ([x, y]: Spot): Spot => [
    Math.min(width + margin, Math.max(-margin, x)),
    Math.min(height + margin, Math.max(-margin, y)),
  ];
  const isIn = ([x, y]: Spot): boolean =>
    x >= -margin && y >= -margin && x <= width + margin && y <= height + margin;
  /** Does it lie inside, outside, or across the edge? */
  const where = ([left, top, right, bottom]: Box, matrix: Matrix): 'in' | 'out' | 'across' => {
    const corners = [
      put(matrix, [left, top]),
      put(matrix, [right, top]),
      put(matrix, [right, bottom]),
      put(matrix, [left, bottom]),
    ];
    if (corners.every(isIn)) return 'in';
    return isBeside(corners) ? 'out' : 'across';
  };
  const isBeside = (places: readonly Spot[]): boolean =>
    places.every(([x]) => x < -margin) ||
    places.every(([x]) => x > width + margin) ||
    places.every(([, y]) => y < -margin) ||
    places.every(([, y]) => y > height + margin);
  /** Curves that leave the picture become short straight pieces that run along its edge. */
  const cut = (d: string, matrix: Matrix): string => {
    read(d);
    const write = (spot: Spot): string =>
      back(matrix, clamp(spot))
        .map(value => Math.round(value * 10) / 10)
        .join(' ');
    let [here, start, next]: [Spot, Spot, number] = [[0, 0], [0, 0], 0];
    const step = (): Spot => {
      next += 2;
      return put(matrix, [places[next - 2] as number, places[next - 1] as number]);
    };
    return Array.from(d.replace(/[^MLCZ]/g, ''), letter => {
      const [from, first] = [here, next];
      const [a, b] = letter === 'C' ? [step(), step()] : [from, from];
      const to = letter === 'Z' ? start : step();
      here = to;
      if (letter === 'M') {
        start = to;
        return `M${write(to)}`;
      }
      const all = [from, a, b, to];
      if (all.every(isIn)) return letter + places.subarray(first, next).join(' ');
      const end = letter === 'Z' ? 'Z' : '';
      if (isBeside(all)) return `L${write(to)}${end}`;
      const count = Math.min(90, Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / 20) + 6);
      const pieces = Array.from({ length: count }, (_, index) => {
        const t = (index + 1) / count;
        const s = 1 - t;
        const at = (axis: 0 | 1): number =>
          letter === 'C'
            ? s * s * s * from[axis] +
              3 * s * s * t * a[axis] +
              3 * s * t * t * b[axis] +
              t * t * t * to[axis]
            : from[axis] * s + to[axis] * t;
        return `L${write([at(0), at(1)])}`;
      });
      return pieces.join('') + end;
    }).join('');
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
const value = (tag: string, name: string): string => {
  const start = tag.indexOf(` ${name}="`) + name.length + 3;
  return start < name.length + 3 ? '' : tag.slice(start, tag.indexOf('"', start));
};

/** Where a shape without path data lies, or words. */
const boxOf = (name: string, tag: string, words: string): Box => {
  const number = (key: string): number => Number(value(tag, key));
  if (name === 'rect') {
    const [x, y] = [number('x'), number('y')];
    return [x, y, x + number('width'), y + number('height')];
  }
  const [rx, ry] = name === 'ellipse' ? [number('rx'), number('ry')] : [number('r'), number('r')];
  const [cx, cy] = [number('cx'), number('cy')];
  if (name !== 'text') return [cx - rx, cy - ry, cx + rx, cy + ry];
  const [x, y, size] = [number('x'), number('y'), number('font-size') || 100];
  return [x - words.length * size, y - size, x + words.length * size, y + size];
};

/** Both together; the second one may be moved. */
const joined = (one: Box | undefined, [left, top, right, bottom]: Box, matrix: Matrix): Box => {
  const corners = [
    put(matrix, [left, top]),
    put(matrix, [right, top]),
    put(matrix, [right, bottom]),
    put(matrix, [left, bottom]),
  ];
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [a, b, c, d] = one ?? [xs[0], ys[0], xs[0], ys[0]];
  return [Math.min(a, ...xs), Math.min(b, ...ys), Math.max(c, ...xs), Math.max(d, ...ys)];
};

/** What is drawn a second time somewhere else, as in water: all of it may be seen there, so it stays whole. */
export const reflected = (drawing: Drawing): Set<string> =>
  new Set(
    [...drawing.matchAll(/<use href="#([^"]*)"(?! transform="translate\([^)]*\)"\/)/g)].map(
      ([, id = '']) => id,
    ),
  );

/** The drawing without what nobody sees. Patterns, as panels and places are, and the parts of a doll are pictures of their own. */
export const visible = (width: number, height: number, drawing: Drawing): Drawing => {
  const clips = new Map<string, Box>();
  const windows = [windowOf(width, height)];
  const kept: string[] = [];
  const again = reflected(drawing);
  /** Gradients that follow the size of their shape, which therefore stays whole. */
  const fitted = new Set(
    [...drawing.matchAll(/Gradient id="([^"]*)"(?![^>]*gradientUnits)/g)].map(([, id = '']) => `url(#${id})`),
  );
  const mayCut = (d: string, fill: string): boolean => !fitted.has(fill) && (fill === 'none' || isArea(d));
  /** A form's outline comes again for its line, its shadow and its light: it is read once. */
  const known = new Map<string, Outline>();
  const outline = (d: string): Outline => {
    const old = known.get(d);
    if (old) return old;
    const result = outlineOf(d);
    known.set(d, result);
    return result;
  };
  /** How many groups deep we are in something that lies outside, or that is used elsewhere. */
  let hidden = 0;
  let apart = 0;
  const reused: number[] = [];
  let clip = '';
  /** In words that lie outside. */
  let isMute = false;
  for (const [whole, name = '', tag = ''] of drawing.matchAll(/<(\/?\w+)([^>]*)>[^<]*/g)) {
    const closed = tag.endsWith('/');
    if (isMute) {
      isMute = name !== '/text';
      continue;
    }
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
    if (!/^(path|ellipse|circle|rect|text)$/.test(name)) {
      kept.push(whole);
      continue;
    }
    if (apart && !clip) {
      kept.push(whole);
      continue;
    }
    const d = value(tag, 'd');
    const { box, isSimple }: Outline =
      name === 'path' ? outline(d) : { box: boxOf(name, tag, whole), isSimple: false };
    if (clip) clips.set(clip, joined(clips.get(clip), box, moved(same, tag)));
    else {
      const place = moved(matrix, tag);
      const seen = where(box, place);
      if (seen === 'out') {
        isMute = name === 'text';
        continue;
      }
      if (seen === 'across' && isSimple && mayCut(d, value(tag, 'fill'))) {
        kept.push(whole.replace(d, cut(d, place)));
        continue;
      }
    }
    kept.push(whole);
  }
  return kept.join('');
};
