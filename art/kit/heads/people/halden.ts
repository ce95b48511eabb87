/** Halden, the doctor: long hair tied low, glasses, a white coat after a long night. */

import type { Side } from '../aside/side';
import type { SideHair } from '../character';
import type { Features } from '../features';
import { curve, type Knot, move, type Path, path, shape, stroke } from '../geometry';
import { crown, type HairColours, type Lock, lock } from '../hair';
import { inside } from '../paint';
import type { Person } from '../portrait';
import { both, carry, carryKnot, carryLines, seeHair, tied } from '../scalp';
import { type Head, man, reshape } from '../skull';

const face: Features = {
  skull: reshape(man, 0.96, 7),
  complexion: {
    light: '#fff0e4',
    skin: '#f8d6c2',
    shade: '#d3917f',
    deep: '#9a5a64',
    edge: '#ee7f68',
    line: '#4a2430',
    lips: '#c4605e',
  },
  iris: { dark: '#0e4a44', colour: '#2f9a80', light: '#a8f0c4' },
  lash: '#14262a',
  brow: { colour: '#183c38', thick: 9.5, arch: 2, gentle: 1.35 },
  eye: { tall: 0.82, wide: 1, tilt: -1, iris: 1, lashes: 1, wing: 0 },
  nose: { size: 1, tip: 64 },
  mouth: { y: 123, wide: 1, full: 0 },
  neck: 78,
};

const colours: HairColours = {
  root: '#10332f',
  colour: '#1d5548',
  tip: '#2f7d64',
  shade: '#081f26',
  shine: '#7fd0ae',
  line: '#04161a',
};

/** Combed back over the ear to the ribbon at the nape. */
const over: Lock[] = [
  lock(path('130,-232 206,-176 226,-70 218,30 204,118'), 66, { peak: 0.5, dark: 0.2, shine: 0.36 }),
  lock(path('116,-230 184,-150 202,-50 200,40 200,118'), 58, { peak: 0.5, dark: 0.1, shine: 0.36 }),
  lock(path('102,-230 164,-150 178,-60 184,30 198,116'), 52, { peak: 0.5, shine: 0.38 }),
  lock(path('88,-230 148,-164 160,-80 166,-10 192,100'), 44, { peak: 0.5, shine: 0.39 }),
];

const fringe: Lock[] = [
  // to the right of the parting, behind the ear and down to the jaw
  lock(path('74,-232 128,-186 150,-110 138,-30 146,46 126,116'), 46, { peak: 0.36, shine: 0.3 }),
  lock(path('58,-232 100,-196 126,-130 116,-60 122,0 102,52'), 44, { peak: 0.34, shine: 0.34 }),
  lock(path('44,-230 76,-196 110,-146 114,-96 98,-48'), 42, { peak: 0.4, shine: 0.42 }),
  lock(path('34,-228 46,-196 76,-152 98,-116 100,-78'), 40, { peak: 0.44, shine: 0.43 }),
  lock(path('34,-220 42,-186 70,-146 104,-96'), 30, { peak: 0.44 }),
  // to the left
  lock(path('110,-238 20,-256 -52,-214 -90,-130 -98,-50 -86,16 -106,70'), 44, { peak: 0.4, shine: 0.4 }),
  lock(path('90,-238 14,-246 -50,-194 -84,-116 -84,-54 -102,-6'), 50, { peak: 0.44, shine: 0.47 }),
  lock(path('70,-236 16,-236 -30,-184 -60,-120 -62,-66 -84,-30'), 48, { peak: 0.46, shine: 0.49 }),
  lock(path('54,-230 18,-222 -14,-176 -38,-126 -38,-80 -56,-46'), 38, { peak: 0.46, shine: 0.5 }),
  lock(path('46,-224 24,-204 6,-164 -10,-110 -4,-60 -20,-14'), 16, { peak: 0.4, shine: 0.48 }),
];

