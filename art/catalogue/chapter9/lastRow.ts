/** The comic of episode 4: two people on their seats, and one between them who came to see the light. */
import { beams, flurry, paper } from '#art/kit/effects/air';
import { focusLines, heart, streaks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed, shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

/** How high the last panels have to be on the tallest phone. */
const FEET = { long4_1: 880, long6: 2270 };
const file = (name: string): string => `pack/chapter9/bg_4/${name}.png`;

const modern = { wearing: 'modern' } as const;
const light = 'stage';
const CONFETTI = ['#ffd24a', '#7fe0ff', '#ff8ab8', '#ffffff'];

const dark = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#16123f', '#3a2f88'),
    beams(
      height,
      '#9fb8ff',
      [0.1, 0.36, 0.64, 0.9].map(x => [width * x, width * x - 120, width * x + 40]),
      0.4,
    ),
  );

/** The backs of a row of seats; whoever stands on one is as high as its seat. */
const seats = (width: number, y: number, count: number, size = 1): Drawing =>
  Array.from({ length: count }, (_, i) =>
    at(
      ((i + 0.5) / count) * width,
      y,
      `<path d="M-86 0Q-86 -150 -50 -156H50Q86 -150 86 0z" fill="#4a3f98" ${pen(7, '#120c30')}/><path d="M-96 0H96V46H-96z" fill="#6a5cc0" ${pen(7, '#120c30')}/><path d="M-70 46v90M70 46v90" ${pen(14, '#120c30')}/>`,
      size,
    ),
  ).join('');

/** A stick of light, what it leaves in the air, and the fist that waves it. */
const waved = (turn: number): Drawing =>
  at(
    110,
    262,
    stack(
      glow(0, -130, 120, '#7fe0ff', 0.8),
      `<path d="M0 10V-70" ${pen(24, '#8f86d8')}/><path d="M0 -50V-180" ${pen(34, '#2a6f9c')}/><path d="M0 -50V-180" ${pen(22, '#cff6ff')}/>`,
    ),
    1,
    turn,
  ) + closeHand('lira', { hold: 'fist', wrist: [110, 286], angle: -90 + turn / 2, arm: 90, long: 58, light });

const calm = (tilt: number): Drawing =>
  stack(
    flood(700, 480, '#ff7a4a', '#ffd24a', 20),
    focusLines(700, 480, [350, 290], '#fff3c0', 0.75, tilt > 0 ? 5 : 9),
    closeUp('lira', {
      mood: {
        open: 1.15,
        squint: 0.2,
        brow: 0.5,
        frown: 0.7,
        smile: 0.2,
        gape: 1,
        wide: 1.1,
        teeth: 1,
        blush: 0.8,
      },
      look: { tilt, yaw: tilt },
      at: [350 + tilt * 2, 285],
      head: 380,
    }),
  );

const excitedFrame = (tilt: number): Drawing => shot(780, 480, calm(tilt), { top: [0, 30] });

/** Two who can't sit, and one who can. */
const between = (isThere: boolean): Drawing =>
  stack(
    dark(700, 576),
    seats(700, 430, 3),
    person('dorin', { stance: 'cheering', mood: 'joking', at: [120, 420], height: 350, light }),
    person('lira', { stance: 'cheering', mood: 'joking', at: [585, 420], height: 360, light }),
    isThere
      ? person('varen', {
          ...modern,
          stance: 'armchair',
          facing: 'left',
          mood: { open: 0.5, brow: -0.1, smile: -0.4 },
          at: [360, 540],
          height: 430,
          furniture: false,
          light,
        })
      : stack(
          person('varen', {
            ...modern,
            stance: 'sneaking',
            facing: 'left',
            mood: { open: 1, brow: 0.2, smile: -0.2 },
            at: [330, 568],
            height: 420,
            light,
          }),
          at(560, 500, soundWord('溜', 92, { tilt: -12 })),
        ),
  );

