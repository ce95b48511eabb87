/** Halden's three days: on the floor beside her sofa, over her face, under her back in the water. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { candle, water } from '../album/keepsakes';

const [WIDTH, HEIGHT] = [750, 1624];
const byCandle = { rim: '#ffcf8a', air: '#ff8a4a', strength: 0.3 };

/** The one that two will share. */
export const blanket = (): Drawing =>
  surface(path('-30,890 90,800 250,780 420,820 600,800 790,760! 790,1700! -30,1700!'), fabrics.blanket, {
    depth: 30,
    folds: [
      [path('120,830 180,1000 150,1300'), 26],
      [path('420,840 460,1060 430,1400'), 30],
      [path('640,810 660,1000 640,1280'), 24],
    ],
    more: '<path d="M-30 1010Q200 900 420 950T790 890M-30 1200Q200 1090 420 1140T790 1080M-30 1390Q200 1280 420 1330T790 1270M120 780Q170 1100 130 1640M330 780Q380 1100 340 1640M540 780Q580 1100 550 1640M730 760Q760 1100 740 1640" fill="none" stroke="#ffe2b8" stroke-width="13" stroke-opacity=".45"/>',
  });

const darkRoom = (): Drawing =>
  stack(
    behind('livingRoom', 8, { time: 'night', at: [900, 812], zoom: 1.3 }),
    dim(WIDTH, HEIGHT, 0.66, '#0c0a2c'),
  );

/** Seen from the sofa, by somebody who is asleep. */
const onTheFloor = (his: Partial<Expression> = {}): Drawing =>
  stack(
    darkRoom(),
    at(110, 740, candle(), 0.95),
    lit(
      closeUp('halden', {
        wearing: 'private',
        at: [440, 450],
        head: 420,
        look: { yaw: 22, pitch: -6, tilt: 5 },
        mood: { open: 0.7, smile: 0.2, frown: -0.5, brow: 0.3, lean: 0, ...his },
      }),
      byCandle,
      1,
    ),
    at(0, -50, blanket()),
  );

/** Half a sofa and half a blanket each, until she is asleep. */
const halves = (isAsleep = false): Drawing =>
  stack(
    darkRoom(),
    surface(path('-40,620 120,560 375,545 640,560 790,600! 790,1100! -40,1100!'), dyed('#6a3448'), {
      depth: 26,
    }),
    glow(40, 560, 420, '#ffb45a', 0.6),
    closeUp('halden', {
      wearing: 'private',
      at: [520, 370],
      head: 390,
      look: isAsleep ? { yaw: 12, pitch: -16, tilt: 6 } : { yaw: -12, pitch: -4 },
      eyes: 'ahead',
      mood: { open: 0.7, smile: isAsleep ? 0.5 : 0.2, lean: 0, blush: 0.5, frown: -0.4 },
      light: byCandle,
    }),
    closeUp('lira', {
      at: isAsleep ? [206, 570] : [216, 470],
      head: 380,
      look: isAsleep ? { yaw: 14, pitch: -12, tilt: 20 } : { yaw: 14, pitch: 4, tilt: 3 },
      mood: isAsleep
        ? { open: 0, smile: 0.3, lean: 0, blush: 0.5 }
        : { open: 0.9, smile: 0.2, lean: 0, blush: 0.8 },
      light: byCandle,
    }),
    at(0, -70, blanket()),
  );

/** She has woken up, and he has not drawn back. */
const overHer = (his: Partial<Expression> = {}): Drawing =>
  stack(
    darkRoom(),
    glow(120, 560, 420, '#ffb45a', 0.7),
    lit(
      closeUp('halden', {
        wearing: 'private',
        at: [400, 430],
        head: 640,
        look: { yaw: 12, pitch: -12, tilt: -10 },
        mood: { open: 0.62, smile: 0.4, frown: -0.7, brow: 0.3, lean: 0, blush: 0.8, ...his },
      }),
      byCandle,
      1.2,
    ),
    at(0, 60, blanket()),
  );

