/** Mirela: long raspberry waves, and one strand that is out of place on purpose. */
import type { Side } from '../aside/side';
import type { SideHair } from '../character';
import type { Features } from '../features';
import { type Knot, path } from '../geometry';
import { crown, type HairColours, type Lock, lock } from '../hair';
import type { Person } from '../portrait';
import { both, carry, carryLines } from '../scalp';
import { type Head, reshape, woman } from '../skull';

const face: Features = {
  skull: reshape(woman, 0.95, 3),
  complexion: {
    light: '#fff1ea',
    skin: '#fbd9cc',
    shade: '#dd9490',
    deep: '#a85a6c',
    edge: '#f07f78',
    line: '#541c34',
    lips: '#b92448',
  },
  iris: { dark: '#3a1456', colour: '#9448b0', light: '#ecbcf6' },
  lash: '#260a1c',
  brow: { colour: '#66285a', thick: 8, arch: 3, gentle: 0.3 },
  eye: { tall: 0.98, wide: 1, tilt: 9, iris: 1.06, lashes: 1.2, wing: 1 },
  nose: { size: 0.62, tip: 53 },
  mouth: { y: 104, wide: 0.94, full: 1 },
  neck: 51,
};

const colours: HairColours = {
  root: '#561a42',
  colour: '#943a70',
  tip: '#c85e94',
  shade: '#3a1036',
  shine: '#ffb5d2',
  line: '#2a0a28',
};

/** Waves, drawn from in front; the other side is their mirror. */
const waves: Lock[] = [
  lock(path('70,-252 170,-224 228,-110 210,20 252,140 206,260 256,380 216,470'), 92, {
    dark: 0.35,
    shine: 0.19,
    peak: 0.52,
  }),
  lock(path('70,-252 160,-222 216,-120 206,0 226,110 252,210 206,330 236,430'), 74, {
    dark: 0.15,
    shine: 0.2,
    peak: 0.52,
  }),
  lock(path('72,-252 150,-220 206,-130 218,-20 202,90 232,200 190,310 212,400'), 66, {
    shine: 0.21,
    peak: 0.52,
  }),
  lock(path('72,-252 140,-216 194,-136 212,-40 200,50 218,150 176,250 192,330'), 54, {
    shine: 0.235,
    peak: 0.5,
  }),
  lock(path('72,-252 132,-214 182,-142 204,-60 194,20 206,100 172,180 186,250'), 42, {
    shine: 0.28,
    peak: 0.48,
  }),
];

/** The back of the head, drawn in three-quarter view. */
const back: Lock[] = [
  lock(path('88,-250 146,-234 196,-178 220,-90 212,20 242,130'), 62, { dark: 0.05, shine: 0.4, peak: 0.5 }),
  lock(path('100,-236 182,-180 214,-90 206,20 244,130 204,250 244,380 210,470'), 92, {
    dark: 0.15,
    shine: 0.19,
    peak: 0.52,
  }),
  lock(path('94,-240 164,-194 204,-108 196,10 226,110 206,220 226,330 190,430'), 78, {
    dark: 0,
    shine: 0.2,
    peak: 0.52,
  }),
];

/** A curtain that opens over the forehead, drawn from in front. */
const fringe: Lock[] = [
  lock(path('84,-252 36,-206 -14,-140 -40,-66 -38,10 -66,80 -44,150'), 40, { peak: 0.44, shine: 0.34 }),
  lock(path('86,-252 50,-206 8,-146 -22,-80 -30,-16 -62,34'), 42, { peak: 0.46, shine: 0.42 }),
  lock(path('88,-252 64,-204 30,-148 -2,-92 -20,-40 -54,-6'), 40, { peak: 0.46, shine: 0.46 }),
  lock(path('90,-252 76,-200 52,-150 22,-108 -6,-72 -36,-54'), 34, { peak: 0.46, shine: 0.5 }),
  // one strand is out of place, on purpose
  lock(path('92,-252 96,-206 90,-160 66,-114 72,-66 56,-30'), 17, { peak: 0.42, shine: 0.5 }),
  lock(path('94,-252 102,-206 106,-166 92,-122 102,-90'), 18, { peak: 0.42, shine: 0.54 }),
  lock(path('102,-252 148,-206 186,-140 204,-66 196,10 222,80 198,160'), 40, { peak: 0.44, shine: 0.34 }),
  lock(path('100,-252 136,-206 168,-146 190,-80 190,-10 218,40'), 42, { peak: 0.46, shine: 0.42 }),
  lock(path('98,-252 122,-204 148,-148 172,-94 184,-40 212,-8'), 40, { peak: 0.46, shine: 0.46 }),
  lock(path('94,-252 108,-200 126,-152 150,-112 172,-78 198,-62'), 32, { peak: 0.46, shine: 0.5 }),
];

