/** Lira: quick, ironic, tender. Long brown hair, tucked behind one ear and held by the key of a keyboard. */

import type { Side } from '../aside/side';
import type { SideHair } from '../character';
import type { Features } from '../features';
import { type Knot, type Path, path } from '../geometry';
import { crown, type HairColours, type Lock, lock } from '../hair';
import type { Person } from '../portrait';
import { both, carry, carryLines } from '../scalp';
import { type Head, woman } from '../skull';

const face: Features = {
  skull: woman,
  complexion: {
    light: '#fff2e6',
    skin: '#fcdcc6',
    shade: '#e6a08a',
    deep: '#b9686c',
    edge: '#f88d74',
    line: '#5e2830',
    lips: '#d9505a',
  },
  iris: { dark: '#4a1e10', colour: '#a05a28', light: '#f4b964' },
  lash: '#2c1016',
  brow: { colour: '#643222', thick: 9.5, arch: 0, gentle: 0.95 },
  eye: { tall: 1.14, wide: 0.96, tilt: 2, iris: 1.14, lashes: 1.05, wing: 0.28 },
  nose: { size: 0.56, tip: 50 },
  mouth: { y: 101, wide: 0.98, full: 0.5 },
  neck: 54,
};

const colours: HairColours = {
  root: '#4e2618',
  colour: '#84482a',
  tip: '#b06c40',
  shade: '#38161a',
  shine: '#f0b884',
  line: '#280e14',
};

/** The back of the head, drawn in three-quarter view and the same on both sides. */
const back: Lock[] = [
  lock(path('88,-250 146,-234 196,-178 222,-90 226,20 240,130'), 58, { dark: 0.1, shine: 0.4, peak: 0.5 }),
  lock(path('96,-236 178,-182 214,-96 212,14 232,130 200,250 234,380'), 88, {
    dark: 0.4,
    shine: 0.2,
    peak: 0.5,
  }),
  lock(path('90,-240 160,-196 202,-112 206,-6 212,120 230,230 198,360'), 76, {
    dark: 0.2,
    shine: 0.22,
    peak: 0.5,
  }),
];

/** Tucked behind the near ear. */
const tucked: Lock[] = [
  lock(path('176,-50 184,24 172,110 186,210 160,300'), 56, { dark: 0.7 }),
  lock(path('86,-242 150,-200 198,-118 208,-16 202,100 216,220 178,330 190,420'), 66, {
    dark: 0.06,
    shine: 0.21,
    peak: 0.5,
  }),
  lock(path('80,-244 138,-202 184,-124 202,-34 192,70 196,180 152,290 164,372'), 56, {
    shine: 0.225,
    peak: 0.5,
  }),
  lock(path('74,-246 126,-202 172,-130 196,-50 186,40 176,130 192,220'), 42, { shine: 0.27, peak: 0.46 }),
  lock(path('68,-244 112,-200 154,-140 186,-80 192,0'), 46, { shine: 0.42, peak: 0.5 }),
  lock(path('60,-240 96,-196 130,-146 164,-100 190,-50'), 42, { shine: 0.46, peak: 0.5 }),
  lock(path('60,-240 104,-190 132,-130 146,-76 170,-30'), 40, { shine: 0.47, peak: 0.5 }),
];

/** Falls freely on the other side, drawn from in front. */
const loose: Lock[] = [
  lock(path('70,-250 -30,-210 -74,-90 -78,50 -96,180 -62,300 -96,410'), 84, {
    dark: 0.25,
    shine: 0.22,
    peak: 0.5,
  }),
  lock(path('66,-250 -16,-214 -62,-100 -68,40 -50,160 -80,280 -50,380'), 66, {
    dark: 0.1,
    shine: 0.235,
    peak: 0.5,
  }),
  lock(path('62,-250 4,-220 -42,-126 -58,-10 -40,90 -62,190 -36,280'), 44, { shine: 0.27, peak: 0.46 }),
  lock(path('64,-250 10,-224 -32,-140 -50,-50 -42,30 -54,110'), 30, { shine: 0.36, peak: 0.44 }),
];

