/** How it can end with Varen: a greeting for everybody, every day until midnight, a last slice. */
import { colours } from '#art/kit/colours';
import { ember, fleck, flurry } from '#art/kit/effects/air';
import type { Moment } from '#art/kit/interface/picture-card';
import { dice, glow } from '#art/kit/light';
import { drawHand } from '#art/kit/people/body/hand';
import { people } from '#art/kit/people/cast/cast';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside, linear } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import { closeUp, person } from '#art/kit/people/person';
import type { Couple } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack, words } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { lit } from '../story/backdrop';

const colour = colours.varen;

/** She has let go of the ground. */
const home: Couple = {
  from: 24,
  his: {
    mood: { open: 0, smile: 1, lean: 0, frown: -0.8, brow: 0.4, blush: 0.8, tears: 1 },
    act: {
      hips: '0,4,0.1',
      lean: [-4, -6, 2],
      sway: [6, 0, -6],
      look: [20, -6, 14],
      right: ['@-0.4,4.96,0.8', 'back', '0.5,-0.2,-1.6', '0.2,-0.2,1'],
      left: ['@-0.5,4.5,-0.3', 'back', '-0.2,-0.8,1.4', '0.2,0.3,-1'],
      feet: [
        ['0,0.3,-0.5', '1,0,-0.2'],
        ['-0.2,0.3,0.6', '1,0,0.3'],
      ],
    },
  },
  hers: {
    at: '1.1,0,-0.5',
    heading: 180,
    mood: { open: 0, smile: 1, lean: 0, blush: 0.8 },
    act: {
      hips: '0,4.9,0',
      lean: [2, 8, 14],
      sway: [0, 0, 6],
      look: [-10, 10, 12],
      right: ['@-0.1,7.3,0.56', 'pat', '0.2,0.4,-1', '-0.2,1,0.3'],
      left: ['@-0.45,6.15,-0.1', 'rest', '0,0.4,1', '0.3,0,-1'],
      feet: [
        ['-0.8,1.6,-0.1', '0,-1,0'],
        ['-1.6,2.5,0.2', '-0.6,-1,0'],
      ],
    },
  },
  order: 'hers.right hers.left his.right his hers hers.rightHand his.rightHand his.left',
};

/** The shop after the rain, the street bright behind the pane. */
const cakeShop = (): Drawing => {
  const roll = dice(6);
  const loaf = ([x = 0, y = 0]: readonly number[], index: number): Drawing =>
    `<ellipse cx="${x}" cy="${y}" rx="42" ry="27" fill="${['#c87a3a', '#e09a4a', '#b8642c'][index % 3]}"/><path d="M${x - 20} ${y - 8}l12 -10M${x + 2} ${y - 10}l12 -10" stroke="#fff0d0" stroke-width="6" stroke-linecap="round"/>`;
  const drops = Array.from({ length: 40 }, () => {
    const [x, y, long] = [322 + roll() * 410, 120 + roll() * 800, 6 + roll() ** 3 * 90];
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}v${long.toFixed(0)}" stroke-width="${(2.5 + roll() * 3).toFixed(1)}"/>`;
  }).join('');
  return stack(
    flood(750, 1624, '#d8786a', '#9a4450', 20),
    distant(
      stack(
        '<path d="M300 80H790V1060H300Z" fill="#ffe8c0"/><path d="M300 80H790V380H300Z" fill="#fff6dc"/>',
        '<path d="M560 1060V460l60 -50l60 50V1060Z M690 1060V340h90V1060Z" fill="#eebc9c"/><circle cx="450" cy="800" r="96" fill="#c4cc98"/><path d="M300 940H790V1060H300Z" fill="#d8b8b0"/>',
        '<path d="M300 80H790M300 1060H790M300 80V1060M540 80V1060" fill="none" stroke="#8a3c44" stroke-width="18"/>',
        '<path d="M-20 490H220V508H-20Z M-20 700H190V718H-20Z" fill="#8a4a3c"/>',
        [
          [30, 462],
          [104, 464],
          [172, 460],
          [40, 672],
          [122, 674],
        ]
          .map(loaf)
          .join(''),
      ),
      4,
    ),
    `<g stroke="#ffffff" stroke-linecap="round" stroke-opacity=".6">${drops}</g>`,
    at(
      160,
      100,
      `<path d="M-70 -100V0M70 -100V0" stroke="#5a2430" stroke-width="5"/><path d="M-124 0H124V112H-124Z" fill="#fff4dc" stroke="#8a3c44" stroke-width="8"/>${words('留一块', 0, 78, 66, '#c8443c')}`,
      1,
      -2,
    ),
  );
};

