/** Varen, the fire mage: hair like a flame, a red coat with a gold edge. */

import type { SideHair } from '../character';
import type { Features } from '../features';
import { type Path, path } from '../geometry';
import { crown, type HairColours, type Lock, lock } from '../hair';
import type { Person } from '../portrait';
import { both, carry, carryLines } from '../scalp';
import { man } from '../skull';

const face: Features = {
  skull: man,
  complexion: {
    light: '#ffeedd',
    skin: '#fbd6ba',
    shade: '#de8f78',
    deep: '#ab5a5c',
    edge: '#f2785a',
    line: '#5c2226',
    lips: '#cc5a55',
  },
  iris: { dark: '#6a2408', colour: '#d9781c', light: '#ffd65c' },
  lash: '#3a1016',
  brow: { colour: '#7e1a1a', thick: 12, arch: 0, gentle: 0.15 },
  eye: { tall: 0.84, wide: 1, tilt: 7, iris: 1, lashes: 1, wing: 0 },
  nose: { size: 1, tip: 62 },
  mouth: { y: 119, wide: 1, full: 0 },
  neck: 78,
};

const colours: HairColours = {
  root: '#9a1822',
  colour: '#cf2c22',
  tip: '#f9702c',
  shade: '#6c0f24',
  shine: '#ff9a6a',
  line: '#43081a',
};

const behind: Lock[] = [
  lock(path('200,-60 214,30 198,90 222,150'), 48, { dark: 0.5 }),
  lock(path('180,-40 196,50 178,120 196,182'), 52, { dark: 0.6 }),
  lock(path('160,-20 170,70 156,130 164,190'), 46, { dark: 0.75 }),
];

const side: Lock[] = [
  // the back of the head, from the nape up
  lock(path('140,-190 206,-90 214,20 196,84 232,142'), 58, { dark: 0.35 }),
  lock(path('136,-200 220,-120 238,-20 228,44 272,84'), 62, { dark: 0.25 }),
  lock(path('132,-206 220,-160 248,-70 248,-10 292,16'), 54, { dark: 0.1, shine: 0.36 }),
  lock(path('126,-206 186,-130 204,-30 186,40 206,104'), 66, { dark: 0.05, shine: 0.37 }),
  lock(path('150,-190 206,-120 216,-50 210,10 236,50'), 26, { shine: 0.4 }),
  // over the ear
  lock(path('110,-206 168,-136 182,-56 170,-10 186,34'), 48, { shine: 0.4 }),
  lock(path('92,-206 136,-146 148,-66 134,-14 116,34'), 36, { shine: 0.42 }),
];

const top: Lock[] = [
  lock(path('130,-206 204,-204 240,-160 258,-126 292,-118'), 46, { shine: 0.37 }),
  lock(path('120,-214 190,-226 228,-196 252,-182 284,-194'), 44, { shine: 0.37 }),
  lock(path('100,-220 160,-250 204,-234 230,-226 260,-246'), 38, { shine: 0.37 }),
  lock(path('60,-226 120,-262 166,-256 190,-258 214,-280'), 34, { shine: 0.37 }),
];

const fringe: Lock[] = [
  // the hairline, seen in the parting
  lock(path('70,-220 60,-170 40,-124'), 26, { dark: 0.3 }),
  lock(path('84,-220 78,-170 66,-118'), 26, { dark: 0.3 }),
  lock(path('60,-232 46,-184 46,-132'), 36, { dark: 0.3 }),
  lock(path('50,-220 28,-180 22,-132'), 26, { dark: 0.3 }),
  // to the right of the parting
  lock(path('142,-222 160,-176 152,-104 126,-50 88,-12'), 54, { shine: 0.37 }),
  lock(path('118,-230 130,-186 126,-130 104,-88 70,-58'), 46, { shine: 0.39 }),
  lock(path('92,-234 104,-196 94,-150 62,-108'), 42, { peak: 0.46, shine: 0.44 }),
  // to the left, over the forehead; two flames leave the mass
  lock(path('60,-250 -40,-256 -86,-216 -108,-186 -142,-176'), 40, { peak: 0.4, shine: 0.47 }),
  lock(path('40,-240 -60,-214 -100,-150 -118,-112 -152,-96'), 44, { peak: 0.46, shine: 0.5 }),
  lock(path('150,-222 40,-272 -58,-232 -102,-144 -102,-78 -132,-30'), 64, { peak: 0.44, shine: 0.5 }),
  lock(path('110,-230 4,-250 -70,-174 -92,-90 -78,-40 -92,6'), 44, { peak: 0.46, shine: 0.48 }),
  lock(path('134,-226 34,-262 -44,-204 -70,-120 -54,-66 -62,-30'), 64, { peak: 0.46, shine: 0.5 }),
  lock(path('90,-230 16,-228 -36,-150 -36,-92 -16,-46 -20,-2'), 26, { peak: 0.46, shine: 0.46 }),
  lock(path('116,-230 44,-250 -16,-184 -26,-116 -4,-70 26,-46'), 58, { peak: 0.46, shine: 0.48 }),
  lock(path('98,-234 60,-242 20,-186 8,-136 28,-98'), 42, { peak: 0.48, shine: 0.48 }),
];

