/** The swimming story: a ring that drifts, a cramp, one metre twenty, and what a boy did all summer. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Act } from '#art/kit/people/body/act';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { water } from '../album/keepsakes';

const bath = { rim: '#ffffff', air: '#8fd8f0', strength: 0.2 };

const hall = (x = 1353): Drawing => behind('pool', 6, { time: 'day', at: [x, 700], zoom: 1.2 });
/** Whoever is in the water ends where it begins. */
const bathing = (y: number, people: Drawing, colour?: string): Drawing =>
  inside(`M-60 -60H810V${y + 8}H-60z`, people) + water(y, colour);
const tiles = (y: number): Drawing =>
  stack(
    at(0, y, flood(750, 1624 - y, '#eef8f8', '#a8ccd4')),
    `<path d="M-20 ${y}H770" ${pen(10, '#ffffff')}/><path d="M-20 ${y + 130}H770M-20 ${y + 310}H770M-20 ${y + 540}H770M120 ${y}L-40 1624M375 ${y}V1624M630 ${y}L800 1624" fill="none" stroke="#8fb8c4" stroke-width="5"/>`,
  );

/** For children up to six, with a duck's head. */
const ring = (half: 'far' | 'near' | 'whole'): Drawing => {
  const far =
    '<path d="M-250 0Q-250 -86 0 -86T250 0H150Q140 -30 0 -30T-150 0z" fill="#f0a83a" stroke="#6a3a2c" stroke-width="6"/>';
  const near = stack(
    surface(
      path('-250,-10! -160,-6! 0,34 160,-6! 250,-10! 236,70 130,112 0,122 -130,112 -236,70'),
      dyed('#ffd04a'),
      {
        depth: 20,
      },
    ),
    '<path d="M-186 36l30 62M-70 52l8 66M70 52l-8 66M186 36l-30 62" stroke="#ffffff" stroke-width="30" stroke-opacity=".85"/>',
  );
  const duck = stack(
    surface(path('-54,40! -50,-30 -62,-90 -30,-140 30,-140 60,-96 46,-30 54,40!'), dyed('#ffd04a'), {
      depth: 14,
    }),
    `<path d="M-52 -92Q-110 -96 -112 -74Q-90 -56 -50 -62z" fill="#ff8a3a" ${pen(5, '#6a3a2c')}/><circle cx="-18" cy="-100" r="10" fill="#3a2340"/><circle cx="-21" cy="-104" r="4" fill="#ffffff"/>`,
  );
  return half === 'far' ? far : (half === 'whole' ? far : '') + near + at(-206, -10, duck);
};

/** The gentleman in lane three does as the doctor says. */
const laneThree = (): Drawing =>
  stack(
    hall(),
    bathing(
      620,
      closeUp('grandpa', {
        at: [390, 420],
        head: 420,
        look: { yaw: 24, pitch: 12, tilt: -6 },
        mood: { open: 1.1, brow: 0.8, smile: 0, lean: 0, gape: 0.6, wide: -0.8 },
        light: bath,
        bottom: 1000,
      }),
    ),
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map(
        i =>
          `<rect x="${i * 104 - 30}" y="${770 + (i % 2) * 8}" width="92" height="44" rx="20" fill="${i % 2 ? '#ffffff' : '#ff7a6a'}" ${pen(5, '#4a6a8c')}/>`,
      )
      .join(''),
  );

/** It was made for somebody half her size. */
const drifts = (): Drawing =>
  stack(
    hall(700),
    bathing(
      826,
      stack(
        at(375, 720, ring('far'), 1.3),
        closeUp('lira', {
          wearing: 'swim',
          at: [400, 400],
          head: 380,
          look: { yaw: -20, pitch: 4, tilt: 5 },
          mood: { open: 1.15, brow: 0.7, frown: -0.9, smile: -0.6, lean: 0, gape: 0.3, gaze: [0.5, 0] },
          light: bath,
          bottom: 1000,
        }),
        at(375, 720, ring('near'), 1.3),
      ),
    ),
  );

