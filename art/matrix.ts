/** Where things lie after they are moved, turned and scaled. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];
/** Left, top, right and bottom. */
export type Box = readonly [number, number, number, number];

/**
 * Changes nothing. `boxIn` knows it by identity, so a copy with the same numbers would miss the
 * short way there.
 */
export const same: Matrix = [1, 0, 0, 1, 0, 0];
/**
 * The second matrix works on a point first, then the first one. Moving by 10 times scaling by 2
 * takes x = 3 to 16; the other way round it would be 26.
 */
export const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
/** How much larger things get. */
export const scaleOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));

const moves: Record<string, (values: number[]) => Matrix> = {
  translate: ([x = 0, y = 0]) => [1, 0, 0, 1, x, y],
  matrix: ([a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]) => [a, b, c, d, e, f],
  skewX: ([degrees = 0]) => [1, 0, Math.tan((degrees * Math.PI) / 180), 1, 0, 0],
  skewY: ([degrees = 0]) => [1, Math.tan((degrees * Math.PI) / 180), 0, 1, 0, 0],
  scale: ([x = 1, y = x]) => [x, 0, 0, y, 0, 0],
  // Turns round x, y, which stays where it is: `rotate(90 10 0)` gives e = 10 and f = -10, and the
  // point 10, 0 comes out as 10, 0.
  rotate: ([degrees = 0, x = 0, y = 0]) => {
    const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
    return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos];
  },
};

/** What a `transform` attribute does to things that a matrix moves already. */
export const moved = (matrix: Matrix, list: string | undefined): Matrix => {
  // Gives back the very same object, which callers that compare matrices by identity rely on.
  if (!list) return matrix;
  // Goes from left to right, so the last entry of the list reaches the thing first. A name that
  // `moves` does not have changes nothing.
  return [...list.matchAll(/(\w+)\(([^)]*)\)/g)].reduce(
    (all, [, name = '', values = '']) =>
      times(all, moves[name]?.((values.match(/-?[\d.]+(e-?\d+)?/g) ?? []).map(Number)) ?? same),
    matrix,
  );
};

/**
 * Inside out on purpose: `either` with it gives the other box, and `common` with it stays empty.
 */
export const nowhere: Box = [Infinity, Infinity, -Infinity, -Infinity];
export const common = (a: Box, b: Box): Box => [
  Math.max(a[0], b[0]),
  Math.max(a[1], b[1]),
  Math.min(a[2], b[2]),
  Math.min(a[3], b[3]),
];
export const either = (a: Box, b: Box): Box => [
  Math.min(a[0], b[0]),
  Math.min(a[1], b[1]),
  Math.max(a[2], b[2]),
  Math.max(a[3], b[3]),
];
export const wider = ([left, top, right, bottom]: Box, by: number): Box => [
  left - by,
  top - by,
  right + by,
  bottom + by,
];
/** The upright box around a moved one. */
export const boxIn = (matrix: Matrix, [left, top, right, bottom]: Box): Box => {
  // Without this, 0 times Infinity would make NaN, and `isEmpty` would not see that such a box is
  // empty.
  if (left > right || top > bottom) return nowhere;
  if (matrix === same) return [left, top, right, bottom];
  const [a, b, c, d, e, f] = matrix;
  const [wide, high] = [right - left, bottom - top];
  const x = a * left + c * top + e;
  const y = b * left + d * top + f;
  // A negative share moves the left or upper edge, a positive one the right or lower edge. A box
  // from 0 to 10 under `scale(-1 1)` reaches from -10 to 0.
  return [
    x + Math.min(0, a * wide) + Math.min(0, c * high),
    y + Math.min(0, b * wide) + Math.min(0, d * high),
    x + Math.max(0, a * wide) + Math.max(0, c * high),
    y + Math.max(0, b * wide) + Math.max(0, d * high),
  ];
};
/**
 * A box without width or height is empty too, so boxes that merely touch have nothing in common.
 */
export const isEmpty = ([left, top, right, bottom]: Box): boolean => left >= right || top >= bottom;