export const lastRow: Catalogue = {
  // She has lost all her dignity, and found a stick of light.
  [file('long1')]: strip(700, 450, () => [
    shot(
      100,
      346,
      stack(
        dark(700, 346),
        audience(700, [[300, 0.44, 7]], 'away'),
        person('lira', {
          stance: 'cheering',
          facing: 'left',
          mood: 'joking',
          reach: [undefined, { to: [524, 200], hold: 'fist', angle: -80 }],
          at: [390, 690],
          height: 600,
          light,
        }),
      ),
    ),
  ]),
  [file('shuibg1')]: picture(240, 300, () => waved(-14)),
  [file('shuibg2')]: picture(240, 300, () => waved(16)),
  [file('lira1')]: picture(700, 712, () =>
    stack(
      glow(390, 340, 300, '#ffe08a', 0.9),
      person('lira', {
        stance: 'jumping',
        from: 12,
        facing: 'left',
        mood: 'joking',
        reach: [
          { to: [180, 90], hold: 'open' },
          { to: [650, 70], hold: 'fist' },
        ],
        at: [430, 1010],
        height: 900,
        light,
        bottom: 760,
      }),
    ),
  ),
  [file('vrbg1')]: picture(634, 470, () =>
    framed(
      { width: 634, height: 470 },
      stack(
        dark(634, 470),
        closeUp('varen', {
          ...modern,
          stance: 'weary',
          mood: { open: 0.25, brow: 0, frown: -0.5, smile: -0.4 },
          look: { yaw: 20, pitch: -10 },
          at: [330, 230],
          head: 320,
          light,
        }),
      ),
    ),
  ),
  // No more than the rim of what lies on it.
  [file('long2')]: picture(700, 674, () => dim(700, 674, 1, '#2a1836')),
  // It goes by without end, so both of its edges have to fit.
  [file('heart')]: picture(747, 671, () =>
    stack(
      flood(748, 671, '#ff9ab8', '#ffe0c0'),
      [
        [90, 120, 80],
        [280, 70, 50],
        [470, 150, 92],
        [650, 80, 60],
        [120, 420, 60],
        [610, 380, 84],
        [300, 560, 70],
        [500, 600, 50],
        [60, 600, 54],
      ]
        .map(([x = 0, y = 0, size = 0], i) =>
          at(x, y, heart(size, i % 2 ? '#ff5f8a' : '#ffffff', i * 12 - 40)),
        )
        .join(''),
    ),
  ),
  [file('lira2')]: picture(696, 671, () =>
    stack(
      closeUp('lira', {
        mood: { open: 1.15, squint: 0.2, brow: 0.9, smile: 1, gape: 0.5, blush: 1 },
        look: { yaw: -10, tilt: -8 },
        at: [350, 390],
        head: 430,
        bottom: 700,
      }),
      sparkle(696, 400, 12, ['#ffffff', '#fff3c0'], 8, 3),
      `<path d="M4 4H692V667H4z" fill="none" ${pen(8)}/>`,
    ),
  ),
  [file('long3')]: strip(700, 2020, () => [
    // He has her by the hem.
    shot(
      110,
      500,
      stack(
        dark(700, 530),
        person('lira', {
          stance: 'cheering',
          facing: 'left',
          at: [540, 985],
          height: 960,
          light,
          bottom: 560,
        }),
        closeUp('varen', {
          ...modern,
          mood: { open: 0.85, brow: 0.3, frown: -0.4, smile: -0.2 },
          look: { yaw: -30, pitch: 16 },
          eyes: 'ahead',
          at: [190, 290],
          head: 290,
          light,
        }),
        closeHand('varen', {
          ...modern,
          hold: 'tug',
          wrist: [360, 440],
          angle: -14,
          arm: 160,
          long: 110,
          light,
        }),
      ),
      { bottom: [0, 30] },
    ),
    excitedFrame(-5),
    // He looks for the needle.
    shot(
      1430,
      586,
      stack(
        dark(700, 586),
        seats(520, 400, 2),
        person('lira', {
          stance: 'pointing',
          facing: 'left',
          mood: 'joking',
          at: [150, 400],
          height: 370,
          light,
        }),
        person('varen', {
          ...modern,
          stance: 'crouching',
          facing: 'left',
          mood: { open: 0.8, brow: 0.3, smile: -0.1 },
          look: { pitch: -26 },
          eyes: 'ahead',
          at: [520, 560],
          height: 560,
          light,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long3_1')]: strip(700, 1300, () => [excitedFrame(7)]),
  [file('long4')]: strip(700, 3020, () => [
    // Everybody else came for the match.
    shot(
      40,
      500,
      stack(
        dark(700, 540),
        seats(700, 300, 4, 0.8),
        person('lira', {
          stance: 'cheering',
          facing: 'left',
          mood: 'joking',
          at: [430, 292],
          height: 250,
          light,
        }),
        person('varen', {
          ...modern,
          stance: 'armchair',
          facing: 'left',
          mood: { open: 0.4, smile: -0.4 },
          at: [260, 372],
          height: 300,
          furniture: false,
          light,
        }),
        audience(
          700,
          [
            [400, 0.42, 7],
            [500, 0.6, 5],
          ],
          'stone',
        ),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      700,
      420,
      stack(
        flood(700, 420, '#3f9ab8', '#bff0e0', 90),
        focusLines(700, 420, [400, 190], '#ffffff', 0.7),
        person('dorin', {
          stance: 'towardsUs',
          facing: 'left',
          mood: 'surprised',
          at: [400, 640],
          height: 620,
        }),
      ),
      { top: [0, 30] },
    ),
    shot(
      1200,
      590,
      stack(
        dark(700, 630),
        closeUp('varen', {
          ...modern,
          stance: 'crossed',
          mood: { open: 0.6, brow: 0, frown: 0.2, smile: -0.4 },
          look: { yaw: 14, tilt: 4 },
          at: [430, 290],
          head: 370,
          light,
        }),
      ),
      { bottom: [30, 0] },
    ),
    // A treaty between two great powers.
    shot(2140, 850, stack(flood(700, 850, '#5fc4b8', '#ffe08a', 30), streaks(700, 850, '#ffffff', -52, 40)), {
      top: [0, 40],
    }),
  ]),
  [file('dorin')]: picture(420, 780, () =>
    person('dorin', {
      stance: 'greeting',
      facing: 'right',
      mood: 'joking',
      at: [190, 1060],
      height: 1000,
      bottom: 820,
    }),
  ),
  [file('vrbg2')]: picture(335, 375, () =>
    closeUp('varen', {
      ...modern,
      mood: { open: 0.7, brow: 0.3, frown: -0.3, smile: 0.5 },
      look: { yaw: 26 },
      eyes: 'ahead',
      at: [170, 165],
      head: 270,
    }),
  ),
  // It has lasted for four seconds.
  [file('long4_1')]: strip(700, FEET.long4_1, () => [
    shot(
      10,
      FEET.long4_1,
      stack(
        flood(700, FEET.long4_1, '#ff8a5a', '#ffd86a', 20),
        focusLines(700, FEET.long4_1, [350, 260], '#fff3c0', 0.7),
        closeUp('dorin', {
          mood: { open: 1.2, brow: 0.9, smile: 0.7, gape: 1, blush: 0.9 },
          look: { yaw: -14, tilt: 8 },
          at: [190, 270],
          head: 310,
          bottom: 900,
        }),
        closeUp('lira', {
          mood: 'joking',
          look: { yaw: 10, tilt: -8 },
          at: [530, 290],
          head: 300,
          bottom: 900,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long5')]: strip(700, 1502, () => [
    shot(
      0,
      640,
      stack(
        flood(700, 680, '#ff7a4a', '#ffd24a', 20),
        focusLines(700, 680, [350, 360], '#fff3c0', 0.7),
        closeUp('lira', {
          mood: { open: 0.9, squint: 0.5, brow: -0.2, frown: 0.8, smile: 0.4, gape: 1, wide: 1.1, teeth: 1 },
          look: { yaw: 20, tilt: -6 },
          at: [360, 350],
          head: 430,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      720,
      440,
      stack(
        flood(700, 440, '#5fc4b8', '#cff6d8', 20),
        focusLines(700, 440, [470, 240], '#ffffff', 0.7),
        closeUp('dorin', {
          mood: { open: 0.3, squint: 0.9, brow: 0.4, smile: 0.5, gape: 1.1, wide: 1.2, teeth: 1, blush: 0.7 },
          look: { yaw: -16, tilt: 8 },
          at: [490, 240],
          head: 350,
        }),
      ),
      { top: [0, 40] },
    ),
    shot(
      1200,
      298,
      stack(
        dark(700, 298),
        audience(
          700,
          [
            [70, 0.4, 8],
            [170, 0.6, 6],
          ],
          'wow',
        ),
        flurry({ width: 700, height: 298, bit: paper, colours: CONFETTI, count: 50, size: 16, seed: 4 }),
      ),
    ),
  ]),
  [file('long6')]: strip(700, FEET.long6, () => [
    shot(
      60,
      600,
      stack(
        dark(700, 630),
        closeUp('varen', {
          ...modern,
          stance: 'weary',
          mood: { open: 0.95, brow: 0.5, frown: -1, smile: -0.5 },
          look: { yaw: -8, tilt: 6 },
          at: [450, 180],
          head: 290,
          light,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(754, 576, between(true)),
    // Far from them there is a lamp that asks for nothing.
    shot(
      1440,
      FEET.long6,
      stack(
        flood(700, 840, '#120e36', '#4a3a9c'),
        glow(560, 130, 520, '#ffe6a8', 0.9),
        closeUp('varen', {
          ...modern,
          mood: { open: 0.9, brow: 0.2, smile: 0.1 },
          look: { yaw: -30, pitch: 18 },
          eyes: 'ahead',
          at: [320, 440],
          head: 400,
          light: 'lamp',
          bottom: 900,
        }),
        dim(700, 840, 0.1, '#0c0a30'),
      ),
    ),
  ]),
  [file('long6_1')]: strip(700, 576, () => [shot(0, 576, between(false))]),
};