/** White hands leave marks on yellow cloth. */
const flouryHand = (wrist: Point, long: number, angle: number): Drawing =>
  `<g opacity=".62">${regrade(
    drawHand({ wrist, long, angle, hold: 'open', skin: people.varen.face.complexion, shadow: 0 }),
    () => '#fffaf0',
  )}</g>`;

/** It was never for sale. */
const lastSlice = (): Drawing =>
  stack(
    surface(path('410,1262! 830,1206! 830,1700! 410,1700!'), fabrics.wood, { depth: 12 }),
    '<path d="M402 1256L830 1198V1222L402 1282Z" fill="#ffe0b0"/>',
    at(602, 1230, keptSlice()),
  );

const isHisFace = (x: number, y: number): boolean => x > 330 && x < 520 && y > 330 && y < 520;

/** Eight months of trains, dishes and bad bread. */
const whomSheWaitedFor = (): Drawing =>
  stack(
    cakeShop(),
    '<path d="M-20 620L300 390V760L-20 1020Z M-20 1140L300 880V960L-20 1220Z" fill="#ffdca0" fill-opacity=".24"/>',
    // the pane shows what we don't see: her face
    inside(
      'M309 89H790V1051H309Z',
      `<g transform="translate(1166 34) scale(-1 1)" opacity=".42">${together(
        { ...home, order: 'hers.right hers his.right his.left his hers.left hers.rightHand' },
        {
          who: ['varen', 'lira'],
          wearing: ['baker'],
          at: [430, 1330],
          height: 1060,
          from: 204,
          bottom: 1010,
        },
      )}</g>`,
    ),
    glow(560, 390, 470, '#fffae0', 0.9),
    together(home, {
      who: ['varen', 'lira'],
      wearing: ['baker'],
      at: [424, 1690],
      height: 1430,
      bottom: 1500,
      light: { rim: '#fff6d8', air: '#ffb47a', strength: 0.2 },
    }),
    flouryHand([300, 820], 104, -104),
    lastSlice(),
    flurry({
      width: 750,
      height: 1300,
      bit: fleck,
      colours: ['#ffffff', '#fff4d8'],
      count: 90,
      size: 7,
      free: isHisFace,
    }),
    lit([520, 470], 1200, '#a8607a', '#fff0e0'),
  );

/** His city in her screen: always night, always somebody's lamp. */
const elsewhere = (): Drawing => {
  const roll = dice(3);
  const towers = Array.from({ length: 13 }, (_, index) => {
    const [x, top, wide] = [300 + index * 36, 290 + roll() * 330, 30 + roll() * 16];
    const windows = Array.from({ length: 9 }, () => {
      const [a, b] = [x + 6 + roll() * (wide - 16), top + 30 + roll() * 500];
      return `<path d="M${a.toFixed(0)} ${b.toFixed(0)}h5v9h-5z" fill="#ffe6a8"/>`;
    }).join('');
    return `<path d="M${x} 1240V${top.toFixed(0)}l${wide / 2} -54l${wide / 2} 54V1240Z" fill="#5a2464" fill-opacity=".62"/>${windows}`;
  }).join('');
  const sky = linear(
    [0, 0],
    [0, 1140],
    [
      [0, '#3a2488'],
      [0.36, '#b8487c'],
      [0.6, '#ff9a5a'],
      [1, '#ffe0a0'],
    ],
  );
  return `${sky.defs}<rect x="280" width="480" height="1260" fill="${sky.fill}"/>${towers}`;
};

/** It burns for whoever is at home. The tag says for whom. */
const lantern = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    stack(
      glow(0, 66, 190, '#fff0c0', 0.95),
      '<path d="M0 -260V0" stroke="#4a1c48" stroke-width="5"/><path d="M-36 0H36L52 106H-52Z" fill="#fff6d8"/><path d="M-36 0H36L40 20H-39Z M-50 86H50L52 106H-52Z" fill="#7a2c4c"/><path d="M0 22q20 26 0 56q-20 -30 0 -56z" fill="#ff8a3a"/><path d="M0 106V134" stroke="#4a1c48" stroke-width="3"/>',
      at(
        0,
        132,
        `<path d="M-26 0H26V96H-26Z" fill="#fff8e8" stroke="#7a2c4c" stroke-width="3"/>${words('Lira', 0, 32, 23, '#7a2c4c')}${words('留', 0, 76, 40, '#7a2c4c')}`,
        1,
        7,
      ),
    ),
  );

