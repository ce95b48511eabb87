/** Trousers, bare legs and shoes. */

import { drops } from '#art/kit/effects/weather';
import { mix } from '#art/kit/tone';
import type { Girth } from '../body/limb';
import { type Fabric, surface } from '../draw/fabric';
import { dyed, fabrics } from '../draw/fabrics';
import { type Path, shape, stroke } from '../draw/geometry';
import { radial } from '../draw/paint';
import { add, between, type Point, quarter, toward } from '../draw/points';
import type { Complexion } from '../head/features';
import { closed } from './closed';
import type { Garment } from './dress';
import type { Finish, Outfit } from './outfit';
import { band } from './tailoring';

const cut: Girth = [0.66, 0.64, 0.47, 0.44, 0.35];

/** Along the outer side of a limb. */
export const piping =
  (colour: string, wide: number, girth: Girth): Finish =>
  ([root, joint, end], head, side) => {
    const beside = (place: Point, way: Point, thick: number): Point => {
      const out = quarter(way);
      return add(place, out, Math.sign(out[0] * side || 1) * thick * head * 0.26);
    };
    const [down, on] = [toward(root, joint), toward(joint, end)];
    return stroke(
      [
        beside(between(root, joint, 0.12), down, girth[0]),
        beside(between(root, joint, 0.6), down, girth[1]),
        beside(joint, on, girth[2]),
        beside(between(joint, end, 0.5), on, girth[3]),
        beside(end, on, girth[4]),
      ],
      head * wide,
      colour,
      0.5,
      0.9,
    );
  };

export const trousers = (colour: string, stripe?: string): Garment => ({
  legs: dyed(colour),
  trousers: cut,
  hem: stripe ? piping(stripe, 0.07, cut) : undefined,
});
/** Over a shirt that is tucked in. */
export const belt = (colour: string): Garment => {
  const drawn: Outfit['back'] = ({ on }, head) =>
    surface(on('-0.99,0.83! 0,0.88 0.99,0.83! 1.01,0.9! 0,0.95 -1.01,0.9!'), dyed(colour), {
      depth: head * 0.03,
    });
  return { top: drawn, back: drawn, side: drawn };
};

/** Short, for swimming. */
export const trunks =
  (colour: string): Garment =>
  skin => {
    const fabric = dyed(colour);
    const bare = typeof bareLegs === 'function' ? bareLegs(skin) : bareLegs;
    const seat: Outfit['back'] = ({ on }, head) =>
      surface(
        on(
          '-1.02,0.84! 0,0.88 1.02,0.84! 1.08,0.98 1.06,1.14! 0.8,1.18 0.5,1.2 0,1.24 -0.5,1.16 -1.06,1.12! -1.08,0.98',
        ),
        fabric,
        {
          depth: 0,
          edge: on('-1.06,1.1 -1.08,0.98 -1.02,0.84! 0,0.88 1.02,0.84! 1.08,0.98 1.06,1.1'),
          more: stroke(on('~0.02,0.9 ~0.05,1 ~0.02,1.12'), head * 0.03, '#ffffff', 0.5, 0.8),
        },
      );
    return {
      ...bare,
      top: seat,
      back: seat,
      side: seat,
      hem: ([hip, knee], head) =>
        surface(band([knee, hip, between(hip, knee, 0.48)], head * 0.8, 0.9, 0).outline, fabric, {
          depth: head * 0.07,
        }),
    };
  };

/** Where water runs down a chest, and how large the drop is. */
const wet = [
  [-0.5, 0.14, 1],
  [-0.7, 0.24, 0.8],
  [-0.2, 0.24, 1.1],
  [0.34, 0.2, 0.8],
  [0.5, 0.42, 1],
  [-0.44, 0.48, 0.9],
  [0.1, 0.52, 0.7],
  [-0.62, 0.66, 1.1],
  [0.3, 0.68, 0.9],
] as const;

/** Nothing above the waist but the water of a shower or a pool. */
export const bareChest: Garment = skin => {
  const body = { ...skinOf(skin), shade: mix(skin.skin, skin.shade, 0.4) };
  const line = (path: Path, head: number): string =>
    stroke(path, head * 0.022, skin.shade, 0.5, 0, 'fill-opacity=".9"');
  return {
    bare: true,
    ...closed(body, {
      neck: 'skin',
      sleeves: [0.46, 0.4, 0.3, 0.31, 0.175],
      cuff: () => '',
      print: ({ view, on, body, head }) => {
        if (view !== 'front') return line(on('0,0.1 0.02,0.5 0,0.86'), head);
        const [x, y] = body.at(0, -0.02);
        const shadow = radial(x, y, head * 0.62, [
          [0.3, skin.shade],
          [1, skin.shade, 0],
        ]);
        return [
          // the neck's shadow runs out over the collarbones
          shadow.defs,
          shape(on('~-0.7,-0.2! ~0.7,-0.2! ~0.7,0.3! ~-0.7,0.3!'), shadow.fill),
          line(on('~-0.66,0.3 ~-0.4,0.37 ~-0.12,0.34'), head),
          line(on('~0.66,0.3 ~0.4,0.37 ~0.12,0.34'), head),
          line(on('~0,0.4 ~0.01,0.56 ~0,0.76'), head),
          line(on('~-0.3,0.56 ~-0.16,0.6 ~-0.04,0.57'), head),
          line(on('~0.3,0.56 ~0.16,0.6 ~0.04,0.57'), head),
          line(on('~-0.08,0.06 ~-0.3,0.1 ~-0.6,0.03'), head),
          line(on('~0.08,0.06 ~0.3,0.1 ~0.6,0.03'), head),
          drops(
            wet.map(([side, down, size]) => {
              const [left, top] = body.at(side, down);
              return [left, top, head * 0.02 * size] as const;
            }),
          ),
        ].join('');
      },
    }),
  };
};

/** With a turn-up over the shoe. */
export const jeans: Garment = {
  legs: fabrics.jeans,
  trousers: [0.66, 0.64, 0.44, 0.42, 0.31],
  hem: (joints, head) =>
    surface(band(joints, head * 0.34, 0.12, 0.03).outline, fabrics.turnUp, { depth: head * 0.05 }),
};

export const skinOf = ({ light, skin, shade, deep, line }: Complexion): Fabric => ({
  light,
  colour: skin,
  shade: mix(skin, shade, 0.6),
  deep,
  line,
  smooth: true,
});
export const bareLegs: Garment = skin => ({ legs: skinOf(skin), trousers: [0.56, 0.54, 0.34, 0.34, 0.19] });
export const tights = (colour: string): Garment => ({
  legs: { ...dyed(colour), smooth: true },
  trousers: [0.56, 0.54, 0.34, 0.34, 0.2],
});

export const shoes = (colour: string, sole = '#2a2028'): Garment => ({
  shoe: dyed(colour),
  sole: dyed(sole),
  laced: false,
});
export const bareFeet: Garment = skin => ({ shoe: skinOf(skin), sole: skinOf(skin), laced: false });
export const trainers = (colour: string | Fabric): Garment => ({
  shoe: dyed(colour),
  sole: fabrics.rubber,
  laced: true,
});
/** Lent at the rink. */
export const skates = (colour: string): Garment => ({ ...shoes(colour), bladed: true });
