/** Clothes that several men wear, drawn on the same shoulders and down to the thighs. */
import type { Point } from '#art/kit/figure/draw';
import type { Complexion } from '../features';
import { type Path, path } from '../geometry';
import { drawHand } from '../hand';
import { cloth, type Fabric } from './cloth';
import { type Girth, type Seam, type SleeveLook, sleeve } from './sleeve';

const seams = {
  near: { joint: [338, 396], cap: path('306,270! 368,300 414,356'), pit: path('322,520 314,420') },
  far: { joint: [-128, 404], cap: path('-78,318! -146,338 -192,398'), pit: path('-110,520 -104,430') },
} satisfies Record<string, Seam & { joint: Point }>;

export const girths = {
  coat: [140, 124, 116, 104],
  knit: [128, 110, 98, 80],
  bare: [100, 88, 82, 62],
} satisfies Record<string, Girth>;

export const arm = (
  side: 'near' | 'far',
  elbow: Point,
  wrist: Point,
  girth: Girth,
  fabric: Fabric,
  look: SleeveLook = {},
): string => {
  const seam = seams[side];
  return sleeve([seam.joint as Point, elbow, wrist], seam, girth, fabric, { rim: side === 'near', ...look });
};

/** The far arm when it just hangs, with its hand. */
export const hanging = (girth: Girth, fabric: Fabric, skin: Complexion, look?: SleeveLook): string =>
  drawHand({ hold: 'relaxed', wrist: [-186, 1212], angle: 86, long: 200, skin }) +
  arm('far', [-204, 790], [-186, 1216], girth, fabric, look);

/** The near arm with its hand in the pocket of a coat. */
export const pocketed = (fabric: Fabric): string =>
  arm('near', [416, 796], [302, 1122], girths.coat, fabric) +
  cloth(path('214,1086! 250,1086 340,1118 370,1134! 362,1168! 336,1154 250,1122 208,1118!'), fabric, {
    lines: [path('212,1108 252,1112 338,1144 364,1156')],
  });

/** The folded collar of a roll-neck. */
export const roll = (fabric: Fabric): string =>
  cloth(path('22,208 30,232 90,240 150,214 180,168 192,200 198,250 150,288 90,304 34,296 16,262'), fabric, {
    hard: [path('60,236 150,214 180,168 200,250 150,290 120,296 130,250')],
    lines: [path('40,282 90,290 140,276')],
    ridges: [path('34,250 60,262 96,264')],
  });

/** A sweater or a shirt; its hem lies on the hips. What it has on it is drawn below its shadows. */
export const knit = (fabric: Fabric, pattern = ''): string => {
  const outline = path(
    '20,262 100,300 196,236 262,256 322,286 372,336 376,430 350,560 326,740 314,880 326,1000 340,1090! 120,1110 -126,1086! -112,1000 -96,880 -116,740 -146,560 -160,430 -140,370 -90,322 -40,290',
  );
  return cloth(outline, fabric, {
    rim: true,
    pattern,
    soft: [[path('-180,420 -90,440 -70,640 -60,860 -80,1100 -140,1100 -130,860 -190,560'), 'left']],
    hard: [
      path('10,300 90,312 190,262 200,300 100,340 30,330'),
      // the side that turns away, and the belly below the ribs
      path(
        '400,420 300,470 270,560 284,660 246,760 262,850 236,900 270,960 262,1040 280,1120 400,1120 360,860',
      ),
    ],
    folds: [
      [path('350,520 290,590 230,622'), 13],
      [path('-160,520 -104,578 -50,600'), 12],
      [path('344,836 250,878 168,876'), 11],
      [path('350,880 240,944 130,948'), 15],
      [path('344,930 262,1000 190,1020'), 11],
      [path('-124,850 -52,886 10,884'), 10],
      [path('-130,900 -40,956 40,956'), 13],
      [path('-130,960 -76,1010 -20,1024'), 9],
    ],
    ridges: [path('280,836 222,860 170,860'), path('-84,930 -30,974 24,980')],
  });
};