/** How deep it is here, he says only when he is asked. */
const held = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    hall(),
    bathing(
      730,
      stack(
        closeUp('halden', {
          wearing: 'swim',
          at: [470, 330],
          head: 400,
          look: { yaw: 34, pitch: -10, tilt: 4 },
          eyes: 'ahead',
          mood: { open: 0.7, smile: 0.3, frown: -0.5, brow: 0.2, lean: 0 },
          light: bath,
          bottom: 1000,
        }),
        closeHand('lira', {
          wearing: 'swim',
          hold: 'shoulder',
          wrist: [560, 700],
          angle: -30,
          arm: 160,
          long: 180,
          light: bath,
        }),
        closeUp('lira', {
          wearing: 'swim',
          at: [236, 480],
          head: 370,
          look: { yaw: -24, pitch: 8, tilt: 12 },
          mood: {
            open: 0.1,
            squint: 0.5,
            frown: -0.8,
            brow: 0.3,
            smile: -0.5,
            wide: 1,
            lean: 0,
            blush: 0.9,
            ...hers,
          },
          light: bath,
          bottom: 1000,
        }),
      ),
    ),
  );

/** First the cramp, then the questions. */
const massage: Couple = {
  from: 62,
  above: 6,
  his: {
    mood: { open: 0.6, smile: 0.1, lean: 0 },
    act: {
      hips: '-0.7,1.7,0',
      lean: [16, 28, 34],
      look: [0, -10, 0],
      right: ['1.25,1.36,-0.2', 'grip', '-0.2,-0.4,-1', '1,-0.2,0.3'],
      left: ['1.78,1.66,0.1', 'rest', '-0.2,-0.4,1', '1,-0.2,-0.3'],
      feet: [
        ['0.5,0.3,-0.6', '1,0,-0.1', '1,1,-0.3'],
        ['-2.1,0.5,0.3', '0.2,-1,0', '1,-0.3,0.1'],
      ],
    },
  },
  hers: {
    at: '3.95,0,0',
    heading: 180,
    feels: 'shy',
    cloth: { seated: true },
    act: {
      hips: '0,0.56,0',
      lean: [-16, -6, 4],
      look: [0, -4, 0],
      right: ['-1,0.4,-0.7', 'flat', '-1,0.4,-0.4', '-0.6,-0.3,-0.3'],
      left: ['-0.9,0.4,0.7', 'flat', '-1,0.4,0.4', '-0.6,-0.3,0.3'],
      feet: [
        ['1.6,0.3,-0.4', '1,0,-0.1', '0.4,1,-0.1'],
        ['2.75,1.3,0.1', '0.3,1,0', '0.2,1,0.1'],
      ],
    },
  },
  order: 'his.right hers his his.left',
};

const calf = (): Drawing =>
  stack(
    hall(),
    water(600),
    tiles(700),
    '<path d="M110 884q60 -34 190 -20q120 -16 180 16q40 34 -80 40q-260 20 -290 -36z" fill="#8fd4e4" fill-opacity=".8"/><path d="M170 882q60 -16 120 -6" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>',
    together(massage, {
      who: ['halden', 'lira'],
      wearing: ['swim', 'swim'],
      at: [540, 860],
      height: 960,
      light: bath,
    }),

    surface(path('72,866! 214,866! 222,902! 64,902!'), dyed('#ff9a7a'), { depth: 6 }),
  );

/** He was ten, and the summer was long. */
const boy = (): Drawing =>
  stack(
    flood(750, 1624, '#ffe8a8', '#ffb87a'),
    glow(600, 120, 420, '#ffffff', 0.9),
    '<path d="M-20 560Q120 470 260 540T520 520T790 560V800H-20z" fill="#b8a85a" fill-opacity=".6"/>',
    bathing(
      636,
      stack(
        closeUp('littleHalden', {
          at: [375, 440],
          head: 470,
          look: { yaw: 20, pitch: 6, tilt: -4 },
          mood: { open: 0.95, frown: 0.6, brow: 0.1, smile: -0.2, lean: 0, gape: 0.2, wide: -0.2 },
          light: { rim: '#fff6d0', air: '#ffb45a', strength: 0.3 },
          bottom: 1000,
        }),
      ),
      '#4fb0b8',
    ),
  );