const tail: Lock[] = [
  lock(path('200,66 212,112 252,176 264,270 236,380 258,500'), 50, { dark: 0.25 }),
  lock(path('198,66 206,112 238,176 242,270 208,390 214,530'), 58, { shine: 0.29 }),
  lock(path('196,70 202,114 222,184 222,280 188,380 180,470'), 36, { shine: 0.31 }),
];

const aside: SideHair = {
  mass: path(
    '-66,-184 -42,-236 10,-266 80,-277 146,-262 196,-210 216,-140 214,-70 202,30 192,112 150,104 108,70 84,20 60,-24 36,-34 22,-70 -4,-104 -40,-140',
  ),
  around: [
    ...crown,
    lock(path('30,-246 146,-250 208,-168 214,-50 208,30 196,108'), 60, { peak: 0.5, dark: 0.2, shine: 0.36 }),
    lock(path('10,-246 130,-236 186,-140 194,-40 188,40 194,110'), 58, { peak: 0.5, dark: 0.1, shine: 0.38 }),
    lock(path('-6,-240 100,-212 156,-120 166,-30 164,50 190,112'), 56, { peak: 0.5, shine: 0.4 }),
    lock(path('-20,-232 66,-190 120,-110 130,-30 136,50 188,112'), 52, { peak: 0.5, shine: 0.42 }),
    lock(path('-36,-220 30,-170 82,-104 96,-40 110,40 184,112'), 46, { peak: 0.48, shine: 0.44 }),
    // tail
    lock(path('196,70 210,118 250,180 262,274 236,384 256,500'), 48, { dark: 0.25 }),
    lock(path('194,70 204,118 236,180 240,274 208,394 214,530'), 58, { shine: 0.29 }),
    lock(path('192,72 200,118 220,188 222,284 190,384 182,474'), 36, { shine: 0.31 }),
  ],
  fringe: [
    lock(path('-20,-236 40,-180 58,-110 38,-40 44,40 20,104'), 38, { peak: 0.4, shine: 0.34 }),
    lock(path('-24,-240 20,-180 28,-110 10,-44 20,14 -2,62'), 40, { peak: 0.4, shine: 0.36 }),
    lock(path('20,-252 -50,-244 -94,-190 -106,-120 -94,-66 -110,-26'), 36, { peak: 0.42, shine: 0.42 }),
    lock(path('10,-250 -40,-232 -74,-180 -82,-116 -70,-72 -84,-38'), 38, { peak: 0.42, shine: 0.45 }),
    lock(path('-6,-250 -30,-216 -44,-160 -40,-110 -52,-70'), 32, { peak: 0.42, shine: 0.46 }),
    lock(path('-16,-246 -8,-200 -10,-150 -8,-110 -24,-74'), 30, { peak: 0.42, shine: 0.46 }),
  ],
  wisps: [path('30,-262 100,-276 170,-240 214,-176'), path('96,60 104,100 92,130 98,166')],
};

const wisps: Path[] = [
  path('-10,-240 -64,-224 -106,-160 -114,-80'),
  path('60,-252 130,-258 190,-216 222,-170'),
  path('-30,-180 -22,-110 -34,-50 -22,4'),
  path('130,-60 128,10 140,70 118,132'),
  path('190,60 186,120 170,150 176,190'),
];