const fringe: Lock[] = [
  lock(path('100,-250 10,-262 -62,-206 -94,-120 -92,-50 -112,6'), 50, { peak: 0.44, shine: 0.42 }),
  lock(path('96,-250 8,-256 -52,-196 -82,-116 -78,-50 -94,-4'), 50, { peak: 0.46, shine: 0.45 }),
  lock(path('92,-250 16,-250 -36,-190 -64,-116 -58,-58 -76,-16'), 48, { peak: 0.48, shine: 0.47 }),
  lock(path('88,-248 28,-244 -16,-188 -42,-116 -34,-62 -50,-22'), 46, { peak: 0.48, shine: 0.48 }),
  lock(path('60,-244 84,-196 104,-140 104,-84 122,-40'), 36, { peak: 0.46, shine: 0.46 }),
  lock(path('84,-246 42,-234 6,-184 -18,-118 -8,-70 -22,-36'), 42, { peak: 0.48, shine: 0.49 }),
  lock(path('80,-246 54,-228 26,-180 8,-122 20,-78 10,-46'), 36, { peak: 0.48, shine: 0.5 }),
  // the short ones that never stay where they belong
  lock(path('76,-244 70,-206 56,-160 40,-118 50,-74'), 28, { peak: 0.46, shine: 0.5 }),
  lock(path('74,-244 84,-204 84,-160 70,-120 78,-92'), 24, { peak: 0.46, shine: 0.5 }),
  // before the ear
  lock(path('60,-236 100,-196 128,-130 126,-50 140,30 122,104'), 20, { peak: 0.4, shine: 0.38 }),
];

/** The bangs from the side: full, soft, down to the brow. */
const bangs: Lock[] = [
  lock(path('96,-246 14,-264 -64,-218 -104,-146 -98,-74 -114,-24'), 48, { peak: 0.45, shine: 0.44 }),
  lock(path('92,-246 16,-252 -48,-200 -84,-130 -78,-66 -94,-26'), 50, { peak: 0.46, shine: 0.46 }),
  lock(path('88,-248 20,-244 -26,-186 -58,-120 -54,-68 -70,-32'), 48, { peak: 0.47, shine: 0.47 }),
  lock(path('84,-246 28,-232 -6,-176 -32,-116 -30,-68 -46,-34'), 42, { peak: 0.47, shine: 0.48 }),
];
const mass = path(
  '-62,-196 -42,-236 10,-266 80,-277 146,-262 196,-210 216,-140 216,-70 218,30 222,140 220,260 170,320 120,260 112,150 96,60 84,10 60,-20 36,-30 26,-64 2,-96 -36,-132',
);
const aside: SideHair = {
  mass,
  wisps: [path('50,-266 130,-274 196,-224 228,-140'), path('200,60 232,150 222,250 262,340')],
  tucked: true,
  behind: [lock(path('40,60 30,160 10,240 24,330'), 70, { dark: 0.75 })],
  around: [
    ...crown,
    lock(path('100,-250 190,-226 228,-130 214,0 222,120 254,240 222,340 250,430'), 76, {
      dark: 0.3,
      peak: 0.5,
      shine: 0.21,
    }),
    lock(path('96,-250 170,-210 208,-110 194,0 200,120 232,230 196,340 214,450'), 76, {
      dark: 0.14,
      peak: 0.5,
      shine: 0.215,
    }),
    lock(path('92,-250 146,-200 182,-110 172,0 174,120 204,240 166,350 178,440'), 70, {
      peak: 0.5,
      shine: 0.22,
    }),
    lock(path('88,-250 122,-190 154,-110 148,-10 146,100 170,220 128,330 136,420'), 60, {
      peak: 0.5,
      shine: 0.225,
    }),
    lock(path('84,-248 100,-186 124,-116 128,-30 116,80 136,180 96,280 104,360'), 50, {
      peak: 0.48,
      shine: 0.26,
    }),
    lock(path('64,-236 14,-166 12,-96 44,-46 100,-22'), 44, { dark: 0.3, peak: 0.5 }),
    lock(path('80,-246 76,-180 96,-110 108,-50 98,20'), 44, { shine: 0.42, peak: 0.5 }),
    lock(path('76,-246 50,-180 66,-110 88,-66 96,-24'), 42, { shine: 0.45, peak: 0.5 }),
    lock(path('72,-244 26,-180 34,-110 62,-66 88,-44'), 42, { shine: 0.46, peak: 0.5 }),
  ],
  fringe: [
    lock(path('80,-244 30,-190 6,-130 16,-50 26,30 8,104'), 20, { peak: 0.4, shine: 0.4 }),
    ...bangs,
    lock(path('80,-246 36,-220 12,-170 -8,-120 -4,-76 -18,-44'), 34, { peak: 0.48, shine: 0.49 }),
  ],
};
/** The other side falls freely over the ear. */
const free: SideHair = {
  mass,
  wisps: [...(aside.wisps as Path[]), path('56,-220 82,-110 60,0 84,110 60,220')],
  behind: aside.behind as readonly Lock[],
  around: [
    ...aside.around.slice(0, 6),
    lock(path('84,-248 100,-186 122,-100 114,0 116,110 136,220 92,320 104,410'), 62, {
      peak: 0.5,
      shine: 0.24,
    }),
    lock(path('82,-248 70,-186 88,-100 80,0 80,110 100,210 52,310 64,390'), 62, {
      peak: 0.5,
      dark: 0.2,
      shine: 0.25,
    }),
    lock(path('80,-246 44,-190 56,-110 48,-10 46,90 62,180 14,270 26,340'), 54, { peak: 0.48, shine: 0.27 }),
  ],
  fringe: [
    lock(path('80,-246 24,-200 22,-120 20,-30 30,50 14,120 24,176'), 34, { peak: 0.44, shine: 0.34 }),
    ...bangs,
    lock(path('80,-246 36,-220 8,-170 -10,-120 -4,-70 -14,-30'), 40, { peak: 0.48, shine: 0.48 }),
  ],
};

