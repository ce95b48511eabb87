/** The yacht story: a call, birds, one coat for two, and a border of life jackets. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const evening = { rim: '#ffe0a8', air: '#ff9a7a', strength: 0.25 };
const afterwards = { rim: '#ffc8a0', air: '#8a6ac0', strength: 0.35 };
const lamp = { rim: '#ffe0a8', air: '#ff9a6a', strength: 0.22 };

/** At the other end of the line: he means it. */
const rings = (): Drawing =>
  stack(
    behind('carInside', 5, { time: 'day', at: [1353, 812], zoom: 1.1 }),
    glow(600, 260, 420, '#fff6dc', 0.6),
    closeUp('teoric', {
      wearing: 'private',
      stance: 'phoning',
      at: [370, 390],
      head: 430,
      look: { yaw: 16, pitch: -4, tilt: 4 },
      mood: { open: 0.45, squint: 0.2, brow: 0.2, frown: -0.3, smile: -0.1, lean: 0 },
      light: 'day',
    }),
  );

const water = (): Drawing => behind('yacht', 5, { time: 'dusk', at: [1700, 640], zoom: 1.3 });

const bird = (x: number, y: number, size: number, turn = 0): Drawing =>
  at(
    x,
    y,
    '<path d="M-60 -26Q-30 -34 0 4Q30 -34 60 -26Q34 -8 8 22Q-4 30 -10 20Q-34 -8 -60 -26z" fill="#fffaf0" stroke="#6a4a6c" stroke-width="4" stroke-linejoin="round"/>',
    size,
    turn,
  );

/** It had just settled down on the hood, and is the first of them to sleep. */
const heron = (): Drawing =>
  stack(
    flood(750, 1624, '#ffb87a', '#c0709a'),
    glow(520, 300, 420, '#fff0b8', 0.9),
    '<path d="M-20 560H770V860H-20z" fill="#8a80b8"/><path d="M60 600H300M420 630H690M240 660H420" stroke="#ffe6b8" stroke-width="8" stroke-linecap="round"/>',
    surface(path('-30,800 120,730 375,706 630,730 780,800! 780,1100! -30,1100!'), dyed('#e8eef4'), {
      depth: 30,
    }),
    '<path d="M370 720V900" stroke="#b8c4d4" stroke-width="6"/>',
    `<path d="M392 560V724M392 724l-26 10M392 724l28 10M392 724l4 14" fill="none" ${pen(12, '#4a3a4c')}/><path d="M392 640l34 -28l-10 -40" fill="none" ${pen(9, '#4a3a4c')}/>`,
    surface(
      path('250,470 300,372 390,330 470,366 512,450 500,530 430,584 340,580 280,548 220,560'),
      dyed('#fffdf8'),
      {
        depth: 22,
        folds: [
          [path('300,470 380,500 470,470'), 14],
          [path('280,520 360,548 450,526'), 12],
        ],
      },
    ),
    // its head lies on its back
    surface(path('440,400 452,330 430,290 390,276 360,296 366,330 400,346 410,390'), dyed('#fffdf8'), {
      depth: 12,
    }),
    `<path d="M372 306L262 352L378 330z" fill="#ffb03a" ${pen(4, '#6a3a1c')}/><path d="M386 306q12 10 24 0" fill="none" ${pen(5, '#3a2340')}/><path d="M424 290Q480 296 512 336" fill="none" ${pen(6, '#fffdf8')}/>`,
    `<path d="M-20 1010H770V1640H-20z" fill="#4a3040"/><path d="M-20 1010H770V1040H-20z" fill="#6a4a58"/><path d="M-20 -20H770V60Q375 20 -20 60z" fill="#4a3040"/>`,
  );

/** Somebody on the other shore has the same voice. */
const shouts = (): Drawing =>
  stack(
    water(),
    [
      [110, 150, 0.8, -10],
      [250, 90, 1.1, 8],
      [420, 170, 0.7, -6],
      [560, 80, 0.9, 12],
      [90, 300, 0.6, 6],
      [660, 560, 0.6, -8],
      [210, 230, 0.5, 0],
    ]
      .map(([x = 0, y = 0, size, turn]) => bird(x, y, size ?? 1, turn))
      .join(''),
    closeUp('lira', {
      at: [470, 450],
      head: 430,
      look: { yaw: 52, pitch: 14, tilt: -8 },
      eyes: 'ahead',
      mood: {
        open: 0.1,
        squint: 0.6,
        brow: 0.4,
        frown: 0.1,
        smile: 0.3,
        lean: 0,
        gape: 1,
        wide: 1,
        blush: 0.6,
      },
      reach: [{ to: [316, 690], hold: 'cheek', angle: -96 }],
      light: evening,
    }),
  );

/** The first button, and nothing is said about the others. */
const buttons = (): Drawing =>
  stack(
    water(),
    closeUp('lira', {
      wearing: 'paleCoat',
      at: [345, 376],
      head: 345,
      look: { yaw: -14, pitch: 8, tilt: 4 },
      mood: { open: 0.9, gaze: [0.5, -0.2], brow: 0.5, smile: 0.2, lean: 0, blush: 1 },
      light: afterwards,
    }),
    closeHand('teoric', {
      wearing: 'withoutCoat',
      hold: 'pinch',
      wrist: [516, 800],
      angle: 218,
      arm: 36,
      long: 185,
      light: afterwards,
    }),
    closeHand('teoric', {
      wearing: 'withoutCoat',
      hold: 'pinch',
      wrist: [184, 816],
      angle: -40,
      arm: 140,
      long: 185,
      light: afterwards,
    }),
  );

