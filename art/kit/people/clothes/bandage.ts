/** A hand that nobody may use: wrapped until it looks like a bun. */
import { surface } from '../draw/fabric';
import { dyed } from '../draw/fabrics';
import { type Knot, type Path, path, stroke } from '../draw/geometry';
import { add, quarter, toward } from '../draw/points';
import { type Garment, worn } from './dress';
import type { Finish } from './outfit';

const gauze = dyed('#f6e9d2');
/** From the wrist, in hundredths of a head: along the forearm and across it. */
const bun = '-30,-17! -12,-19 8,-26 30,-30 52,-20 60,0 53,20 30,30 8,26 -12,19 -30,17!';
const turns = ['-18,-18 -8,0 -16,18', '-2,-22 12,2 -4,22', '16,-28 32,2 12,27', '34,-28 48,2 32,28'];

export const wrap: Finish = ([, elbow, wrist], head) => {
  const way = toward(elbow, wrist);
  const on = (knots: string): Path =>
    path(knots).map(([x, y, smooth]): Knot => {
      const [px, py] = add(add(wrist, way, (x * head) / 100), quarter(way), (y * head) / 100);
      return [px, py, smooth];
    });
  return surface(on(bun), gauze, {
    depth: head * 0.07,
    more: turns.map(turn => stroke(on(turn), head * 0.018, gauze.deep, 0.5, 0.4)).join(''),
  });
};

/** Clothes in which the hand on the picture's left is bandaged; the stance `nursing` shows it. */
export const bandaged =
  (coat: Garment): Garment =>
  skin => {
    const { cuff, ...rest } = worn(coat, skin);
    return {
      ...rest,
      cuff: (joints, head, side) =>
        (cuff?.(joints, head, side) ?? '') + (side < 0 ? wrap(joints, head, side) : ''),
    };
  };
