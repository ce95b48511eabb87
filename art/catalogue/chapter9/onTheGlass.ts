/** Episode 2, on top of the television tower: what holds them is a pane of glass. */
import { blend, glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import { type Light, lit } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import type { Couple } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { area, type Eye, townBelow } from './fromAbove';

interface Half {
  mood?: Partial<Expression>;
  look?: Partial<Look>;
}

const eye: Eye = { middle: [375, 812], down: 42, lens: 900 };
/** The glass lies so far below us, in metres, and the railing stands behind them. */
const [FLOOR, RAIL, EDGE] = [-2.7, -1.6, 2.1];
const steel = '#4a3a6c';

const pane = (): Drawing => {
  const lying = (left: number, far: number, right: number, near: number, fill: string, more = ''): Drawing =>
    area(
      eye,
      [
        [left, FLOOR, far],
        [right, FLOOR, far],
        [right, FLOOR, near],
        [left, FLOOR, near],
      ],
      fill,
      more,
    );
  const standing = (left: number, right: number, low: number, high: number, fill: string): Drawing =>
    area(
      eye,
      [
        [left, low, EDGE],
        [right, low, EDGE],
        [right, high, EDGE],
        [left, high, EDGE],
      ],
      fill,
    );
  return stack(
    lying(-3, EDGE, 3, -0.6, '#dff0ff', 'fill-opacity=".14"'),
    // the evening lies on it
    lying(-0.56, EDGE, -0.3, -0.6, '#fff0dc', 'fill-opacity=".2"'),
    lying(0.8, EDGE, 1.3, -0.6, '#fff0dc', 'fill-opacity=".16"'),
    ...[-1.74, -0.62, 0.5, 1.62].map(
      x => lying(x, EDGE, x + 0.07, -0.6, steel) + lying(x, EDGE, x + 0.02, -0.6, '#ffd0b0'),
    ),
    ...[1.15, 0.1].map(far => lying(-3, far + 0.07, 3, far, steel)),
    ...[-2.4, -1.2, 0, 1.2, 2.4].map(x => standing(x - 0.03, x + 0.03, FLOOR, RAIL, steel)),
    standing(-4, 4, FLOOR, FLOOR + 0.1, steel),
    standing(-4, 4, RAIL - 0.08, RAIL, '#6a4a7c'),
    standing(-4, 4, RAIL - 0.02, RAIL, '#ffd0a0'),
  );
};

/** They do stand on something. */
const shadows = (): Drawing =>
  [
    [270, 1594],
    [362, 1542],
    [470, 1448],
    [552, 1426],
  ]
    .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="84" ry="20" fill="#3a1c5c" fill-opacity=".3"/>`)
    .join('');

/** They fly below her shoes. */
const birds = (): Drawing =>
  [
    [650, 1330, 1, -38],
    [706, 1404, 0.76, -30],
    [590, 1440, 0.7, -46],
    [60, 1290, 0.8, -34],
  ]
    .map(([x = 0, y = 0, size, turn]) =>
      at(
        x,
        y,
        '<path d="M-46 12Q-34 -16 -8 -14L0 -30L8 -14Q34 -16 46 12Q24 -2 8 4L6 18L12 30H-12L-6 18L-8 4Q-24 -2 -46 12z" fill="#fffaf4" stroke="#7a4a94" stroke-width="3" stroke-linejoin="round"/>',
        size,
        turn,
      ),
    )
    .join('');

const clinging = (his: Partial<Expression>, hers: Partial<Expression>): Couple => ({
  from: -45,
  above: 42,
  his: {
    mood: { open: 1, smile: -0.1, lean: 0, blush: 0.8, brow: 0.4, frown: -0.2, ...his },
    act: {
      hips: '0,4.06,0',
      lean: [0, 0, 5],
      turn: [0, 35],
      look: [0, 0, 0],
      right: ['0.1,3.5,-0.95', 'fist', '-0.6,-0.4,-1', '0,-1,0'],
      left: ['0.25,3.7,0.95', 'fist', '-0.6,0,1', '0,-1,0'],
      feet: [
        ['0.2,0.3,-0.3', '1,0,-0.2'],
        ['0.2,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '0.5,0,1.4',
    heading: 60,
    cloth: { wind: -0.5 },
    mood: { open: 1.1, gape: 0.7, smile: -0.5, frown: -0.9, brow: 0.5, lean: 0, blush: 0.4, ...hers },
    act: {
      hips: '-0.1,3.9,0',
      lean: [6, 12, 18],
      look: [0, -20, 0],
      right: ['@0.25,5,0.5', 'clasp', '0,-1,-0.8', '0,0.4,1'],
      left: ['@0.6,4.4,0.5', 'clasp', '0,-1,0.8', '-1,0.2,0'],
      feet: [
        ['0.1,0.3,-0.2', '1,0,0'],
        ['-0.2,0.3,0.25', '1,0,0'],
      ],
    },
  },
  order: 'hers.right his hers his.left hers.left hers.head',
});

const evening: Light = { rim: '#ffe0a0', air: '#ff9a6a', strength: 0.22, left: true };

/** The town in the last sun. */
const town = (from: Eye, deep: number, soft: number, sky = ''): Drawing =>
  flood(WIDTH, HEIGHT, '#e8748c', '#4a2474') +
  sky +
  distant(
    townBelow(from, {
      deep,
      roofs: ['#e8887c', '#c86a8c', '#a05a94', '#ffac7c'],
      sunny: '#ffc87a',
      shady: '#4a3488',
      lamp: '#fff0b0',
      lamps: 0.9,
      haze: '#f07e94',
    }),
    soft,
  );

/** She opens her eyes, and looks down: the whole of Chengdu is under her shoes. */
const herShoes = (): Drawing => {
  const feet = (who: 'halden' | 'lira', height: number, light: Light): Drawing =>
    lit(
      person(who, {
        wearing: who === 'halden' ? 'private' : undefined,
        stance: 'standing',
        at: [0, 0],
        from: 0,
        above: 48,
        lens: 0.06,
        height,
      }),
      light,
      0.9,
    );
  return stack(
    town({ middle: [375, 812], down: 82, lens: 900 }, 480, 3),
    '<path d="M180 0H420L120 1624H-160zM500 0h60L260 1624h-60z" fill="#fff0dc" fill-opacity=".13"/>',
    `<path d="M-20 540L770 520M80 -20L40 1640M700 -20L730 1640" stroke="${steel}" stroke-width="20"/><path d="M-20 532L770 512M72 -20L32 1640M692 -20L722 1640" stroke="#ffd0b0" stroke-width="4"/>`,
    at(340, 310, feet('halden', 3400, evening), 1, 4),
    at(400, 690, feet('lira', 3000, { ...evening, left: false }), 1, 176),
  );
};

const two = (his: Half = {}, hers: Half = {}): Drawing =>
  stack(
    town(eye, 430, 3, flood(WIDTH, 420, '#ffe0a0', '#f48a90')),
    blend('screen', glow(60, 190, 560, '#ffb45a', 0.8)),
    glow(60, 190, 130, '#fffbe0', 1),
    birds(),
    pane(),
    shadows(),
    lit(
      together(clinging(his.mood ?? {}, hers.mood ?? {}), {
        who: ['halden', 'lira'],
        wearing: ['private'],
        at: [276, 1500],
        height: 1900,
        lens: 0.12,
        looks: [
          { yaw: -4, pitch: -10, ...his.look },
          { yaw: 40, pitch: -30, tilt: 10, ...hers.look },
        ],
      }),
      evening,
      0.9,
    ),
  );

/** The wind has turned it over, and he lets it. */
const collar = (): Drawing =>
  surface(path('250,540! 232,494 214,456! 250,462 298,500!'), dyed('#f8f4ff'), { depth: 8 });

/** Where their faces are. */
const faces = [100, 90, 650, 700] as const;

const looksUp: Half = { look: { yaw: 40, pitch: 4, tilt: 6 }, mood: { gape: 0.2, open: 1.05 } };
const almost = (): Drawing =>
  two(
    { look: { yaw: -34, pitch: -8 }, mood: { gaze: [0.4, 0.3], open: 0.8, smile: 0.3, blush: 1 } },
    looksUp,
  );
const clings = (): Drawing => two({}, { mood: { gaze: [-0.5, 0.9] } });

export const onTheGlass: Catalogue = inFolder('pack/chapter9/bg_2/tower', {
  shoes: whole(herShoes),
  clings: whole(clings),
  // It is not the tower that trembles.
  trembles: piece(faces, () =>
    two({ look: { yaw: 24, pitch: 4 }, mood: { gaze: [-0.6, 0.2], blush: 1.2 } }, looksUp),
  ),
  almost: piece(faces, almost),
  collar: piece([170, 390, 180, 150], () => almost() + collar()),
});