const wisps = [
  path('40,-262 -20,-244 -66,-180 -80,-110'),
  path('110,-264 170,-244 214,-180 234,-110'),
  path('196,10 216,80 190,150 214,210'),
];

/** From the side: swept back from the forehead, in waves over the ear and the shoulder. */
const aside: SideHair = {
  mass: path(
    '-56,-186 -42,-236 10,-266 80,-277 146,-262 196,-210 216,-140 214,-70 210,30 224,140 214,260 170,320 110,260 96,150 70,60 56,10 40,-30 26,-70 4,-110 -26,-150',
  ),
  behind: [lock(path('30,60 20,150 40,220 0,300 20,380'), 70, { dark: 0.75 })],
  around: [
    ...crown,
    lock(path('60,-256 186,-236 230,-130 206,-10 246,100 212,220 264,340 226,450'), 84, {
      dark: 0.3,
      peak: 0.52,
      shine: 0.2,
    }),
    lock(path('44,-254 160,-220 206,-110 184,0 220,110 184,230 230,340 190,450'), 80, {
      dark: 0.12,
      peak: 0.52,
      shine: 0.2,
    }),
    lock(path('28,-252 128,-206 180,-104 156,0 192,110 150,220 190,330 150,430'), 76, {
      peak: 0.52,
      shine: 0.21,
    }),
    lock(path('12,-250 94,-196 148,-104 124,-6 158,100 112,206 150,310 108,400'), 68, {
      peak: 0.52,
      shine: 0.22,
    }),
    lock(path('-4,-246 62,-190 114,-104 92,-10 122,90 74,190 108,290 66,370'), 62, {
      dark: 0.1,
      peak: 0.5,
      shine: 0.235,
    }),
  ],
  fringe: [
    lock(path('-16,-242 34,-186 82,-104 60,-16 84,76 36,166 62,250 26,320'), 52, { peak: 0.5, shine: 0.25 }),
    lock(path('-26,-238 10,-180 52,-106 34,-30 52,40 14,104 26,160'), 42, { peak: 0.48, shine: 0.32 }),
    lock(path('-36,-230 -12,-176 24,-116 16,-56 36,-6 6,40'), 36, { peak: 0.46, shine: 0.38 }),
    // one strand is out of place, on purpose
    lock(path('-30,-236 -70,-206 -92,-160 -78,-110 -94,-60 -78,-26'), 17, { peak: 0.42, shine: 0.46 }),
    lock(path('-24,-238 -52,-196 -60,-150 -46,-110 -58,-74'), 18, { peak: 0.42, shine: 0.5 }),
  ],
  wisps: [path('50,-266 130,-274 196,-224 230,-140'), path('70,60 96,130 50,210 78,280')],
};

/** A beauty mark under the eye. */
const dot = ([x, y]: Knot): string => `<ellipse cx="${x}" cy="${y}" rx="2.8" ry="2.8" fill="#5a2030"/>`;
const mark = (head: Head): string => dot(head.on(74, 38, 2));
const markAside = (side: Side): string => (side.way > 0 ? dot(side.at(-38, 38)) : '');

export const mirela: Person = {
  face,
  hair: {
    colours,
    nape: 70,
    falls: 320,
    hairline: path(
      '-117,-22 -110,-76 -88,-118 -46,-146 -4,-160 16,-182 38,-158 60,-144 92,-112 110,-74 117,-22',
    ),
    around: both([...carry(back, 'long'), ...carry(waves, 'long', 0)]),
    fringe: carry(fringe, 'long', 0),
    wisps: carryLines(wisps, 'long', 0),
    aside: [aside],
  },
  worn: mark,
  wornAside: markAside,
  pit: [100, 262],
};