const wisps = [
  path('-30,-70 -36,-30 -22,0 -26,26'),
  path('-10,-246 -70,-214 -108,-150 -112,-84'),
  path('80,-258 150,-254 204,-206 238,-140'),
  path('110,-170 122,-90 116,-20 126,50'),
];

/** A key with its letter, where the hair is tucked back. */
const key = ([x, y]: Knot, turn: number, wide: number): string =>
  [
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${wide * 0.86} 0.86)">`,
    '<rect x="-25" y="-21" width="54" height="54" rx="10" fill="#3a1c28" fill-opacity=".7"/>',
    '<rect x="-26" y="-25" width="52" height="52" rx="10" fill="#b9b4c8"/>',
    '<rect x="-20" y="-24" width="40" height="40" rx="7" fill="#fbf8ff"/>',
    '<path d="M-8 9V-16H2C14 -16 14 -2 3 -2H-8M2 -2L11 9" fill="none" stroke="#e2413c" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>',
    '</g>',
  ].join('');

const clip = (head: Head): string => {
  const at = head.see([134, -112, 18]);
  const [ux] = head.see([130, -112, 44]);
  return head.sin < -0.2 ? '' : key(at, 18, Math.max(0.25, Math.min(1, (at[0] - ux) / 15 + 0.2)));
};
const clipAside = (side: Side): string => (side.way > 0 ? key(side.at(30, -112), 14 + side.pitch, 1) : '');

export const lira: Person = {
  face,
  hair: {
    colours,
    nape: 70,
    falls: 300,
    around: [...both(carry(back, 'long')), ...carry(loose, 'long', 0), ...carry(tucked, 'long')],
    fringe: carry(fringe, 'short'),
    wisps: carryLines(wisps, 'long'),
    aside: [aside, free],
  },
  clip,
  clipAside,
  pit: [100, 262],
};
