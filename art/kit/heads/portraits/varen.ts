/** Varen in his clothes: the fire mage, and the man who stays for dinner. */
import { cloth, fabric, trim } from '../clothes/cloth';
import { arm, girths, hanging, knit, openCoat, pocketed, roll, underCoat } from '../clothes/wardrobe';
import { act } from '../expression';
import { path, shape, stroke } from '../geometry';
import { drawHand } from '../hand';
import { glow, linear } from '../paint';
import { varen } from '../people/varen';
import type { Portrait } from '../portrait';

const red = fabric('e2463a c22a2c 8e1a2a 5a0e24 3a0a1a');
const lining = fabric('8e1a2a 74142a 4c0c20 30061a 2a0614');
const dark = fabric('4a3a4a 33263a 20172a 120c1c 0e0814');
const wine = fabric('a83044 8a2236 621630 3c0a20 260614');
const leather = fabric('7a4a3c 563030 38202a 1c1018 120a10');
const gold = fabric('ffe9a0 e8a83a b8742a 6a3416 4a2010');
const wool = fabric('fff8ea f3e6cc d2b99a 94705c 5a3c34');
const skin = varen.face.complexion;

/** A drop of fire on a chain. */
const pendant = (): string => {
  const drop = path('82,316! 80,336 98,358 98,384 76,398 54,384 54,360 70,342');
  const jewel = linear(
    [62, 332],
    [92, 398],
    [
      [0, '#ffc24a'],
      [0.5, '#f47a24'],
      [1, '#b8281c'],
    ],
  );
  return [
    stroke(path('34,296 46,306 80,316'), 4, '#e8b04a', 0.5, 0.7),
    stroke(path('168,276 134,306 80,316'), 4, '#c98a30', 0.5, 0.7),
    glow(76, 368, 90, 90, '#ff9a2e', 0.6),
    jewel.defs,
    shape(drop, '#e8b04a', 'stroke="#5a2010" stroke-width="11" stroke-linejoin="round"'),
    shape(drop, jewel.fill, 'stroke="#e8b04a" stroke-width="7" stroke-linejoin="round"'),
    shape(path('80,344! 76,358 88,372 86,386 76,392 64,384 66,372 74,362'), '#fff2b0', 'fill-opacity=".85"'),
    shape(path('70,346 61,362 60,378 57,370 59,358'), '#fff', 'fill-opacity=".9"'),
  ].join('');
};

const collar = (): string =>
  cloth(path('-18,200! 14,164 70,128 150,98 246,112! 236,190 200,260 100,290 10,280'), lining) +
  trim(path('-18,200 14,164 70,128 150,98 246,113'), 6);

/** The high collar alone, as a cloak has it. */
const goldenCollar = (): string =>
  [
    cloth(path('26,232! 4,218 -18,200! -50,262 -72,330 -50,372! 0,366 30,340! 8,290'), red, {
      hard: [path('14,220 24,290 40,350 10,366 0,330 -8,260')],
    }),
    trim(path('26,232 4,218 -17,202! -49,262 -71,330 -50,371! 0,365 30,340'), 7),
    cloth(path('190,170! 214,140 246,112! 276,196 284,280 262,352! 200,372 136,352! 184,290 200,240'), red, {
      hard: [path('184,150 208,230 200,290 150,356 190,372 232,300 236,220 232,130')],
    }),
    trim(path('190,168 214,140 245,114! 275,196 282,280 261,351! 200,371 138,352'), 7),
  ].join('');

/** The high lapels with their gold edge. */
const goldenLapels = (): string =>
  [
    cloth(path('26,232! 4,218 -18,200! -48,270 -76,360 -76,434! -26,520 40,760! 40,580 16,420 8,330'), red, {
      hard: [path('14,220 30,330 44,460 44,760 14,560 -12,440 -14,330')],
    }),
    trim(path('26,232 4,218 -17,202! -47,270 -74,360 -74,432! -24,520 40,758'), 7),
    cloth(
      path(
        '190,170! 214,140 246,112! 272,200 286,310 268,420! 210,500 124,760! 124,600 168,430 194,320 200,240',
      ),
      red,
      { hard: [path('184,150 204,240 204,330 176,450 124,760 160,560 210,430 230,320 222,210 230,130')] },
    ),
    trim(path('190,168 214,140 245,114! 270,200 284,310 266,418! 208,500 124,758'), 7),
  ].join('');

const cloak = (): string => {
  const far = path(
    '14,262! -60,290 -124,318 -186,372 -222,462 -238,640 -246,860 -256,1100 -276,1500! -104,1500! -106,1200 -100,960 -84,760 -52,560 -14,440 20,360',
  );
  const near = path(
    '204,240! 262,246 322,266 396,314 446,392 468,520 482,700 494,900 500,1100 508,1500! 336,1500! 326,1200 310,960 302,760 280,580 240,440 186,350',
  );
  return [
    cloth(far, red, {
      folds: [
        [path('-170,400 -196,640 -190,900 -214,1300'), 26],
        [path('-96,380 -130,640 -140,900 -150,1300'), 30],
        [path('-40,380 -84,560 -112,760'), 18],
        [path('-40,420 -90,700 -116,960 -124,1400'), 34],
      ],
      ridges: [path('-112,336 -168,392 -196,470')],
    }),
    trim(path('20,360 -14,440 -52,560 -84,760 -100,960 -106,1200 -104,1500'), 8),
    cloth(near, red, {
      rim: true,
      folds: [
        [path('416,430 438,640 446,900 456,1480'), 32],
        [path('402,400 432,640 428,900 448,1300'), 28],
        [path('330,360 372,640 374,900 386,1300'), 32],
        [path('262,340 312,520 334,760'), 20],
      ],
      ridges: [path('256,262 322,286 388,336')],
    }),
    trim(path('186,350 240,440 280,580 302,760 310,960 326,1200 336,1500'), 8),
  ].join('');
};