/** What one sees who lies on the water: a ceiling, and somebody who holds her. */
const overTheWater = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#f4fbfc', '#b8e0ec'),
    distant(
      '<path d="M-20 -20L240 760M170 -20L310 760M580 -20L440 760M770 -20L510 760M-20 120H770M-20 330H770M-20 560H770" fill="none" stroke="#9fc8d8" stroke-width="14"/><path d="M60 40H260L290 110H90z M490 40H690L660 110H460z M120 380H280L296 430H140z M470 380H630L610 430H454z" fill="#ffffff"/>',
      4,
    ),
    glow(375, 160, 420, '#ffffff', 0.8),
    lit(
      closeUp('halden', {
        wearing: 'swim',
        at: [400, 420],
        head: 470,
        look: { yaw: 10, pitch: -14, tilt: -6 },
        mood: { open: 0.65, smile: 0.6, frown: -0.5, brow: 0.3, lean: 0, ...his },
      }),
      { rim: '#ffffff', air: '#8fd8f0', strength: 0.25 },
      1,
    ),
    water(800, '#5fc4dc'),
    '<path d="M0 1180q90 -24 190 0t190 0t190 0t190 0V1624H0z" fill="#4fb8d4" fill-opacity=".45"/>',
    // her hair floats, and under it there is his hand
    closeHand('halden', {
      wearing: 'swim',
      hold: 'offer',
      wrist: [770, 1360],
      angle: 194,
      long: 400,
      part: 'hand',
    }),
    '<path d="M0 1180q90 -24 190 0t190 0t190 0t190 0V1624H0z" fill="#5fd8f0" fill-opacity=".1"/>',
  );

const onTheLake = { rim: '#ffffff', air: '#a8dcf0', strength: 0.2 };

/** The clasp has been shut for a long time. */
const clasp = (): Drawing =>
  stack(
    behind('amusementPark', 8, { time: 'day', at: [1350, 700], zoom: 1.2 }),
    lit(
      closeUp('halden', {
        wearing: 'private',
        at: [500, 400],
        head: 345,
        look: { yaw: 26, pitch: -16, tilt: -10 },
        mood: { open: 0.55, smile: 0.7, lean: 0, frown: -0.6, brow: 0.3, blush: 0.7 },
      }),
      onTheLake,
      1,
    ),
    lit(
      closeUp('lira', {
        at: [250, 530],
        head: 325,
        look: { yaw: 16, pitch: -20, tilt: 8 },
        mood: { open: 0.4, smile: 0.6, lean: 0, blush: 0.9, brow: 0.3 },
      }),
      onTheLake,
      1,
    ),
    // a thin chain, and a small lamp on it
    '<path d="M194 700Q262 800 344 696" fill="none" stroke="#a8643a" stroke-width="11"/><path d="M194 700Q262 800 344 696" fill="none" stroke="#fff3c0" stroke-width="5"/>',
    glow(268, 772, 120, '#ffcf6a', 0.95),
    '<path d="M250 750h36l8 44h-52z" fill="#fff3c0" stroke="#a8643a" stroke-width="5"/>',
    closeHand('halden', {
      wearing: 'private',
      hold: 'shoulder',
      wrist: [516, 722],
      angle: 214,
      arm: 20,
      long: 220,
      light: onTheLake,
    }),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const blackout = (name: string): string => `pack/chapter15/night/${name}.png`;
/** Where his face is, beside the sofa. */
const beside = [270, 380, 330, 300] as const;

/** Where his eyes and his mouth are, over her. */
const near = [150, 340, 480, 420] as const;

export const haldenAtNight: Catalogue = {
  [blackout('floor')]: whole(() => onTheFloor()),
  [blackout('shy')]: patch(
    whole(() => onTheFloor({ open: 0.5, smile: 0.5, gaze: [0.9, 0.3], blush: 1, frown: -0.8 })),
    ...beside,
  ),
  [blackout('halves')]: whole(() => halves()),
  [blackout('dozes')]: patch(
    whole(() => halves(true)),
    0,
    90,
    WIDTH,
    680,
  ),
  [blackout('over')]: whole(() => overHer()),
  // He waits, too.
  [blackout('shut')]: patch(
    whole(() => overHer({ open: 0, smile: 0.1, gape: 0.1 })),
    ...near,
  ),
  [blackout('laughs')]: patch(
    whole(() => overHer({ open: 0.6, squint: 0.5, smile: 1, gape: 0.3, teeth: 1 })),
    ...near,
  ),
};

export const haldenInTheWater: Catalogue = {
  'pack/chapter16/lesson.png': whole(() => overTheWater()),
};

export const haldenOnTheLake: Catalogue = { 'pack/chapter17/clasp.png': whole(clasp) };
