/** The same haircuts from the side, facing the reader's right. */
import type { HairMass, Lock } from './hair';
import { longHair } from './hair-long';
import type { hairstyles } from './hairstyles';

const skull =
  'M 88 -66 C 90 -130 54 -180 -20 -180 C -98 -180 -138 -112 -134 -30 C -132 20 -120 62 -98 96 L -46 92 C -40 56 -50 24 -34 -8 C 6 -16 54 -40 88 -66 Z';

const ring: HairMass['ring'] = [-96, 62, -92, 34];

/** From the crown over the forehead; `tip` is where the longest ends. */
const fringe: Lock[] = [
  [-20, -160, 60, -176, 112, -90, 98, -6, 44],
  [-24, -158, 40, -164, 86, -70, 74, 10, 42],
  [-30, -150, 14, -130, 58, -50, 46, 16, 40],
  [-34, -140, -6, -90, 26, -10, 20, 40, 38],
];

const longBack: Lock[] = [
  [-20, -118, -150, -190, -180, 110, -150, 352, 84],
  [-30, -140, -130, -80, -146, 160, -112, 366, 84],
  [-30, -120, -96, -40, -104, 180, -74, 350, 76],
  [-34, -110, -60, -20, -66, 140, -40, 320, 60],
];

const cuts = {
  long: {
    caps: [skull],
    locks: [...longBack, [-24, -130, 2, -50, -16, 90, -6, 250, 42], ...fringe],
    ring,
  },
  flame: {
    caps: [skull],
    locks: [
      [-20, -130, -84, -236, -140, -204, -184, -160, 68],
      [-30, -120, -110, -180, -168, -126, -200, -78, 68],
      [-40, -80, -120, -104, -170, -50, -196, 10, 64],
      [-40, -40, -120, -46, -160, 30, -178, 90, 60],
      [-44, 0, -116, 20, -150, 90, -154, 168, 58],
      [-50, 30, -90, 60, -110, 120, -104, 196, 50],
      [-10, -150, -30, -240, 10, -240, 46, -212, 54],
      [-24, -150, 40, -210, 110, -170, 124, -70, 56],
      ...fringe,
      [-44, -90, -34, -20, -14, 30, -22, 96, 38],
    ],
    ring,
  },
  tied: {
    caps: [skull],
    locks: [
      [-90, 50, -150, 110, -150, 220, -96, 372, 62],
      [-86, 60, -120, 130, -106, 240, -62, 340, 46],
      [-24, -160, 66, -170, 112, -80, 88, 66, 40],
      [-30, -154, 34, -140, 76, -50, 56, 44, 38],
      [-36, -140, -4, -80, 14, 0, 2, 92, 36],
    ],
    ring,
  },
  sleek: {
    caps: [skull],
    locks: [
      [-30, -120, -130, -90, -146, 20, -126, 108, 60],
      [-40, -80, -104, -30, -116, 50, -92, 128, 56],
      [-50, -40, -80, 0, -84, 60, -64, 122, 48],
      ...fringe,
      [-40, -100, -30, -30, -12, 20, -16, 74, 34],
    ],
    ring,
  },
  waves: {
    caps: [skull],
    locks: [
      ...longBack,
      [-20, -156, 60, -160, 84, -70, 30, -10, 46],
      [-24, -140, 10, -80, 30, 40, -8, 130, 44],
      [-30, -120, -10, -20, 10, 140, -22, 270, 44],
    ],
    ring,
  },
} satisfies Record<string, HairMass>;

/** Cuts without a side view of their own wear the nearest one. */
export const cutFromTheSide = (style: keyof typeof hairstyles): HairMass =>
  style in cuts ? cuts[style as keyof typeof cuts] : style in longHair ? cuts.waves : cuts.sleek;
