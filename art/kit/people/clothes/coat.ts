/** What hangs of a coat below the waist. It falls by itself, whatever the body does, and the wind takes it along. */

import { uid } from '#art/picture';
import type { Pose } from '../body/pose';
import type { Torso } from '../body/skeleton';
import { type Fabric, type Fold, surface } from '../draw/fabric';
import { inner } from '../draw/fabrics';
import type { Knot, Path } from '../draw/geometry';
import { linear } from '../draw/paint';
import { add, between, type Point, toward } from '../draw/points';
import { braid } from './tailoring';

export interface Skirt {
  fabric: Fabric;
  /** Where it begins on the body, and how long it is, in heads. */
  from: number;
  long: number;
  gold?: boolean;
}

interface Panel {
  /** From the front edge (or the split) to the hip. */
  above: Path;
  below: readonly [near: Point, far: Point];
  /** Between them on the outer side: the hip it lies on. */
  hip?: Point;
  /** It lies on the floor beside somebody's legs, which would shine through a thin beginning. */
  lies?: boolean;
}

const corner = ([x, y]: Point): Knot => [x, y, 0];

/** One half: pleats open towards the hem. */
const drawPanel = (
  { above, below: [near, far], hip, lies }: Panel,
  body: Torso,
  head: number,
  { fabric, gold }: Skirt,
): string => {
  const [start, end] = [above[0] as Point, above.at(-1) as Point];
  const parts = [0, 0.22, 0.36, 0.56, 0.68, 0.9, 1];
  const fall = toward(between(start, end, 0.5), between(near, far, 0.5));
  const hem = parts.map(
    (part, index): Point =>
      add(between(near, far, part), fall, (index % 2 ? 0.035 : -0.035) * head * (index % 6 ? 1 : 0)),
  );
  const top = (part: number, down: number): Point =>
    between(between(start, end, part), hem[Math.round(part * 6)] as Point, down);
  const wave: Path = hem.map((point, index) => (index % 6 ? point : corner(point)));
  const outline: Path = [
    corner(start),
    ...above.slice(1, -1),
    corner(end),
    ...(hip ? [hip] : []),
    ...[...wave].reverse(),
  ];
  const pleat = (index: number, up: number): Path => [
    corner(hem[index] as Point),
    corner(hem[index + 1] as Point),
    corner(top((index + 0.4) / 6, up)),
  ];
  const line = (index: number, up: number): Path => [
    hem[index] as Point,
    between(hem[index] as Point, top(index / 6, up), 0.5),
    top(index / 6, up),
  ];
  const folds: Fold[] = [
    [line(2, 0.3), head * 0.05],
    [line(4, 0.12), head * 0.06],
  ];
  // the half that turns away from the light
  const right = far[0] > near[0] ? [4, 5, 6] : [0, 1, 2];
  const shadow: Path = [
    ...right.map(index => add(hem[index] as Point, fall, head * 0.3)),
    top((right[2] as number) / 6, 0),
    top((right[0] as number) / 6, 0.04),
  ];
  const cloth = [
    surface(outline, fabric, {
      tone: body.tone,
      depth: head * 0.04,
      dark: [pleat(1, 0.3), pleat(3, 0.12), shadow],
      folds,
      ridges: [[line(1, 0.42), head * 0.05]],
      edge: [corner(start), ...wave, ...(hip ? [hip] : []), corner(end)],
    }),
    gold ? braid(wave, head * 0.04) : '',
  ].join('');
  // a belt hides where it begins; without one it grows out of the coat
  return gold || lies ? cloth : faded(cloth, between(start, end, 0.5), fall, head * 0.22);
};

/** Nothing at its upper edge, all of it a little below. */
export const faded = (cloth: string, from: Point, way: Point, deep: number): string => {
  const to = add(from, way, deep);
  const fill = linear(
    [from[0], from[1]],
    [to[0], to[1]],
    [
      // by name: whatever the light does to colours, a mask keeps its own
      [0, 'white', 0],
      [1, 'white'],
    ],
  );
  const id = uid('p');
  const all = `x="${from[0] - deep * 24}" y="${from[1] - deep * 24}" width="${deep * 48}" height="${deep * 48}"`;
  return `${fill.defs}<mask id="${id}" maskUnits="userSpaceOnUse" ${all}><rect ${all} fill="${fill.fill}"/></mask><g mask="url(#${id})">${cloth}</g>`;
};