/** Everybody else has gone home; the city has put out half of its lights. */
const windowByNight = (): Drawing => {
  const roll = dice(44);
  const city = Array.from({ length: 60 }, () => {
    const [x, y, r] = [-10 + roll() * 330, 370 + roll() ** 0.7 * 290, 3 + roll() ** 2 * 13];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r.toFixed(0)}" fill="${['#ffcf8a', '#8ad0ff', '#ff9ab0', '#fff0c8'][Math.floor(roll() * 4)]}" fill-opacity="${(0.25 + roll() * 0.45).toFixed(2)}"/>`;
  }).join('');
  return distant(
    stack(
      flood(750, 1624, '#1b1d52', '#0c0c2a'),
      '<path d="M-30 110L330 160V680L-30 700Z" fill="#4a5ab4"/><path d="M-30 520L40 510V440L90 436V540L150 536V470L196 466V560L260 556V500L330 496V680L-30 700Z" fill="#26327c"/>',
      city,
      '<path d="M150 134V690M-30 110L330 160V680L-30 700" fill="none" stroke="#141640" stroke-width="16"/><path d="M-30 740L440 710V1040H-30Z" fill="#14163e"/>',
    ),
    4,
  );
};

/** The table before us, one key of the keyboard missing: she wears it in her hair. */
const tableBefore = (): Drawing => {
  const key = (row: number, index: number): Drawing => {
    const [x, y] = [246 + index * 38 - row * 9 + (row % 2) * 10, 1246 + row * 25];
    if (row === 1 && index === 3)
      return `<path d="M${x + 4} ${y + 4}h22l-3 14h-22z" fill="#ff8a5a"/><path d="M${x + 12} ${y + 8}h6l-1 7h-6z" fill="#fff0c8"/>`;
    const colour = ['#ffb070', '#ff7a8a', '#c88aff', '#7ab0ff'][(index + row) % 4];
    return `<path d="M${x} ${y}h30l-4 19h-31z" fill="#f4e8f0"/><path d="M${x - 5} ${y + 19}h31l-1 4h-31z" fill="${colour}"/>`;
  };
  const keys = [0, 1, 2, 3].flatMap(row => Array.from({ length: 11 }, (_, index) => key(row, index)));
  const top = linear(
    [700, 1140],
    [0, 1340],
    [
      [0, '#c8685a'],
      [0.4, '#5a3060'],
      [1, '#1a1640'],
    ],
  );
  return `${top.defs}<path d="M-20 1220L770 1160V1700H-20Z" fill="${top.fill}"/><path d="M-20 1220L770 1160V1166L-20 1227Z" fill="#ffc89a" fill-opacity=".8"/><path d="M232 1236H676L656 1356H196Z" fill="#1c1838"/>${keys.join('')}`;
};

const clock = (x: number, y: number, time: string): Drawing =>
  `${glow(x + 74, y + 44, 150, '#ff7a4a', 0.5, 0.7)}${at(x, y, `<path d="M0 0H150L158 86H-8Z" fill="#191430" stroke="#0a0818" stroke-width="4"/><path d="M10 12H141L146 70H6Z" fill="#2c1420"/>${words(time, 76, 60, 52, '#ffb07a')}`, 1, -3)}`;