/** What an open coat lets us see of a sweater and of the trousers below it. */
export const underCoat = (sweater: Fabric, legs: Fabric): string =>
  cloth(path('-10,1080! 190,1080! 200,1480! -10,1480!'), legs, {
    lines: [path('104,1086 100,1180 108,1480')],
    hard: [path('-20,1080 60,1086 50,1200 46,1480 -20,1480')],
  }) +
  cloth(
    path('0,250! 100,300 204,230! 250,420 200,640 176,840 184,1092! 100,1104 0,1094! 10,840 0,600 -30,420'),
    sweater,
    {
      hard: [
        path('-10,290 90,312 200,262 220,310 100,340 30,330'),
        path('-40,400 20,440 46,640 44,860 52,1100 -20,1110 -20,600'),
      ],
      folds: [[path('120,420 112,560 120,720'), 12]],
    },
  );

/** Trousers below a hem, with or without a belt. */
export const trousers = (fabric: Fabric): string =>
  cloth(
    path('-108,1000! 330,1000! 352,1180 360,1470! 126,1470! 112,1270 96,1470! -158,1470! -138,1180'),
    fabric,
    {
      soft: [[path('210,1000 340,1000 370,1470 250,1470'), 'right']],
      folds: [
        [path('110,1250 40,1200 -40,1186'), 20],
        [path('116,1250 190,1196 270,1180'), 20],
      ],
      lines: [path('104,1060 100,1160 110,1270')],
    },
  );

/** The two halves of an open coat; the arms are drawn over it. */
export const openCoat = (fabric: Fabric): string => {
  const near: Path = path(
    '196,214! 262,248 322,276 372,326 384,420 362,560 340,740 332,880 352,1040 380,1200 402,1470! 176,1470! 150,1200 130,1000 122,840 130,640 190,420',
  );
  const far: Path = path(
    '14,268! -60,296 -122,326 -170,380 -178,460 -150,600 -126,760 -118,880 -138,1040 -164,1200 -186,1470! 40,1470! 44,1200 40,1000 34,820 20,600 -20,420',
  );
  return (
    cloth(far, fabric, {
      soft: [[path('-60,420 -10,300 30,280 50,780 60,1470 -20,1470 -30,900'), 'right']],
      folds: [
        [path('-130,470 -84,560 -70,660'), 18],
        [path('-118,900 -92,1060 -96,1300'), 26],
        [path('-50,900 -20,1080 -14,1360'), 20],
      ],
      ridges: [path('-112,348 -140,380 -152,430')],
    }) +
    cloth(near, fabric, {
      rim: true,
      soft: [
        [path('180,230 286,300 290,440 210,620 150,780 130,700 150,500'), 'left'],
        [path('250,420 380,340 420,440 360,760 420,1470 280,1470 250,900'), 'right'],
      ],
      folds: [
        [path('318,480 262,560 240,660'), 22],
        [path('322,900 276,1060 280,1320'), 30],
        [path('230,910 214,1080 226,1380'), 22],
      ],
      ridges: [path('252,266 300,290 350,334')],
    })
  );
};

/** The lapels of a white coat or a jacket. */
export const lapels = (fabric: Fabric): string => {
  const near: Path = path(
    '194,180! 224,214 246,300 262,392! 226,404! 236,442! 196,560 128,790! 128,640 176,430 200,310',
  );
  const far: Path = path(
    '14,244! -18,280 -50,350 -68,410! -36,418! -44,452! -10,560 36,790! 34,600 8,430 4,330',
  );
  return [
    cloth(far, fabric, { hard: [path('8,256 -4,340 4,440 26,560 36,790 50,560 20,330')] }),
    cloth(near, fabric, { hard: [path('190,190 214,260 212,330 184,450 128,790 120,560 176,400')] }),
  ].join('');
};
