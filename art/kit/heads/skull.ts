/**
 * The face as a surface. It is described from in front, row by row from the hair to the chin;
 * every feature is drawn flat on it, and the surface gives the depth that makes it turn.
 */
import type { Knot, Path } from './geometry';
import { type Point, type Pose, type View, viewFrom } from './space';

/**
 * `half` is half the width, `edge` the depth where the side of the head begins, `front` the depth in the middle,
 * and `rim` how far the bone stands out (or the socket lies in) when the row is the far contour.
 */
export type Row = readonly [y: number, half: number, edge: number, front: number, rim: number];
export type Skull = readonly Row[];

export const man: Skull = [
  [-200, 84, -30, 66, 0],
  [-150, 114, -18, 90, 0],
  [-90, 123, -8, 100, 3],
  [-44, 123, -2, 103, 5],
  [-6, 120, 2, 97, -3],
  [26, 121, 4, 100, 4],
  [70, 115, 4, 106, 2],
  [108, 99, 8, 112, 0],
  [138, 73, 34, 110, 0],
  [160, 47, 66, 110, 1],
  [172, 27, 84, 106, 0],
  [177, 8, 92, 100, 0],
];

export const woman: Skull = [
  [-200, 84, -30, 64, 0],
  [-150, 112, -18, 92, 0],
  [-90, 119, -8, 101, 2],
  [-44, 118, -2, 101, 3],
  [-6, 116, 2, 95, -2],
  [26, 117, 4, 98, 4],
  [64, 111, 6, 102, 7],
  [98, 91, 12, 106, 5],
  [124, 66, 37, 104, 2],
  [143, 43, 66, 104, 1],
  [155, 24, 84, 100, 0],
  [159, 8, 92, 95, 0],
];

/** The same bones with a wider or narrower jaw, and a chin further down. */
export const reshape = (skull: Skull, jaw: number, long = 0): Skull =>
  skull.map(([y, half, edge, front, rim]): Row => {
    const low = Math.min(1, Math.max(0, (y - 30) / 100));
    return [y + low * long, half * (1 + (jaw - 1) * low), edge, front, rim];
  });

/** A face in a pose. */
export interface Head extends View {
  /** From a place on the flat face to the picture; `lift` stands out from the surface. */
  on: (x: number, y: number, lift?: number) => Knot;
  /** From part of the half width, -1 to 1, and height. */
  across: (part: number, y: number) => Knot;
  half: (y: number) => number;
  /** The point in space. */
  point: (x: number, y: number, lift?: number) => Point;
  /** From the left of the forehead down to the chin and up again on the right. */
  outline: Path;
  chin: number;
}

const rowAt = (skull: Skull, y: number): Row => {
  const last = skull.length - 1;
  const below = skull.findIndex(row => row[0] >= y);
  const next = below === -1 ? last : Math.max(1, below);
  const row = (index: number): Row => skull[Math.min(last, Math.max(0, index))] as Row;
  const [a, b, c, d] = [row(next - 2), row(next - 1), row(next), row(next + 1)];
  const t = Math.min(1, Math.max(0, (y - b[0]) / (c[0] - b[0])));
  const smooth = (column: 1 | 2 | 3 | 4): number => {
    const span = c[0] - b[0];
    const m = ((c[column] - a[column]) / (c[0] - a[0] || 1)) * span;
    const n = ((d[column] - b[column]) / (d[0] - b[0] || 1)) * span;
    return (
      (2 * t ** 3 - 3 * t ** 2 + 1) * b[column] +
      (t ** 3 - 2 * t ** 2 + t) * m +
      (-2 * t ** 3 + 3 * t ** 2) * c[column] +
      (t ** 3 - t ** 2) * n
    );
  };
  return [y, smooth(1), smooth(2), smooth(3), smooth(4)];
};

/** Seen from below the jaw would look as broad as the cheeks. */
const slimmer = (skull: Skull, pitch: number): Skull =>
  skull.map(
    ([y, half, ...rest]): Row => [
      y,
      half * (1 - (Math.max(0, pitch) / 25) * 0.16 * Math.min(1, Math.max(0, (y - 30) / 90))),
      ...rest,
    ],
  );

export const headIn = (bones: Skull, pose: Pose, gape = 0): Head => {
  const skull = slimmer(bones, pose.pitch);
  const view = viewFrom(pose);
  const { sin, cos } = view;
  /** Beyond this part of the half width the far cheek turns out of sight. */
  const horizon = ([, half, edge, front]: Row): number =>
    (half * cos) / Math.hypot(half * cos, (front - edge) * sin);
  const far = sin >= 0 ? -1 : 1;
  const place = (part: number, y: number, lift: number): Point => {
    const row = rowAt(skull, y);
    const end = horizon(row);
    const beyond = part * far - end;
    const seen = Math.min(1, Math.max(-1, beyond > 0 ? far * (end + beyond * 0.15) : part));
    const [, half, edge, front] = row;
    return [half * seen, y, edge + (front - edge) * Math.sqrt(1 - seen * seen) + lift];
  };
  const point = (x: number, y: number, lift = 0): Point => place(x / rowAt(skull, y)[1], y, lift);
  // the jaw drops with an open mouth
  const drop = (y: number): number => Math.max(0, (y - 60) / 110) * gape * 11;
  const border = (side: -1 | 1, row: Row): Knot => {
    const [x, y] = view.see(place(side * (side === far ? horizon(row) : 1), row[0], 0));
    // far to the side, the cheek makes room for the nose
    const tuck =
      (Math.max(0, Math.abs(pose.yaw) - 36) / 19) * 13 * Math.max(0, 1 - Math.abs(row[0] - 58) / 66);
    const rim = side === far ? row[4] * Math.min(1, Math.abs(sin) * 1.7) - tuck : 0;
    return [x + side * rim, y + drop(row[0])];
  };
  const last = skull.at(-1) as Row;
  const [cx, cy] = view.see([0, last[0], last[3] - 4]);
  const rows = skull.slice(0, -1);
  return {
    ...view,
    point,
    on: (x, y, lift = 0) => view.see(point(x, y, lift)),
    across: (part, y) => view.see(place(part, y, 0)),
    half: y => rowAt(skull, y)[1],
    outline: [
      ...rows.map(row => border(-1, row)),
      [cx, cy + drop(last[0])],
      ...rows.map(row => border(1, row)).reverse(),
    ],
    chin: last[0],
  };
};