const belt = (): string =>
  [
    cloth(path('-112,908! 10,944 120,948 326,906! 332,964! 124,1008 8,1002 -116,964!'), leather, {
      lines: [path('-100,918 10,954 120,958 318,918'), path('-104,954 8,992 122,998 322,956')],
    }),
    cloth(path('76,930! 152,926! 156,1022! 72,1024!'), gold),
    shape(path('94,950! 134,948! 136,1002! 92,1004!'), leather.deep),
  ].join('');

const game: Portrait = {
  pose: { yaw: 33, pitch: 5 },
  mood: act({ open: 0.92, squint: 0.2, brow: 0, wry: 0.5, smile: 0.6, lean: 0.9, tilt: -2 }),
  collar,
  bust: () =>
    [
      knit(wine, trim(path('-120,560 20,690 90,752 190,680 330,540'), 9)),
      cloth(path('-104,1000! 110,1040 330,996! 356,1200 372,1500! -170,1500! -144,1200'), wine, {
        soft: [[path('220,1000 350,1000 380,1500 260,1500'), 'right']],
        folds: [
          [path('-60,1030 -84,1200 -100,1460'), 26],
          [path('50,1040 40,1220 40,1460'), 24],
          [path('190,1030 214,1200 226,1460'), 28],
        ],
      }),
      belt(),
      roll(dark),
      arm('near', [412, 800], [262, 960], girths.knit, dark),
      trim(path('282,894 300,936 304,982'), 12),
      drawHand({ hold: 'rest', wrist: [268, 950], angle: 172, long: 190, left: true, skin }),
      cloak(),
      goldenCollar(),
      pendant(),
    ].join(''),
};

/** The red coat, with something around the neck, and one arm before it. */
const inCoat = (around: string, near: string): string =>
  [
    hanging(girths.coat, red, skin),
    underCoat(dark, dark),
    roll(dark),
    around,
    openCoat(red),
    trim(path('38,740 34,900 42,1040 46,1240 42,1470'), 7),
    trim(path('126,740 122,860 130,1000 150,1200 174,1470'), 7),
    goldenLapels(),
    near,
  ].join('');

const modern: Portrait = {
  pose: { yaw: 26, pitch: 2 },
  mood: act({ open: 0.94, squint: 0.3, brow: 0.2, wry: 0.4, smile: 0.95, lean: 0.5, tilt: -4, blush: 0.3 }),
  collar,
  bust: () => inCoat(pendant(), pocketed(red)),
};

/** Wound twice around the neck; one end hangs. */
const scarf = (): string => {
  const stripe = (y: number): string =>
    stroke(path(`20,${y} 76,${y + 6} 136,${y}`), 15, red.colour, 0.5, 0.9);
  const fringe = [30, 46, 62, 78, 94, 110, 124].map(x =>
    stroke(path(`${x},744 ${x - 3},768 ${x + 2},790`), 6, wool.shade, 0.4, 0.6),
  );
  return [
    ...fringe,
    cloth(path('26,360! 134,360! 140,540 134,752! 20,746! 14,540'), wool, {
      pattern: stripe(640) + stripe(672),
      hard: [path('104,350 114,540 104,760 150,760 160,350')],
      folds: [[path('62,380 56,540 62,740'), 13]],
    }),
    cloth(
      path('-46,262! 10,340 92,362 190,326 250,226! 280,276 264,354 192,412 90,424 0,398 -56,334'),
      wool,
      {
        hard: [path('-50,300 30,384 110,396 210,346 270,250 290,330 190,430 60,440 -60,380')],
        folds: [
          [path('244,290 180,352 90,372'), 14],
          [path('-30,320 30,380 110,400'), 10],
        ],
      },
    ),
    cloth(
      path('-22,212! 30,282 100,302 176,270 224,184! 252,226 238,300 172,342 92,354 12,328 -34,272'),
      wool,
      {
        hard: [path('-20,250 40,316 116,326 196,276 240,190 262,280 180,360 60,366 -30,310')],
        folds: [
          [path('216,236 160,296 80,312'), 13],
          [path('-6,270 50,320 120,330'), 9],
        ],
      },
    ),
  ].join('');
};

/** He waves from the ice. */
const ice: Portrait = {
  pose: { yaw: -22, pitch: 3 },
  mirrored: true,
  mood: act({
    open: 0.86,
    squint: 0.6,
    brow: 0.35,
    smile: 1,
    lean: 0.3,
    gape: 0.22,
    teeth: 1,
    blush: 0.65,
    tilt: 4,
  }),
  collar,
  bust: () =>
    inCoat('', '') +
    scarf() +
    drawHand({ hold: 'open', wrist: [412, 236], angle: -84, long: 212, left: true, palm: true, skin }) +
    arm('near', [432, 650], [410, 246], girths.coat, red, { rim: false }),
};

export const varenPortraits = { game, modern, ice } satisfies Record<string, Portrait>;