const aside: SideHair = {
  mass: path(
    '-62,-196 -42,-236 10,-266 80,-277 146,-262 196,-210 216,-140 214,-70 194,10 176,80 160,130 128,96 96,60 84,10 60,-20 36,-30 26,-64 2,-96 -36,-132',
  ),
  around: [
    ...crown,
    // the nape
    lock(path('150,-20 172,40 166,96 196,150'), 46, { dark: 0.5 }),
    lock(path('120,-30 140,40 130,100 152,160'), 48, { dark: 0.55 }),
    lock(path('92,-30 108,30 102,76 116,118'), 40, { dark: 0.55 }),
    // the back of the head, in flames
    lock(path('130,-190 204,-100 216,-6 206,58 246,104'), 62, { dark: 0.3 }),
    lock(path('128,-200 222,-140 240,-50 238,10 284,44'), 60, { dark: 0.2, shine: 0.36 }),
    lock(path('120,-210 212,-190 246,-116 256,-56 300,-44'), 54, { dark: 0.1, shine: 0.36 }),
    lock(path('110,-216 196,-226 236,-176 258,-134 298,-136'), 48, { shine: 0.36 }),
    lock(path('100,-226 170,-254 214,-226 242,-204 276,-218'), 42, { shine: 0.37 }),
    lock(path('84,-232 140,-272 184,-262 208,-256 234,-278'), 34, { shine: 0.37 }),
    lock(path('116,-206 180,-120 184,-30 166,36 190,92'), 64, { dark: 0.06, shine: 0.36 }),
    lock(path('110,-210 152,-130 156,-50 132,14 148,66'), 60, { shine: 0.37 }),
    lock(path('104,-214 124,-140 124,-70 98,-16 100,34'), 52, { shine: 0.38 }),
    lock(path('96,-216 92,-150 92,-90 64,-40 62,6'), 46, { shine: 0.39 }),
  ],
  fringe: [
    // before the ear
    lock(path('88,-216 60,-156 52,-90 34,-30 38,36'), 40, { shine: 0.38 }),
    lock(path('88,-222 34,-170 22,-110 12,-62 -8,-26'), 46, { shine: 0.42 }),
    lock(path('90,-226 20,-216 -14,-150 -16,-100 -44,-62'), 52, { shine: 0.45 }),
    // over the forehead, away from it at the tip
    lock(path('96,-236 12,-258 -56,-226 -92,-196 -130,-194'), 42, { peak: 0.42, shine: 0.46 }),
    lock(path('100,-228 0,-256 -70,-196 -94,-142 -136,-122'), 52, { peak: 0.46, shine: 0.48 }),
    lock(path('100,-226 6,-240 -52,-176 -72,-112 -108,-70'), 56, { peak: 0.46, shine: 0.48 }),
    lock(path('94,-226 20,-228 -28,-164 -44,-104 -70,-66'), 44, { peak: 0.46, shine: 0.46 }),
  ],
  wisps: [path('40,-252 100,-284 150,-290 180,-306'), path('-40,-220 -86,-176 -110,-110 -132,-84')],
};

const wisps: Path[] = [
  path('-60,-222 -104,-166 -118,-90 -140,-52'),
  path('60,-264 110,-284 150,-286 176,-300'),
  path('-40,-150 -52,-80 -30,-30 -34,12'),
  path('210,-110 262,-70 276,-30 304,-18'),
  path('200,40 226,90 222,130 250,168'),
  path('120,-110 122,-60 104,-20 104,22'),
];

export const varen: Person = {
  face,
  hair: {
    colours,
    nape: 70,
    around: both(carry([...behind, ...side, ...top], 'short')),
    fringe: carry(fringe, 'short'),
    wisps: carryLines(wisps, 'short'),
    aside: [aside],
  },
  pit: [108, 300],
};
