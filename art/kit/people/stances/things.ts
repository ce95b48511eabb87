/** What people lean on, sit on and carry, in the same space as their stances. */
import type { Drawing } from '#art/picture';
import type { Layers } from '../body/figure';
import { type Shot, sightOf } from '../body/shot';
import type { Place } from '../body/space';
import { type Fabric, surface } from '../draw/fabric';
import { fabrics, inner } from '../draw/fabrics';
import { type Knot, type Path, path, shape, stroke } from '../draw/geometry';
import { linear } from '../draw/paint';
import { add, distance, type Point, toward } from '../draw/points';

/** A block: from and to, ahead, up and to the left hand. */
export type Block = readonly [
  ahead: readonly [number, number],
  up: readonly [number, number],
  left: readonly [number, number],
  made: keyof typeof fabrics | 'water',
  /** Lies over the person, or between body and hands. */
  over?: 'over' | 'held',
];

const plain = (fabric: Fabric, dim: 0 | 1 | 2): Fabric =>
  [
    { ...fabric, colour: fabric.light, shade: fabric.light },
    { ...fabric, light: fabric.colour, shade: fabric.colour },
    { ...fabric, light: fabric.shade, colour: fabric.shade },
  ][dim] as Fabric;

export const drawBlock = ([ahead, up, left, made]: Block, shot: Shot): string => {
  if (made === 'water') return water(up[1], shot);
  const { see, flat } = sightOf(shot);
  const { unit } = shot;
  const spot = (a: 0 | 1, u: 0 | 1, l: 0 | 1): Point => {
    const [x, y] = flat([ahead[a], up[u], left[l]] as Place);
    return [x, y, 0];
  };
  const near = see([0, 0, 1])[2];
  const ahead1: 0 | 1 = see([1, 0, 0])[2] > 0 ? 1 : 0;
  const left1: 0 | 1 = near > 0 ? 1 : 0;
  const face = (corners: Path, dim: 0 | 1 | 2): string => {
    const [a, , c] = corners as readonly [Point, Point, Point];
    // a face that is seen from its edge
    if (Math.abs(a[0] - c[0]) < unit * 0.03 || Math.abs(a[1] - c[1]) < unit * 0.01) return '';
    return surface(corners, plain(fabrics[made], dim), { depth: 0, pen: 0.8 });
  };
  return [
    face([spot(0, 0, left1), spot(1, 0, left1), spot(1, 1, left1), spot(0, 1, left1)], 1),
    face([spot(ahead1, 0, 0), spot(ahead1, 0, 1), spot(ahead1, 1, 1), spot(ahead1, 1, 0)], 2),
    face([spot(0, 1, 0), spot(1, 1, 0), spot(1, 1, 1), spot(0, 1, 1)], 0),
  ].join('');
};

/** Water up to a height, over whoever swims in it. */
const water = (up: number, { at: [x, ground], unit }: Shot): string => {
  const at = (text: string): Path =>
    path(text).map(([px, py, smooth]): Knot => [x + px * unit, ground - (up + py) * unit, smooth]);
  const top =
    '-5.4,-0.1! -4.6,0.12 -3.8,-0.06 -3,0.1 -2.2,-0.08 -1.2,0.1 -0.4,-0.08 0.5,0.1 1.4,-0.06 2.4,0.12 3.4,-0.08 4.4,0.1 5.4,-0.06!';
  const deep = linear(
    [x, ground - up * unit],
    [x, ground - (up - 1.3) * unit],
    [
      [0, '#57a8d8', 0.7],
      [0.4, '#3f8fc4', 0.8],
      [1, '#3f8fc4', 0],
    ],
  );
  const foam = (text: string, wide: number): string =>
    stroke(at(text), unit * wide, '#ffffff', 0.5, 0.1, 'fill-opacity=".8"');
  return [
    deep.defs,
    shape(at(`${top} 5.4,-1.3! -5.4,-1.3!`), deep.fill),
    foam(top.replaceAll('!', ''), 0.06),
    foam('-3.6,-0.4 -2.8,-0.3 -2,-0.42', 0.07),
    foam('0.4,-0.5 1.4,-0.38 2.4,-0.52', 0.07),
    foam('-4.4,0.16 -4,0.5 -3.8,0.9', 0.1),
    foam('-3.9,0.2 -3.5,0.5 -3.1,0.6', 0.09),
    foam('3.5,0.2 3.8,0.7 4.3,0.9', 0.1),
    foam('3.9,0.2 4.4,0.4 4.8,0.4', 0.08),
  ].join('');
};

