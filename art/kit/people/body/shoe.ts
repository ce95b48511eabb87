/** Shoes seen from the side, from in front and from behind. They stand on the ground; the leg comes down into them. */

import { mix } from '#art/kit/tone';
import { type Fabric, surface } from '../draw/fabric';
import { type Knot, type Path, path, stroke } from '../draw/geometry';
import { heading, type Point } from '../draw/points';

/** In hundredths of a head: the ankle at 0, 0, the toes to the right, the ground 27 below. */
interface View {
  upper: Path;
  sole: Path;
  /** The toe's cap, or the heel's. */
  cap: Path;
  /** Where laces cross, from the ankle to the toes. */
  laces: readonly Path[];
  seam: Path;
  /** What one skates on, and what it hangs on. */
  blade: readonly Path[];
}

const views = {
  side: {
    upper: path('-30,22! -33,8 -29,-14! -14,-8 2,-7 14,-17! 26,-7 42,3 60,6 74,13 78,22!'),
    sole: path('-33,14! -20,18 10,17 50,18 78,12! 81,20 76,27! 40,28 -8,28 -30,28! -35,22'),
    cap: path('52,4 47,11 48,20! 90,24! 84,0!'),
    laces: [path('17,-13 24,-9 27,-3'), path('26,-7 33,-3 35,3'), path('36,-1 42,2 43,8')],
    seam: path('-14,-8 -8,4 -12,18'),
    blade: [path('-16,24! -16,42!'), path('52,24! 52,42!'), path('-38,43 20,44 66,43 86,34')],
  },
  /** Between both: the foot points at us and outwards. */
  half: {
    upper: path('-20,14! -21,2 -17,-14! -4,-8 7,-9 16,-16! 22,-5 33,6 45,17 52,28 50,38! 30,40 4,32 -14,24'),
    sole: path('-22,8! -17,20 0,30 24,38 44,38 53,30! 56,38 50,46 28,48 2,40 -18,29 -23,20'),
    cap: path('20,22 16,32 20,46! 62,50! 60,22! 42,12 30,13'),
    laces: [path('1,-6 12,-4 22,-7'), path('7,3 18,4 29,1'), path('13,12 24,12 36,8')],
    seam: path('-8,-9 -6,6 -2,22'),
    blade: [path('-8,28! -6,44!'), path('36,36! 38,54!'), path('-22,42 10,50 44,57 58,50')],
  },
  front: {
    upper: path('-17,-12! -21,8 -22,24 -15,38 4,43 24,40 31,28 26,12 17,-12!'),
    sole: path('-23,20! -18,31 2,36 24,32 31,20! 34,32 25,43 4,47 -17,43 -25,32'),
    cap: path('-30,24! -10,19 10,17 34,21! 40,50! -30,50!'),
    laces: [path('-10,-3 2,0 14,-4'), path('-11,5 3,8 16,4'), path('-11,13 4,16 18,11')],
    seam: path('-13,-10 -15,6 -15,22'),
    blade: [path('4,40! 5,60!')],
  },
  back: {
    upper: path('-16,-14! -20,4 -20,22! 21,22! 27,14 22,0 16,-14!'),
    sole: path('-22,14! 0,18 22,14 30,10! 31,20 22,27! 0,29 -20,27! -24,20'),
    cap: path('-7,-16! 7,-16! 9,16! -9,16!'),
    laces: [],
    seam: path('0,-14 1,2 0,16'),
    blade: [path('1,24! 1,44!')],
  },
} satisfies Record<string, View>;

export type ShoeView = keyof typeof views;

export interface ShoeLook {
  ankle: Point;
  /** The way the foot points: 0 right, 180 left; what lies between lifts heel or toes. */
  foot: number;
  seen: ShoeView;
  /** -1 if the sole is on the other side than that of a foot that points to the right. */
  way?: 1 | -1;
  head: number;
  shoe: Fabric;
  sole: Fabric;
  /** A sports shoe has laces and a light cap. */
  laced?: boolean;
  bladed?: boolean;
}

export const drawShoe = ({ ankle, foot, seen, way, head, shoe, sole, laced, bladed }: ShoeLook): string => {
  const [right] = heading(foot);
  const flip = way ?? (right < 0 ? -1 : 1);
  // only a foot seen from the side can stand on its toes
  const lift = seen === 'side' ? (flip === 1 ? foot : 180 - foot) : 0;
  const turn = (lift * Math.PI) / 180;
  const size = head / 100;
  const place = (knots: Path): Path =>
    knots.map(([x, y, smooth]): Knot => {
      const [dx, dy] = [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)];
      return [ankle[0] + dx * size * flip, ankle[1] + dy * size, smooth];
    });
  const { upper, sole: tread, cap, laces, seam, blade }: View = views[seen];
  const shape = place(upper);
  const light = laced ? sole : { ...shoe, light: mix(shoe.light, '#ffffff', 0.08) };
  const steel = [
    ['#4a5a7c', 0.11],
    ['#e8f2fc', 0.05],
  ] as const;
  return [
    ...(bladed ? steel : []).flatMap(([colour, wide]) =>
      blade.map(each => stroke(place(each), head * wide, colour, 0.5, 1)),
    ),
    surface(shape, shoe, {
      depth: head * 0.05,
      more: [
        surface(place(cap), light, { depth: head * 0.03 }),
        stroke(place(seam), head * 0.016, shoe.line, 0.5, 0.3, 'fill-opacity=".7"'),
        ...(laced ? laces : []).map(
          lace =>
            stroke(place(lace), head * 0.05, shoe.line, 0.5, 0.7) +
            stroke(place(lace), head * 0.034, sole.light, 0.5, 0.7),
        ),
      ].join(''),
    }),
    surface(place(tread), sole, {
      depth: head * 0.025,
      more: laced
        ? stroke(
            place(tread.slice(0, Math.ceil(tread.length / 2)).map(([x, y]): Knot => [x, y + 5])),
            head * 0.014,
            shoe.colour,
            0.5,
            0.8,
          )
        : '',
    }),
  ].join('');
};