const frame = '#2b3440';
const glasses = (head: Head): string => {
  const at = (x: number, y: number, out = 13): Knot => head.on(x, y, out);
  const lens = (side: number): string => {
    const rim: Path = [
      at(side * 14, -20),
      at(side * 48, -25),
      at(side * 96, -20),
      at(side * 106, -4),
      at(side * 99, 28),
      at(side * 76, 40),
      at(side * 38, 39),
      at(side * 17, 26),
      at(side * 11, 0),
    ];
    const [x] = at(side * 56, 0);
    return [
      `<path d="${curve(rim, true)}" fill="none" stroke="#7a3c48" stroke-opacity=".35" stroke-width="4" transform="translate(3 7)"/>`,
      inside(
        rim,
        `<path d="M${x - 10} -40L${x + 16} -40L${x - 22} 60L${x - 48} 60Z" fill="#fff" fill-opacity=".16"/><path d="M${x + 24} -40L${x + 30} -40L${x - 8} 60L${x - 14} 60Z" fill="#fff" fill-opacity=".14"/>`,
      ),
      `<path d="${curve(rim, true)}" fill="none" stroke="${frame}" stroke-width="3.2"/>`,
      stroke(rim.slice(0, 4), 5.4, frame, 0.5, 0.4),
    ].join('');
  };
  /** The arm runs back to the ear, on every side we see. */
  const arm = (side: number): string =>
    side * head.sin < -0.25
      ? ''
      : stroke(
          [at(side * 105, -12), head.see([side * 124, -14, 20]), head.see([side * 126, -16, -6])],
          5,
          frame,
          0.3,
          0.7,
        );
  return [
    lens(-1),
    lens(1),
    stroke([at(-13, -9), at(0, -15, 20), at(13, -9)], 4.4, frame, 0.5, 0.7),
    arm(-1),
    arm(1),
  ].join('');
};

/** From the side the lenses are two narrow rings, one before the other. */
const glassesAside = (side: Side): string => {
  const ring = (x: number, wide: number): Path =>
    side.path([
      [x, -24],
      [x + wide, -16],
      [x + wide + 3, 8],
      [x + wide + 1, 32],
      [x + 5, 39],
      [x - wide + 3, 30],
      [x - wide, 6],
      [x - wide, -16],
    ]);
  const near = ring(-84, 7);
  return [
    stroke(
      side.path([
        [-98, -20],
        [-100, 4],
        [-95, 22],
      ]),
      3,
      frame,
      0.5,
      0.4,
    ),
    stroke(
      side.path([
        [-86, -12],
        [-94, -15],
        [-99, -10],
      ]),
      4,
      frame,
      0.5,
      0.6,
    ),
    shape(near, '#ffffff', 'fill-opacity=".3"'),
    `<path d="${curve(near, true)}" fill="none" stroke="${frame}" stroke-width="3.2"/>`,
    stroke(
      side.path([
        [-78, -11],
        [-20, -14],
        [50, -17],
      ]),
      9,
      '#7a3c48',
      0.4,
      0.4,
      'fill-opacity=".22" transform="translate(0 7)"',
    ),
    stroke(
      side.path([
        [-80, -13],
        [-20, -15],
        [52, -18],
        [70, 2],
      ]),
      5,
      frame,
      0.3,
      0.7,
    ),
  ].join('');
};

/** The ribbon that ties the hair at the nape. */
const bow = ([x, y]: Knot): string => {
  const band: Path = move(path('-20,-10 0,-20 16,-6 18,12 0,20 -16,10'), x, y);
  return [
    shape(band, '#0a2426', 'transform="translate(1.4 1.6)"'),
    shape(band, '#c9a35a'),
    stroke(move(path('-14,-2 0,-10 12,-2'), x, y), 4, '#fff0bc', 0.4),
  ].join('');
};
const ribbonAt = carryKnot([206, 114], 35, 'long');
const ribbon = (head: Head): string => {
  if (Math.abs(head.yaw) < 22) return '';
  const [side, down, back] = ribbonAt;
  return bow(seeHair(head, [head.yaw < 0 ? -side : side, down, back]));
};
const ribbonAside = (side: Side): string => bow(side.hang([[198, 112]])[0] as Knot);

export const halden: Person = {
  face,
  hair: {
    colours,
    nape: 96,
    hairline: path('-117,-22 -110,-72 -90,-116 -48,-146 4,-160 28,-186 48,-158 84,-116 108,-72 117,-22'),
    around: [...tied(carry(tail, 'long')), ...both(carry(over, 'short'))],
    fringe: carry(fringe, 'short'),
    wisps: carryLines(wisps, 'short'),
    aside: [aside],
  },
  worn: glasses,
  clip: ribbon,
  wornAside: glassesAside,
  clipAside: ribbonAside,
  pit: [108, 300],
};