const lifebelt = (): Drawing =>
  stack(
    `<circle r="104" fill="none" ${pen(66, '#5a3a4c')}/><circle r="104" fill="none" stroke="#fffaf0" stroke-width="54"/>`,
    '<circle r="104" fill="none" stroke="#ff8a4a" stroke-width="54" stroke-dasharray="82 81.4" stroke-dashoffset="41"/>',
    words('安静号', 0, 16, 44, '#3a4a7c'),
  );

/** There is room for two in it, if nobody moves. */
const oneCoat = (his: Partial<Expression> = {}, look = {}): Drawing =>
  stack(
    water(),
    closeUp('teoric', {
      wearing: 'withoutCoat',
      at: [430, 316],
      head: 262,
      look: { yaw: 16, pitch: -18, tilt: 4, ...look },
      eyes: 'ahead',
      mood: { open: 0.6, smile: 0.2, lean: 0, blush: 0.6, ...his },
      light: afterwards,
    }),
    closeUp('lira', {
      wearing: 'paleCoat',
      at: [352, 562],
      head: 270,
      look: { yaw: -26, pitch: 26, tilt: -6 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0.3, lean: 0, blush: 0.9, brow: 0.5 },
      light: afterwards,
    }),
    closeHand('teoric', {
      wearing: 'withoutCoat',
      hold: 'waist',
      wrist: [510, 800],
      angle: 190,
      arm: 54,
      long: 180,
      shadow: 0.4,
      light: afterwards,
    }),
    // they lean on the ship's side
    surface(path('-30,1120! 780,1120! 780,1700! -30,1700!'), dyed('#d8c4d8'), { depth: 20 }),
    '<path d="M-20 1110H770V1146H-20z" fill="#b8704c"/>',
    at(520, 1296, lifebelt(), 0.9, -6),
  );

const card = (what: string, colour = '#3a4a78'): Drawing =>
  `<path d="M-62 -92H62V92H-62z" fill="#fffdf6" ${pen(5, '#5a4a78')}/>${words(what, 0, 26, 70, colour)}`;

const joker = (colour: string): Drawing =>
  `<path d="M-62 -92H62V92H-62z" fill="#fff0c8" ${pen(5, '#5a4a78')}/>${words('王', 0, 70, 62, colour)}<path d="M-40 -20Q-50 -70 -16 -50Q0 -90 16 -50Q50 -70 40 -20z" fill="${colour}" ${pen(4, '#5a4a78')}/>`;

const lifeJacket = (): Drawing =>
  surface(
    path('-120,-70! -60,-110 -26,-96 0,-30! 26,-96 60,-110 120,-70! 124,130! -124,130!'),
    dyed('#ff8a3a'),
    {
      depth: 18,
      more: '<path d="M-130 10H130V44H-130z" fill="#fff6d8"/><path d="M0 -40V140" stroke="#8a3a1c" stroke-width="5"/><path d="M-20 78H20V104H-20z" fill="#4a3a4c"/>',
    },
  );

/** Their border is the only table there is. */
const cards = (isWon: boolean, his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(750, 1624, '#b87a56', '#7a4840'),
    glow(150, 260, 420, '#ffdf9a', 0.7),
    closeUp('teoric', {
      wearing: 'withoutCoat',
      at: [390, 318],
      head: 250,
      look: { yaw: 8, pitch: -14, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 0.6, smile: 0, lean: 0, ...his },
      light: lamp,
      bottom: 700,
    }),
    surface(path('-30,560 190,540 570,540 790,560! 790,1700! -30,1700!'), dyed('#f4f0e4'), { depth: 20 }),
    isWon ? at(290, 756, joker('#c8403a'), 0.9, -14) + at(540, 760, joker('#3a4a78'), 0.9, 12) : '',
    [90, 280, 470, 660].map((x, i) => at(x, 630, lifeJacket(), 0.86, (i % 2) * 4 - 2)).join(''),
    at(250, 600, card('三'), 0.8, -12),
    at(330, 594, card('三', '#c8403a'), 0.8, -2),
    at(410, 600, card('三'), 0.8, 8),
    at(500, 610, card('一', '#c8403a'), 0.8, 16),
  );

export const withOneCoat = inFolder('pack/chapter18/coat', {
  rings: whole(rings),
  heron: whole(heron),
  shouts: whole(shouts),
  buttons: whole(buttons),
  one: whole(() => oneCoat()),
  caught: piece([260, 130, 360, 380], () => oneCoat({ smile: 0.8, open: 0.7 })),
  away: piece([260, 130, 360, 380], () => oneCoat({ blush: 1, open: 0.7 }, { yaw: -36, pitch: 0 })),
  cards: whole(() => cards(false)),
  jokers: piece([180, 30, 480, 830], () => cards(true, { gaze: [0.9, -0.5], open: 0.8, blush: 0.6 })),
});