/** What lies behind somebody, between body and hands, and before all. */
export type Furniture = readonly [behind: Drawing, held: Drawing, over: Drawing];

export const drawBlocks = (things: readonly Block[], shot: Shot, mirror: boolean): Furniture => {
  const drawn = (over?: Block[4]): string =>
    things
      .filter(thing => thing[4] === over)
      .map(([ahead, up, [a, b], ...more]) =>
        drawBlock([ahead, up, mirror ? [-b, -a] : [a, b], ...more], shot),
      )
      .join('');
  return [drawn(), drawn('held'), drawn('over')];
};

type Carried = (layers: Layers, unit: number, mirror: boolean) => string;

/** The middle of the left hand; of the right one in a mirrored stance. */
const palm = ({ joints }: Layers, mirror: boolean): Point => {
  const [, elbow, wrist] = joints.arms[mirror ? 0 : 1];
  return add(wrist, toward(elbow, wrist), distance(elbow, wrist) * 0.24);
};

/** Places around the palm, `across,up` in heads. */
const around =
  ([x, y]: Point, unit: number, mirror: boolean) =>
  (text: string): Path =>
    path(text).map(([px, py, smooth]): Knot => [x + px * unit * (mirror ? -1 : 1), y - py * unit, smooth]);

const umbrella: Carried = (layers, unit, mirror) => {
  const [x, y] = palm(layers, mirror);
  const at = around([x + unit * 0.12 * (mirror ? -1 : 1), y - unit * 1.25], unit, mirror);
  const cloth = fabrics.canvas;
  const rib = (to: string): string =>
    stroke(at(`0.3,3.5 ${to}`), unit * 0.04, cloth.line, 0.5, 0.5, 'fill-opacity=".6"');
  const inside = at('-2.3,1.9! -1.2,2.3 0.2,2.2 1.6,2 2.6,1.5! 1.8,1.7 0.4,1.7 -1.2,1.8');
  const canopy = at(
    '0.3,3.5! 1.5,3.16 2.3,2.4 2.6,1.5! 2,1.94 1.5,1.76! 0.9,2.16 0.2,2! -0.5,2.3 -1.1,2! -1.7,2.26 -2.3,1.9! -1.9,2.74 -1,3.34',
  );
  return [
    surface(inside, inner(cloth), { depth: unit * 0.04 }),
    stroke(at('-0.2,-1.8 -0.12,-1.25 0.3,3.4'), unit * 0.09, '#2a1a26', 0.5, 0.9),
    surface(canopy, cloth, { depth: unit * 0.16 }),
    rib('1.1,2.8 1.5,1.76'),
    rib('0.3,2.8 0.2,2'),
    rib('-0.6,2.9 -1.1,2'),
  ].join('');
};

/** Hangs from the left shoulder. */
const bag: Carried = ({ body }, unit, mirror) => {
  const side = mirror ? -1 : 1;
  const [top, low] = [body.at(side * 0.56, 0.02), body.at(side * 1.16, 1.02)];
  const at = around(low, unit, mirror);
  const strap = [top, body.at(side * 0.72, 0.4), low];
  return [
    stroke(strap, unit * 0.14, fabrics.leather.line, 0.5, 0.9),
    stroke(strap, unit * 0.09, fabrics.leather.light, 0.5, 0.9),
    surface(
      at('-0.5,0.06 0.1,0.16 0.56,0 0.7,-0.6 0.6,-1.1 0,-1.24 -0.56,-1.1 -0.62,-0.5'),
      fabrics.leather,
      {
        depth: unit * 0.1,
        folds: [[at('-0.5,-0.36 0,-0.5 0.6,-0.34'), unit * 0.07]],
      },
    ),
  ].join('');
};

export const carried = { umbrella, bag } satisfies Record<string, Carried>;
export type CarriedName = keyof typeof carried;
