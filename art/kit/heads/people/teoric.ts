/** Teoric, the player: hair like frost, cool eyes, headphones that never leave him. */
import type { SideHair } from '../character';
import type { Features } from '../features';
import { type Path, path } from '../geometry';
import { crown, type HairColours, type Lock, lock } from '../hair';
import type { Person } from '../portrait';
import { both, carry, carryLines } from '../scalp';
import { man, reshape } from '../skull';

const face: Features = {
  skull: reshape(man, 0.95, 2),
  complexion: {
    light: '#fff3ea',
    skin: '#f9dccd',
    shade: '#cf9490',
    deep: '#94627a',
    edge: '#ee8678',
    line: '#463048',
    lips: '#c0626a',
  },
  iris: { dark: '#123a7a', colour: '#3a86d0', light: '#b4ecff' },
  lash: '#1c2440',
  brow: { colour: '#6c7c9a', thick: 9, arch: -1, gentle: 0.3 },
  eye: { tall: 0.8, wide: 1, tilt: 4, iris: 1, lashes: 1, wing: 0 },
  nose: { size: 0.96, tip: 62 },
  mouth: { y: 120, wide: 0.97, full: 0 },
  neck: 76,
};

const colours: HairColours = {
  root: '#8fa6c4',
  colour: '#b6cbe0',
  tip: '#dcebf6',
  shade: '#566a94',
  shine: '#ffffff',
  line: '#2c3a60',
};

const over: Lock[] = [
  lock(path('140,-214 214,-160 240,-76 228,0 244,62'), 60, { dark: 0.2 }),
  lock(path('132,-218 198,-140 216,-50 202,22 212,88'), 62, { dark: 0.1, shine: 0.36 }),
  lock(path('126,-222 174,-140 190,-50 178,14 184,70'), 56, { shine: 0.37 }),
  lock(path('120,-226 152,-150 164,-70 152,-14 156,26'), 44, { shine: 0.38 }),
  lock(path('130,-226 196,-222 232,-176 252,-130 272,-112'), 44, { shine: 0.4 }),
  lock(path('100,-240 162,-262 206,-238 236,-206 262,-200'), 40, { shine: 0.4 }),
];

const fringe: Lock[] = [
  lock(path('130,-230 150,-184 146,-110 130,-40 106,30'), 46, { shine: 0.36 }),
  lock(path('136,-232 40,-272 -54,-230 -102,-144 -104,-60 -120,-8'), 60, { shine: 0.47 }),
  lock(path('126,-234 24,-264 -56,-200 -86,-116 -76,-50 -84,10'), 50, { shine: 0.47 }),
  lock(path('118,-234 132,-196 122,-130 108,-70 84,-22'), 54, { shine: 0.38 }),
  lock(path('116,-236 20,-262 -40,-190 -62,-112 -46,-60 -54,-36'), 58, { shine: 0.46 }),
  lock(path('110,-238 112,-204 96,-150 76,-104 48,-74'), 40, { shine: 0.42 }),
  lock(path('104,-238 84,-222 62,-170 44,-124 50,-88'), 34, { shine: 0.44 }),
  lock(path('110,-238 30,-256 -16,-180 -30,-106 -14,-48 -28,14'), 44, { shine: 0.46 }),
  lock(path('104,-238 48,-246 8,-176 -4,-110 12,-66 36,-44'), 56, { shine: 0.46 }),
  lock(path('98,-238 64,-236 36,-180 20,-130 26,-100'), 24, { shine: 0.46 }),
];

const aside: SideHair = {
  mass: path(
    '-62,-196 -42,-236 10,-266 80,-277 146,-262 196,-210 216,-140 214,-70 196,10 176,60 140,80 100,50 84,10 60,-20 36,-30 26,-64 2,-96 -36,-132',
  ),
  around: [
    ...crown,
    lock(path('150,-120 190,-40 176,30 186,88'), 56, { dark: 0.4 }),
    lock(path('120,-110 146,-30 134,36 138,84'), 54, { dark: 0.4 }),
    lock(path('130,-220 214,-160 236,-70 222,0 236,58'), 60, { dark: 0.2 }),
    lock(path('124,-226 190,-150 204,-60 190,10 200,70'), 62, { dark: 0.1, shine: 0.36 }),
    lock(path('118,-230 164,-150 172,-66 154,0 162,58'), 58, { shine: 0.37 }),
    lock(path('112,-232 134,-150 140,-74 116,-16 122,36'), 56, { shine: 0.38 }),
    lock(path('108,-234 108,-150 108,-84 80,-30 82,18'), 50, { shine: 0.39 }),
    lock(path('116,-236 186,-238 230,-184 250,-136 270,-120'), 44, { shine: 0.4 }),
    lock(path('96,-246 156,-270 202,-246 234,-212 260,-208'), 40, { shine: 0.4 }),
  ],
  fringe: [
    lock(path('104,-236 74,-170 66,-100 46,-36 50,34'), 44, { shine: 0.38 }),
    lock(path('104,-238 46,-180 34,-110 20,-50 8,6'), 46, { shine: 0.42 }),
    lock(path('110,-240 30,-224 0,-150 -6,-90 -22,-44'), 50, { shine: 0.44 }),
    lock(path('112,-240 8,-264 -68,-220 -104,-144 -100,-72 -116,-20'), 50, { shine: 0.47 }),
    lock(path('110,-240 10,-256 -52,-190 -78,-116 -72,-58 -88,-16'), 54, { shine: 0.47 }),
    lock(path('106,-238 20,-240 -28,-170 -44,-104 -40,-58 -56,-24'), 48, { shine: 0.46 }),
  ],
  wisps: [path('40,-264 96,-290 140,-286 166,-298'), path('-40,-222 -92,-170 -116,-100 -122,-64')],
};

const wisps: Path[] = [
  path('60,-262 110,-286 150,-280 172,-290'),
  path('-60,-216 -104,-160 -116,-90 -128,-60'),
  path('20,-150 2,-100 14,-50 4,2'),
];

export const teoric: Person = {
  face,
  hair: {
    colours,
    nape: 62,
    around: both(carry(over, 'short')),
    fringe: carry(fringe, 'short'),
    wisps: carryLines(wisps, 'short'),
    aside: [aside],
  },
  pit: [108, 300],
};
