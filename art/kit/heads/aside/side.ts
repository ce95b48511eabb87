/**
 * A head seen from the side. It is drawn looking to the picture's left, in the same units as the flat face;
 * looking right, the same places are mirrored before they are painted, so the light can stay where it is.
 */
import type { Knot, Path } from '../geometry';
import { type Pose, type View, viewFrom } from '../space';

/** Where depth 0 of the skull lies in the drawing. */
export const depth = 14;

export interface Side extends View {
  /** 1 looks left, -1 looks right. */
  way: 1 | -1;
  /** From the drawing to the picture. */
  at: (x: number, y: number, smooth?: number) => Knot;
  path: (path: Path) => Path;
  /** For hair that hangs: below the jaw it doesn't nod. */
  hang: (path: Path) => Path;
}

export const sideView = ({ yaw, pitch }: Pose): Side => {
  const way = yaw < 0 ? -1 : 1;
  const view = viewFrom({ yaw: way * 90, pitch });
  const at = (x: number, y: number, smooth?: number): Knot => {
    const [px, py] = view.see([0, y, depth - x]);
    return [px, py, smooth];
  };
  return {
    ...view,
    way,
    at,
    path: path => path.map(([x, y, smooth]) => at(x, y, smooth)),
    hang: path =>
      path.map(([x, y, smooth]) => {
        const low = Math.max(0, y - 90);
        const [px, py] = at(x, y - low);
        return [px, py + low, smooth];
      }),
  };
};
