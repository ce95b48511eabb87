/** An arm in its sleeve: a tapering shape around two bones, folded where they bend. */
import { away, type Point, unit } from '#art/kit/figure/draw';
import type { Knot, Path } from '../geometry';
import { cloth, type Fabric, type Fold, type Folds } from './cloth';

export type Joints = readonly [shoulder: Point, elbow: Point, wrist: Point];
/** Thickness of the upper arm, the elbow, the forearm and the cuff. */
export type Girth = readonly [upper: number, elbow: number, lower: number, cuff: number];

const between = ([x0, y0]: Point, [x1, y1]: Point, part: number): Point => [
  x0 + (x1 - x0) * part,
  y0 + (y1 - y0) * part,
];
const length = ([x0, y0]: Point, [x1, y1]: Point): number => Math.hypot(x1 - x0, y1 - y0);

/** The side of a bone that is turned away from the light, which falls from the upper left. */
const darkSide = (from: Point, to: Point, [wide, narrow]: readonly [number, number]): Path => {
  const way = unit(from, to);
  const normal: Point = [-way[1], way[0]];
  const facing = normal[0] * -0.8 + normal[1] * -0.6;
  const side = facing > 0 ? -1 : 1;
  const depth = 0.35 + Math.abs(facing) * 0.65;
  const at = (along: number, across: number): Knot =>
    away(
      from,
      [way, length(from, to) * along],
      [normal, (side * across * (wide + (narrow - wide) * along)) / 2],
    );
  /** More on muscles, less at joints. */
  const reach = [0.1, 0.4, 0.64, 0.52, 0.3, 0.56, 0.3];
  return [
    at(-0.1, 1.5),
    ...reach.map((part, index) => at(-0.06 + (index / 6) * 1.12, 1 - part * depth)),
    at(1.1, 1.5),
  ];
};

/** Where a sleeve is sewn in: over the shoulder, and back under the arm. */
export interface Seam {
  cap: Path;
  pit: Path;
}

export interface SleeveLook extends Folds {
  /** Skin has no folds. */
  smooth?: boolean;
}

export const sleeve = (
  [shoulder, elbow, wrist]: Joints,
  { cap, pit }: Seam,
  girth: Girth,
  fabric: Fabric,
  { folds = [], smooth, ...more }: SleeveLook = {},
): string => {
  const [down, on] = [unit(shoulder, elbow), unit(elbow, wrist)];
  /** To the outside of the arm: away from the body. */
  const out = (cap.at(-1) as Knot)[0] > (cap[0] as Knot)[0] ? 1 : -1;
  const normal = ([x, y]: Point): Point => [y * out, -x * out];
  const [n, m] = [normal(down), normal(on)];
  const half = unit([0, 0], [n[0] + m[0], n[1] + m[1]]);
  /** 1 straight, 0 folded back on itself; and the side that the forearm bends to. */
  const straight = Math.max(0.42, Math.sqrt(Math.max(0, (1 + down[0] * on[0] + down[1] * on[1]) / 2)));
  const inwards = on[0] * n[0] + on[1] * n[1] <= 0;
  const [u = 0, j = 0, l = 0, e = 0] = girth.map(wide => wide / 2);
  const bend = inwards ? 1 : -1;
  const tip = away(elbow, [half, bend * j * (1.02 + (1 - straight) * 0.4)]);
  const crook = away(elbow, [half, (bend * -j * 0.94) / straight]);
  const corner = ([x, y]: Point): Knot => [x, y, 0];
  const pressed = straight < 0.93 ? corner(crook) : crook;
  const outline: Path = [
    ...cap,
    away(between(shoulder, elbow, 0.5), [n, u]),
    away(between(shoulder, elbow, 0.82), [n, j * 1.02]),
    inwards ? tip : pressed,
    away(between(elbow, wrist, 0.18), [m, j * 1.02]),
    away(between(elbow, wrist, 0.46), [m, l]),
    corner(away(wrist, [m, e])),
    corner(away(wrist, [m, -e])),
    away(between(elbow, wrist, 0.42), [m, -l * 0.96]),
    inwards ? pressed : tip,
    away(between(shoulder, elbow, 0.6), [n, -u * 0.94]),
    ...pit,
  ];
  const bent = 1 - straight;
  const above = length(shoulder, elbow);
  const below = length(elbow, wrist);
  const crease = (from: Point, way: Point, long: number, side: Point, part: number): Path => [
    from,
    away(from, [way, long / 2], [side, (bend * j * part) / 2]),
    away(from, [way, long], [side, bend * j * part]),
  ];
  const strength = 8 + bent * 22;
  const bends: Fold[] = [
    [crease(crook, half, bend * j * 0.7, down, -0.5), strength * 0.9],
    [crease(crook, down, -above * 0.2, n, 1.1), strength],
    [crease(away(crook, [on, below * 0.05]), on, below * 0.2, m, 1.1), strength * 0.9],
    [crease(away(crook, [down, -above * 0.12]), down, -above * 0.24, n, 0.7), strength * 0.6],
  ];
  return cloth(outline, fabric, {
    ...more,
    hard: [
      darkSide(shoulder, elbow, [girth[0], girth[1]]),
      darkSide(elbow, wrist, [girth[1], girth[3]]),
      ...(more.hard ?? []),
    ],
    folds: smooth ? folds : [...bends, ...folds],
  });
};