/** Where cloth ends that hangs from a point of the waist. */
export const ends =
  (body: Torso, head: number, { long }: Pick<Skirt, 'long'>, { seated, lying, wind = 0, floor }: Pose) =>
  (from: Point, out: number, part = 1): Point => {
    const [dx, dy] = lying ? toward(body.at(0, 0.8), body.at(0, 1)) : [0, 1];
    const far = long * part * (seated ? 0.2 : 1);
    const blown = lying || seated ? 0 : wind;
    const end = add(from, [dx * far + out + blown, dy * far - Math.abs(blown) * 0.2], head);
    const rest = floor === undefined ? 0 : end[1] - (floor - head * (0.02 + 0.1 * part));
    // what is longer than the way to the floor spreads on it
    return rest > 0 ? [end[0] + Math.max(-1, Math.min(1, out * 3)) * rest * 0.8, end[1] - rest] : end;
  };

export const coatSkirt =
  (skirt: Skirt) =>
  (body: Torso, head: number, pose: Pose): string => {
    const { view = 'front', seated, floor } = pose;
    const { from, gold } = skirt;
    // somebody who sits has a coat without a belt under the thighs
    if (seated && !gold) return '';
    const end = ends(body, head, skirt, pose);
    const half = (side: -1 | 1, places: string, spread: readonly [near: number, far: number]): string => {
      const above = body.on(places, side);
      const [near, far] = [above[0] as Point, above.at(-1) as Point];
      const out = side * (far[0] > near[0] === side > 0 ? 1 : -1);
      const panel: Panel = {
        above,
        below: [end(near, out * spread[0]), end(far, out * spread[1], 0.98)],
        hip: body.at(side * 1.13, from + 0.2),
      };
      return drawPanel(panel, body, head, skirt);
    };
    if (view === 'side') {
      const above = body.on(`-0.9,${from} 0,${from + 0.03} 0.84,${from}`, -body.facing as -1 | 1);
      const [near, far] = [above[0] as Point, above.at(-1) as Point];
      const lies = floor !== undefined && floor - body.at(0, 1)[1] < head;
      const panel = {
        above,
        below: [end(near, body.facing * 0.12), end(far, -body.facing * (lies ? 0.1 : 0.36))],
        hip: body.at(-body.facing * 1.08, from + 0.22),
        lies,
      } as const;
      return drawPanel(panel, body, head, skirt);
    }
    if (view === 'back')
      return (
        half(-1, `-0.08,${from} 0.5,${from + 0.03} 1.02,${from}`, [0, 0.3]) +
        half(1, `0,${from} 0.5,${from + 0.03} 1.02,${from}`, [0.04, 0.3])
      );
    // without a belt it goes on where the coat's own edges are
    const front = gold
      ? `~0.1,${from} 0.56,${from + 0.03} 1.03,${from}`
      : `~0.26,${from} 0.62,${from + 0.03} 1.08,${from}`;
    return half(-1, front, [0.06, 0.34]) + half(1, front, [0.06, 0.34]);
  };

/** Its inside, behind the legs. */
export const coatTrain =
  (skirt: Skirt) =>
  (body: Torso, head: number, pose: Pose): string => {
    const { view = 'front', seated, lying } = pose;
    if (view !== 'front' || seated || lying) return '';
    const [left, right] = body.on(`-0.94,${skirt.from} 0.94,${skirt.from}`) as [Point, Point];
    const end = ends(body, head, skirt, pose);
    const [low, far] = [end(left, -0.2, 0.92), end(right, 0.2, 0.92)];
    const outline: Path = [corner(left), corner(right), corner(far), between(low, far, 0.5), corner(low)];
    return surface(outline, inner(inner(skirt.fabric)), {
      depth: head * 0.02,
      folds: [
        [[between(low, far, 0.4), between(left, far, 0.5)], head * 0.06],
        [[between(low, far, 0.6), between(right, low, 0.45)], head * 0.06],
      ],
    });
  };
