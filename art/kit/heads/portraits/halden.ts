/** Halden in his clothes: the doctor, the neighbour, and a stranger who looks like him. */
import { cloth, fabric, trim } from '../clothes/cloth';
import { arm, girths, hanging, knit, lapels, openCoat, trousers, underCoat } from '../clothes/wardrobe';
import { act } from '../expression';
import { path, stroke } from '../geometry';
import { drawHand } from '../hand';
import { halden } from '../people/halden';
import type { Portrait } from '../portrait';

const white = fabric('fbf8f6 e9e6ec c3c2d4 7c7c9e 3a3a54');
const shirt = fabric('e8f0f2 cfdde4 a3b6c6 5f7690 2c3c50');
const green = fabric('4f9a7c 34755f 20504a 0f302f 0a2426');
const mint = fabric('8fcbb0 6fae91 4c8a74 285a50 153634');
const silk = fabric('3c4a66 2a3550 1b2238 0e1224 0a0e1c');
const grey = fabric('6a7684 4a5664 343e4c 1e2632 141a24');
const night = fabric('464c5e 2c3140 1c202c 0e1018 090a12');
const silver = { light: '#f2fbf8', colour: '#b9d6cc', line: '#0c1418' };
const skin = halden.face.complexion;
const flesh = { light: skin.light, colour: skin.skin, shade: skin.shade, deep: skin.deep, line: skin.line };

/** The collar of a shirt: an opening, and two wings. */
const shirtCollar = (): string =>
  [
    cloth(path('8,250! 60,276 86,290 112,276 200,226! 190,330 104,440! 30,350'), shirt, {
      hard: [path('14,280 60,330 110,350 180,290 200,240 190,340 110,440 110,390 50,360')],
    }),
    cloth(path('24,204! 42,250 78,288! 40,346! 2,290 6,232'), shirt, {
      hard: [path('28,210 46,262 80,292 56,312 22,262')],
    }),
    cloth(path('190,170! 158,236 94,288! 152,350! 204,280 212,210'), shirt, {
      hard: [path('192,172 162,246 94,292 130,312 196,256')],
    }),
  ].join('');

const tie = (): string =>
  cloth(path('66,288! 86,296 108,286! 102,324 118,600! 88,640! 58,600! 76,326'), silk, {
    hard: [path('96,288 92,324 100,600 130,600 110,320')],
    lines: [path('70,324 88,328 104,322')],
  });

const behind =
  (of = white) =>
  (): string =>
    cloth(path('8,250! 20,190 80,150 170,130 206,190! 200,270 100,300'), of);

const doctor: Portrait = {
  pose: { yaw: -25, pitch: -3 },
  mood: act({ open: 0.9, squint: 0.25, brow: 0.15, smile: 0.85, lean: 0.4, tilt: 2 }),
  mirrored: true,
  collar: behind(),
  bust: () =>
    [
      hanging(girths.coat, white, skin),
      underCoat(green, grey),
      shirtCollar(),
      tie(),
      openCoat(white),
      lapels(white),
      // pens in the breast pocket
      stroke(path('-108,560 -106,600'), 7, '#3f8f6a', 0.5, 0.8),
      stroke(path('-92,562 -90,602'), 7, '#c8485a', 0.5, 0.8),
      stroke(path('-138,602 -100,612 -58,608'), 4, white.line, 0.5, 0.6),
    ].join(''),
  raised: () =>
    arm('near', [410, 556], [248, 150], girths.coat, white) +
    drawHand({ hold: 'pinch', wrist: [240, 130], angle: -125, long: 196, left: true, skin }),
};

/** The sleeve is pushed up to the elbow. */
const bareForearm = (): string =>
  [
    arm('near', [404, 800], [286, 1142], girths.bare, flesh, { smooth: true, rim: false }),
    cloth(path('226,1116! 346,1160! 340,1194! 220,1146!'), grey),
    arm('near', [404, 800], [330, 922], girths.knit, mint),
    cloth(path('274,884! 296,862 360,900 394,946! 378,976 340,958 290,922'), mint, {
      lines: [path('284,890 330,912 380,958')],
    }),
  ].join('');

const neighbour: Portrait = {
  pose: { yaw: 22, pitch: -3 },
  mood: act({ open: 0.92, squint: 0.35, brow: 0.3, frown: -0.15, smile: 1, lean: 0, tilt: -4, blush: 0.35 }),
  collar: behind(shirt),
  bust: () =>
    [hanging(girths.knit, mint, skin), trousers(grey), knit(mint), shirtCollar(), bareForearm()].join(''),
};

