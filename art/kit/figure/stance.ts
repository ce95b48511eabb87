/** Weight on one leg: the hips move over it and rise, the shoulders sink towards it, the spine makes an S. */
import type { Point } from './draw';

/** Height, shift towards the leg that carries, and slope of what was level there. */
const spine: [y: number, shift: number, slope: number][] = [
  [210, 0, 0],
  [300, -8, 0.06],
  [450, -12, 0.045],
  [640, 8, -0.04],
  [860, 30, -0.115],
  [1250, 24, -0.04],
  [1500, 14, 0],
  [2000, 0, 0],
];

export type Stance = (x: number, y: number) => Point;

export const stance =
  (weight: number): Stance =>
  (x, y) => {
    const next = Math.max(
      1,
      spine.findIndex(([height]) => height > y),
    );
    const [[y0, shift0, slope0], [y1, shift1, slope1]] = [
      spine[next - 1] ?? [0, 0, 0],
      spine[next] ?? [0, 0, 0],
    ];
    const way = Math.min(1, Math.max(0, (y - y0) / (y1 - y0)));
    const share = way * way * (3 - 2 * way);
    const slope = slope0 + (slope1 - slope0) * share;
    return [x + weight * (shift0 + (shift1 - shift0) * share), y + weight * slope * x];
  };