const outOfTheScreen: Couple = {
  from: 86,
  above: 2,
  his: {
    mood: { open: 0.5, smile: 0.6, lean: 0, frown: -0.7, blush: 0.6 },
    act: {
      hips: '0,4.5,0',
      lean: [26, 44, 52],
      look: [0, -14, 0],
      right: ['-0.5,4.6,-0.5', 'relaxed', '-1,0.6,-0.2'],
      left: ['@0.34,6.46,-0.5', 'cheek', '0,-1,0.5', '0.7,0.8,0'],
      feet: [
        ['0,0.3,-0.4', '1,0,-0.2'],
        ['-1,0.36,0.3', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '2.74,0,0',
    heading: 180,
    mood: { open: 0.62, smile: 0.35, lean: 0, frown: -1, blush: 1 },
    act: {
      hips: '-0.2,4.3,0',
      lean: [8, 4, 2],
      look: [0, 12, 0],
      right: ['0.95,5.5,-0.6', 'clasp', '-0.2,-1,-0.5', '0.7,0.7,0'],
      left: ['0.1,3.8,0.7', 'relaxed', '-1,0,0.2'],
      feet: [
        ['-0.4,0.6,-0.1', '0.6,-0.8,0'],
        ['-0.8,0.7,0.2', '0.4,-1,0'],
      ],
    },
  },
  order: 'hers.left his.right his hers his.left hers.right',
};

const isBetweenThem = (x: number, y: number): boolean => x > 120 && x < 520 && y > 460 && y < 1040;

/** Every day until twelve. He comes out of her screen as others do out of a door. */
const beforeMidnight = (): Drawing =>
  stack(
    windowByNight(),
    glow(470, 560, 620, '#e8643a', 0.4),
    '<path d="M438 68L800 -22V1212L438 1088Z" fill="#0c0c22"/><path d="M438 68L446 66V1090L438 1088Z" fill="#ffb48a"/>',
    inside(
      'M470 100L790 20V1160L470 1050Z',
      elsewhere() + lantern(664, 170) + glow(560, 600, 400, '#fff0c0', 0.85),
    ),
    inside(
      'M-300 -260H470V100L790 20V1160L470 1050V1740H-300Z',
      together(outOfTheScreen, {
        who: ['varen', 'lira'],
        wearing: ['modern'],
        at: [800, 1930],
        height: 1600,
        bottom: 1440,
        light: { rim: '#ffe8b0', air: '#ff9a6a', strength: 0.25 },
      }),
    ),
    tableBefore(),
    flurry({
      width: 750,
      height: 1400,
      bit: ember,
      colours: ['#ffe08a', '#ff9a5a'],
      count: 56,
      size: 12,
      seed: 4,
      free: isBetweenThem,
    }),
    lit([500, 520], 1040, '#4a4a98', '#ffe4d4'),
    clock(44, 1136, '23:48'),
  );

/** After midnight. He greets her as he greets everybody, and she has only the glass. */
const forEverybody = (): Drawing =>
  stack(
    windowByNight(),
    // he still owes her for the curtain
    '<path d="M20 96H128V470l-14 -26l-12 44l-16 -30l-14 52l-20 -44l-14 30l-18 -40l-20 20z" fill="#8a4a74"/><path d="M128 470l-14 -26l-12 44l-16 -30l-14 52l-20 -44l-14 30l-18 -40l-20 20" fill="none" stroke="#241026" stroke-width="12" stroke-linejoin="round"/><path d="M50 100V430M88 100V440" stroke="#6a3464" stroke-width="9"/>',
    glow(520, 560, 700, '#e8643a', 0.4),
    '<path d="M330 96L800 -10V1200L330 1080Z" fill="#0c0c22"/><path d="M330 96L338 94V1082L330 1080Z" fill="#ffb48a"/>',
    inside(
      'M362 128L790 30V1150L362 1040Z',
      stack(
        elsewhere(),
        glow(570, 460, 420, '#fff0c0', 0.85),
        `<g transform="translate(576 0) scale(.84 1)">${closeUp('varen', { seen: 'front', wearing: 'game', mood: { smile: 1.2, lean: 0, frown: -0.2, squint: 0.5 }, at: [0, 430], head: 330, bottom: 1200 })}</g>`,
      ),
    ),
    person('lira', {
      seen: 'side',
      facing: 'right',
      wearing: 'hisCoat',
      mood: { open: 0.75, frown: -1.3, brow: 0.4, smile: 0.1, tears: 1, blush: 0.6 },
      eyes: 'ahead',
      look: { yaw: -88, pitch: 12 },
      at: [170, 2150],
      height: 1680,
      bottom: 1500,
      reach: [undefined, { to: [430, 850], hold: 'rest', angle: -74 }],
      light: { rim: '#ffd8a0', air: '#8a5ac8', strength: 0.35 },
    }),
    tableBefore(),
    lit([540, 500], 1040, '#4a4a98', '#f4d8e0'),
    clock(44, 1136, '00:26'),
  );

export const varenEndings: Moment[] = [
  { title: '灯还亮着', colour, paint: forEverybody, closeUp: [370, 560, 660] },
  { title: '午夜之前', colour, paint: beforeMidnight, closeUp: [330, 560, 420] },
  { title: '我等的人', colour, paint: whomSheWaitedFor, closeUp: [370, 440, 420] },
];