/** Buttoned up to the neck, with silver along its edge. */
const uniform = (): string => {
  const button = (x: number, y: number): string =>
    [
      [12, silver.line],
      [9.5, silver.colour],
      [4, silver.light],
    ]
      .map(([size, colour]) => `<circle cx="${x}" cy="${y}" r="${size}" fill="${colour}"/>`)
      .join('');
  return [
    cloth(
      path(
        '14,240! -60,292 -122,324 -168,380 -178,460 -150,600 -122,760 -112,880 -134,1040 -162,1200 -190,1470! 406,1470! 380,1200 352,1040 328,880 338,740 362,560 384,420 372,326 322,276 262,246 200,190! 170,270 96,304 40,290',
      ),
      night,
      {
        soft: [[path('-190,420 -90,440 -70,640 -60,860 -90,1470 -200,1470 -140,860 -190,560'), 'left']],
        hard: [
          path(
            '420,400 310,470 280,560 292,660 250,760 268,870 244,960 282,1120 270,1300 300,1500 440,1500 400,900',
          ),
        ],
        folds: [
          [path('340,500 286,570 210,604'), 16],
          [path('-160,480 -104,560 -40,590'), 14],
          [path('346,850 262,890 190,892'), 13],
          [path('-126,850 -60,892 0,896'), 12],
          [path('250,920 272,1100 282,1400'), 24],
          [path('-70,920 -94,1100 -104,1400'), 22],
        ],
      },
    ),
    trim(path('40,306 22,440 20,640 30,860 36,1100 34,1470'), 5, silver),
    ...[430, 560, 690, 820, 950].flatMap(y => [button(-20, y), button(116, y)]),
    cloth(
      path('6,214! 20,262 90,300 176,270 214,176! 232,206 226,282 170,326 92,344 14,312 -14,262'),
      night,
      {
        hard: [path('120,300 190,250 220,180 240,220 230,290 170,330 100,346')],
      },
    ),
    trim(path('6,216 20,263 90,301 176,271 213,178'), 5, silver),
  ].join('');
};

/** His hands are behind his back. */
const stranger: Portrait = {
  pose: { yaw: 38, pitch: -8 },
  mood: act({ open: 0.76, squint: 0.1, brow: -0.25, frown: 0.35, smile: -0.1, lean: 0, blush: 0, tilt: -2 }),
  bare: true,
  collar: () => cloth(path('2,230! 20,184 80,146 170,128 216,178! 200,270 100,300'), night),
  bust: () =>
    [
      arm('far', [-214, 770], [-30, 1010], girths.coat, night),
      arm('near', [432, 780], [240, 1010], girths.coat, night),
      uniform(),
    ].join(''),
};

/** The short sleeves of a shirt, over bare arms. */
const shortSleeves = (): string =>
  [
    cloth(path('306,270! 368,300 414,356 446,470 456,590! 380,626 302,604! 322,520 314,420'), white, {
      rim: true,
      hard: [path('470,360 410,400 396,480 410,560 400,640 480,640')],
    }),
    cloth(path('-82,332! -148,342 -192,398 -214,480 -228,590! -160,622 -94,600! -110,520 -104,430'), white, {
      hard: [path('-90,440 -130,480 -120,560 -130,640 -80,640')],
    }),
  ].join('');

const neckband = (): string =>
  cloth(path('12,240! 40,292 100,320 172,284 208,226! 196,214 160,264 98,300 46,278 24,234'), white);

/** A towel around the neck. */
const towel = (): string =>
  [
    cloth(path('14,226! -26,250 -46,340 -50,500 -44,730! 48,736! 46,500 44,340 34,270'), mint, {
      hard: [path('30,240 20,340 24,500 20,740 60,740 60,300')],
      folds: [[path('-20,300 -16,480 -20,700'), 12]],
      pattern: stroke(path('-60,684 0,690 60,688'), 12, '#f4fbf8', 0.5, 0.9),
    }),
    cloth(path('190,176! 236,196 262,290 266,480 260,720! 156,726! 164,480 166,330 176,250'), mint, {
      hard: [path('226,200 236,330 232,480 226,730 280,730 280,300')],
      folds: [[path('200,290 206,480 200,690'), 12]],
      pattern: stroke(path('140,672 210,680 280,676'), 12, '#f4fbf8', 0.5, 0.9),
    }),
  ].join('');

const swimmer: Portrait = {
  pose: { yaw: -32, pitch: -6 },
  mood: act({
    open: 0.8,
    squint: 0.2,
    gaze: [0.4, 0.2],
    brow: 0.3,
    frown: -0.5,
    smile: 0.5,
    lean: 0,
    tilt: 3,
    blush: 0.9,
  }),
  mirrored: true,
  bare: true,
  collar: () => cloth(path('8,250! 20,206 80,170 170,150 206,196! 200,270 100,300'), mint),
  bust: () =>
    [
      hanging(girths.bare, flesh, skin, { smooth: true }),
      trousers(green),
      knit(white),
      neckband(),
      towel(),
      arm('near', [410, 800], [262, 742], girths.bare, flesh, { smooth: true, rim: false }),
      drawHand({ hold: 'fist', wrist: [266, 744], angle: 196, long: 186, left: true, skin }),
      shortSleeves(),
    ].join(''),
};

export const haldenPortraits = {
  white: doctor,
  private: neighbour,
  black: stranger,
  swim: swimmer,
} satisfies Record<string, Portrait>;
