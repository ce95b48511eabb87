/** Mirela: honey in her voice, a blade behind it, a silver star at her neck. */
import { cloth, fabric, trim } from '../clothes/cloth';
import { type Girth, type Seam, sleeve } from '../clothes/sleeve';
import { act } from '../expression';
import { path, shape, stroke } from '../geometry';
import { drawHand } from '../hand';
import { linear } from '../paint';
import { mirela } from '../people/mirela';
import type { Portrait } from '../portrait';

const silk = fabric('fff6ee f3dfd8 d3a9ae 94627a 4c2440');
const jacket = fabric('fdf8fb f0e6ee cdbacd 86688e 402a4c');
const satin = fabric('f2d6e4 dfaec8 b87ea2 7c4a72 402a4c');
const wool = fabric('6a4a72 4a2f52 34203c 1c1022 120a18');
const silver = { light: '#ffffff', colour: '#c9c6dc', line: '#2a1c3a' };
const skin = mirela.face.complexion;

const near: Seam = { cap: path('258,242! 312,270 352,324'), pit: path('284,470 276,380') };
const far: Seam = { cap: path('-56,284! -112,306 -152,360'), pit: path('-84,470 -78,390') };
const slim: Girth = [108, 92, 84, 74];

const star = (x: number, y: number, size: number): string => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const [angle, reach] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? size * 0.45 : size];
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach, 0] as const;
  });
  return shape(points, '#f4f2ff', 'stroke="#3a2850" stroke-width="2.4" stroke-linejoin="round"');
};

const neckline = (): string => {
  const chest = linear(
    [0, 258],
    [0, 330],
    [
      [0, skin.shade],
      [1, skin.skin],
    ],
  );
  return [
    chest.defs,
    shape(path('44,214! 160,206! 150,300 90,392! 40,300'), chest.fill),
    stroke(path('66,274 84,282 98,280'), 3, skin.deep, 0.5),
    stroke(path('118,280 136,276 156,262'), 3, skin.deep, 0.5),
    stroke(path('46,246 66,296 90,322'), 2.4, '#d8d4ea', 0.5, 0.8),
    stroke(path('154,238 126,296 90,322'), 2.4, '#a7a2c4', 0.5, 0.8),
    star(90, 336, 14),
    cloth(
      path('40,212! 20,240 -30,330 -30,780! 220,780! 220,330 182,230 160,200! 152,290 92,396! 46,300'),
      silk,
      {
        hard: [path('160,210 210,300 220,780 150,780 150,560 92,400 140,320')],
        folds: [
          [path('60,420 50,540 60,700'), 16],
          [path('130,430 140,560 128,720'), 18],
        ],
        lines: [path('92,396 98,520 94,700')],
      },
    ),
  ].join('');
};

/** Buttoned at the waist. */
const blazer = (): string =>
  [
    cloth(
      path(
        '6,236! -50,272 -104,304 -142,350 -148,430 -124,560 -94,690 -82,790 -104,900 -138,1010! 40,1046 124,1040! 104,880 92,760 60,640 2,440 -8,330',
      ),
      jacket,
      {
        folds: [
          [path('-118,460 -80,520 -30,548'), 14],
          [path('-74,784 -24,812 40,800'), 13],
          [path('-60,836 -58,930 -76,1016'), 20],
        ],
        ridges: [path('-66,304 -106,334 -128,380')],
      },
    ),
    cloth(
      path(
        '184,206! 250,236 304,264 336,318 338,420 306,560 276,690 264,790 290,900 328,1006! 220,1046 110,1050! 90,900 86,770 150,620 196,460 206,330',
      ),
      jacket,
      {
        rim: true,
        hard: [path('360,420 290,440 258,560 236,680 216,790 238,900 250,1060 360,1060 330,800')],
        folds: [
          [path('320,450 270,520 214,546'), 14],
          [path('280,774 200,816 108,792'), 15],
          [path('272,830 252,930 266,1040'), 22],
        ],
        ridges: [path('226,244 276,268 312,312')],
      },
    ),
    cloth(
      path('18,222! -14,250 -46,320 -60,392! -30,396! -38,430! 6,540 90,756! 56,580 12,430 0,320'),
      satin,
    ),
    trim(path('18,222 -14,250 -45,320 -59,392'), 4, silver),
    cloth(
      path('178,194! 214,224 244,300 262,378! 226,386! 236,424! 190,550 88,760! 146,580 190,420 202,310'),
      satin,
      { hard: [path('180,196 208,300 196,430 88,760 128,560 176,400')] },
    ),
    trim(path('180,194 214,224 243,300 261,376'), 4, silver),
    `<circle cx="98" cy="790" r="13" fill="${silver.line}"/><circle cx="97" cy="789" r="10" fill="${silver.colour}"/>`,
  ].join('');

/** One hand on her hip. */
const suit: Portrait = {
  pose: { yaw: -28, pitch: -2 },
  mood: act({ open: 0.86, squint: 0.4, brow: 0.3, wry: -0.4, smile: 1, lean: 0.4, tilt: -4 }),
  mirrored: true,
  collar: () => cloth(path('10,226! 40,196 100,180 170,182 196,204! 190,260 100,290 20,270'), silk),
  bust: () =>
    [
      drawHand({ hold: 'relaxed', wrist: [-166, 1130], angle: 88, long: 176, broad: 0.86, skin }),
      sleeve(
        [
          [-100, 374],
          [-178, 750],
          [-166, 1134],
        ],
        far,
        slim,
        jacket,
      ),
      cloth(path('-112,960! 300,960! 338,1130 344,1300 330,1500! -140,1500! -158,1300 -146,1130'), wool, {
        hard: [path('360,960 250,980 262,1200 250,1500 400,1500')],
      }),
      neckline(),
      blazer(),
      sleeve(
        [
          [298, 356],
          [424, 700],
          [306, 872],
        ],
        near,
        slim,
        jacket,
        { rim: true },
      ),
      drawHand({ hold: 'rest', wrist: [310, 866], angle: 146, long: 172, left: true, broad: 0.86, skin }),
    ].join(''),
};

export const mirelaPortraits = { suit } satisfies Record<string, Portrait>;