const offers = (): Drawing =>
  stack(
    hall(),
    bathing(
      690,
      stack(
        closeUp('halden', {
          wearing: 'swim',
          at: [400, 330],
          head: 400,
          look: { yaw: 8, pitch: -6, tilt: 5 },
          mood: { open: 0.8, smile: 0.5, frown: -0.6, brow: 0.3, lean: 0 },
          light: bath,
          bottom: 900,
        }),
      ),
    ),
    closeHand('halden', {
      wearing: 'swim',
      hold: 'offer',
      wrist: [480, 850],
      angle: 200,
      arm: 10,
      long: 280,
      light: bath,
    }),
  );

/** Their legs hang into the pool, where nobody sees them. */
const hangs: Act['feet'] = [
  ['3.4,-0.5,0.1', '1,0,0', '0.2,0.3,-0.3'],
  ['3.4,-0.5,-0.3', '1,0,0', '0.2,0.3,-0.3'],
];
const onTheEdge = varied('underTheStars', { his: { act: { feet: hangs } }, hers: { act: { feet: hangs } } });

/** Nobody gets up first. */
const feet = (isBack = false): Drawing =>
  stack(
    hall(),
    water(520),
    isBack ? `<g transform="translate(590 640) scale(-0.6 0.6)">${ring('whole')}</g>` : '',
    tiles(846),
    together(onTheEdge, {
      who: ['halden', 'lira'],
      wearing: ['swim', 'swim'],
      at: [216, 880],
      height: 1160,
      light: bath,
    }),

    // what they sit on
    surface(path('70,850! 540,850! 560,930! 56,930!'), dyed('#ff9a7a'), {
      depth: 8,
      more: '<path d="M40 884H580" stroke="#fff3dc" stroke-width="16"/>',
    }),
  );

const towel = (): Drawing =>
  stack(
    hall(),
    closeUp('lira', {
      wearing: 'swim',
      at: [375, 470],
      head: 440,
      look: { pitch: 4, tilt: -5 },
      mood: { open: 0.7, smile: 0.7, lean: 0, blush: 1, brow: 0.3, gaze: [0.1, -0.7] },
      light: bath,
    }),
    surface(
      path(
        '375,190 520,220 610,330 640,560 690,800! 560,830! 560,600 530,430 460,360 375,344 290,360 220,430 190,600 190,830! 60,800! 110,560 140,330 230,220',
      ),
      dyed('#fff6ea'),
      {
        depth: 26,
        folds: [
          [path('600,420 620,600 630,800'), 20],
          [path('150,420 130,600 120,800'), 20],
          [path('300,240 375,270 460,240'), 16],
        ],
      },
    ),
    closeHand('halden', {
      wearing: 'swim',
      hold: 'pat',
      wrist: [140, 190],
      angle: 40,
      long: 240,
      light: bath,
    }),
    closeHand('halden', {
      wearing: 'swim',
      hold: 'pat',
      wrist: [610, 190],
      angle: 140,
      long: 240,
      light: bath,
    }),
  );

export const atThePool = inFolder('pack/chapter16/pool', {
  laneThree: whole(laneThree),
  drifts: whole(drifts),
  held: whole(() => held()),
  // one metre twenty
  deep: piece([40, 260, 400, 440], () => held({ open: 1.2, squint: 0, brow: 0.8, smile: 0, gape: 0.1 })),
  calf: whole(calf),
  boy: whole(boy),
  offers: whole(offers),
  feet: whole(() => feet()),
  ring: piece([430, 520, 320, 200], () => feet(true)),
  towel: whole(towel),
});
