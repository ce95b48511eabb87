/** The night flight: angels want an autograph, hunters want a head, Varen wants to meet somebody. */
import { spoken } from '#art/catalogue/bubbles';
import { burst, focusLines, heart, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { framed, strip } from '#art/kit/panel';
import { closeUp, type Portrait, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { city, nearRoof } from './flightCity';
import { flightSky } from './flightSky';
import { strips } from './flightStrips';

const light = 'night';
const hero = { wearing: 'game', light } as const;
const picturePath = (name: string): string => `pack/big_1_2/${name}.png`;

/** A page of an autograph book that two want at once. */
const book = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    '<path d="M-120 -66L0 -76L120 -66V80L0 70L-120 80z" fill="#fff8ea" stroke="#2a1836" stroke-width="7" stroke-linejoin="round"/><path d="M0 -76V70" stroke="#e0b8c8" stroke-width="8"/><path d="M-92 -30l66 -5M-92 2l66 -5M28 -35l66 5M28 -3l66 5" stroke="#ecd8d0" stroke-width="6"/>',
  );

/** Two angels whose wings stay behind both of them. */
const sideBySide = (first: Portrait, second: Portrait): Drawing[] => [
  closeUp('firstAngel', first),
  closeUp('secondAngel', second),
  closeUp('firstAngel', { ...first, wearing: 'wingless' }),
];

const people: Catalogue = {
  [picturePath('F-angel_1')]: picture(830, 1083, () =>
    closeUp('firstAngel', { stance: 'crossed', mood: 'angry', at: [400, 380], head: 320, light }),
  ),
  [picturePath('F-angel_2')]: picture(494, 890, () =>
    closeUp('secondAngel', {
      stance: 'shy',
      look: { yaw: 30, tilt: 8 },
      mood: { open: 0.3, smile: 1, lean: 0, blush: 1, frown: -0.6, brow: 0.4 },
      at: [320, 280],
      head: 240,
      light,
    }),
  ),
  [picturePath('VR_1')]: picture(352, 853, () =>
    person('varen', { ...hero, stance: 'walking', look: { yaw: 30 }, at: [190, 845], height: 800 }),
  ),
  [picturePath('VR_2')]: picture(750, 1196, () =>
    stack(
      at(300, 1040, nearRoof(960)),
      person('varen', {
        ...hero,
        stance: 'hip',
        look: { yaw: -24, pitch: 8 },
        eyes: 'ahead',
        at: [250, 1056],
        height: 960,
      }),
    ),
  ),
  [picturePath('VR_3')]: picture(560, 1020, () =>
    closeUp('varen', { ...hero, look: { yaw: 28, pitch: 16 }, eyes: 'ahead', at: [350, 300], head: 320 }),
  ),
  [picturePath('thum_1')]: picture(850, 872, () =>
    framed(
      { x: 60, width: 730, height: 860, bottom: [0, -50] },
      stack(
        flood(730, 860, '#ff9ab0', '#ffd8a8', 30),
        focusLines(730, 860, [365, 520], '#ffffff', 0.8),
        ...sideBySide(
          {
            facing: 'right',
            look: { yaw: -48 },
            mood: 'angry',
            eyes: 'ahead',
            at: [180, 480],
            head: 230,
          },
          {
            look: { yaw: 48, pitch: -8 },
            mood: 'angry',
            eyes: 'ahead',
            at: [560, 486],
            head: 240,
          },
        ),
        book(374, 700),
        closeHand('firstAngel', { hold: 'take', wrist: [206, 780], angle: -42, long: 128 }),
        closeHand('secondAngel', { hold: 'take', wrist: [542, 774], angle: 222, long: 128, left: true }),
      ),
    ),
  ),
  // It rises through the screen: he passes, and they look after him.
  [picturePath('thum_2')]: strip(830, 1718, () => [
    framed(
      { x: 90, width: 730, height: 960, bottom: [0, -60] },
      stack(
        flood(730, 960, '#2a2a6e', '#e8805a'),
        streaks(730, 960, '#ffe0b0', -12, 26),
        closeUp('varen', {
          wearing: 'game',
          light: 'dusk',
          stance: 'greeting',
          look: { yaw: 34, pitch: 4 },
          mood: { smile: 1, lean: 0.8 },
          eyes: 'ahead',
          at: [400, 400],
          head: 400,
        }),
      ),
    ),
    framed(
      { x: 90, y: 950, width: 730, height: 760, top: [60, 0] },
      stack(
        flood(730, 760, '#ff9ab0', '#ffe0b8'),
        ...sideBySide(
          {
            stance: 'shy',
            look: { yaw: -16, tilt: -8, pitch: 6 },
            mood: { open: 1.2, smile: 1, lean: 0, blush: 1, gape: 0.6, brow: 0.6 },
            at: [210, 420],
            head: 290,
          },
          {
            stance: 'shy',
            look: { yaw: 14, tilt: 10, pitch: 6 },
            mood: { open: 0, smile: 1, lean: 0, blush: 1, gape: 0.3 },
            at: [530, 390],
            head: 290,
          },
        ),
        [80, 360, 640].map((x, i) => at(x, 90 + i * 26, heart(84, '#ff5a84', i * 16 - 16))).join(''),
      ),
    ),
  ]),
  [picturePath('Hunter_1')]: picture(750, 490, () =>
    closeUp('oldHunter', {
      look: { yaw: 30, pitch: 6 },
      mood: { smile: 0.8, lean: 1, wry: 0.8, open: 0.7 },
      at: [520, 230],
      head: 300,
      light,
    }),
  ),
  [picturePath('Hunter_2')]: picture(547, 812, () =>
    closeUp('stoutHunter', {
      look: { yaw: 20 },
      mood: 'surprised',
      at: [320, 260],
      head: 260,
      light,
    }),
  ),
  [picturePath('Hunter_3')]: picture(584, 619, () =>
    closeUp('youngHunter', {
      stance: 'thinking',
      look: { yaw: 24, tilt: -6 },
      mood: { smile: 1, lean: 1, wry: 0.9, open: 0.7, squint: 0.5 },
      at: [300, 270],
      head: 300,
      light,
    }),
  ),
  [picturePath('Hunter_4')]: picture(750, 900, () =>
    framed(
      { width: 750, height: 900, top: [40, 0], bottom: [0, -50] },
      stack(
        flood(750, 900, '#5a3a8c', '#e8805a'),
        focusLines(750, 900, [410, 380], '#ffffff', 0.9),
        closeUp('youngHunter', {
          look: { yaw: 8, pitch: 8 },
          mood: 'afraid',
          at: [410, 370],
          head: 460,
          light: { rim: '#bff0ff', air: '#8fe0ff', strength: 0.3 },
        }),
      ),
    ),
  ),
  // 12: one races for the price, and the other one lies in his way.
  [picturePath('people_1')]: picture(620, 520, () =>
    stack(
      streaks(620, 520, '#ffffff', 0, 18),
      person('youngHunter', {
        stance: 'running',
        facing: 'left',
        mood: 'angry',
        at: [290, 500],
        height: 500,
        light,
      }),
    ),
  ),
  [picturePath('people_1-2')]: picture(700, 560, () =>
    stack(
      streaks(700, 560, '#ffffff', -24, 14),
      person('stoutHunter', {
        stance: 'thrown',
        facing: 'right',
        mood: 'hurt',
        at: [350, 500],
        height: 570,
        light,
      }),
      at(560, 130, burst(112, '#ffffff', '#3a2340', 12) + soundWord('咚！', 92, { tilt: -8 })),
    ),
  ),
  [picturePath('people_2')]: picture(790, 1250, () =>
    framed(
      { x: 40, y: 40, width: 712, height: 1190 },
      stack(
        city(712, 1190, [1000, 700], 1.4),
        dim(712, 1190, 0.2, '#141040'),
        closeUp('varen', {
          ...hero,
          stance: 'greeting',
          look: { yaw: 10, pitch: -4 },
          mood: { smile: 0.9, lean: 0.9 },
          at: [484, 690],
          head: 300,
        }),
        closeUp('youngHunter', {
          facing: 'right',
          look: { yaw: -26, pitch: 18 },
          mood: 'surprised',
          eyes: 'ahead',
          at: [140, 960],
          head: 230,
          light,
        }),
        closeUp('oldHunter', {
          look: { yaw: 30, pitch: 16 },
          mood: 'angry',
          eyes: 'ahead',
          at: [620, 1040],
          head: 210,
          light,
        }),
      ),
    ),
  ),
};

/** 52: three quick looks at a smile. */
const film: Catalogue = {
  [picturePath('huaibg')]: picture(750, 385, () =>
    stack(
      flood(750, 385, '#e8503a', '#ffb04a', 90),
      streaks(750, 385, '#ffe9b8', 0, 30),
      '<path d="M0 0h750v16H0z M0 369h750v16H0z" fill="#2a1836"/>',
    ),
  ),
  ...Object.fromEntries(
    (
      [
        [34, 300, 520],
        [4, 375, 560],
        [-30, 450, 600],
      ] as const
    ).map(([yaw, x, head], i) => [
      picturePath(`huai${i + 1}bg`),
      picture(750, 353, () =>
        closeUp('varen', {
          wearing: 'game',
          look: { yaw },
          mood: { smile: 0.6 + i * 0.3, lean: 0.9, open: 0.84, squint: i * 0.2 },
          at: [x, 62],
          head,
        }),
      ),
    ]),
  ),
};

export const flight: Catalogue = {
  ...flightSky,
  ...people,
  ...strips,
  ...film,
  ...spoken('pack/big_1_2', {
    pop_1: { tail: 'up-left', mood: 'shout' },
    pop_2: { tail: 'left', mood: 'shout' },
    pop_3: { tail: 'right' },
    pop_4: { tail: 'left' },
    pop_5: { tail: 'right', mood: 'shout' },
    pop_6: { tail: 'right' },
    pop_7: { tail: 'right' },
    pop_8: { tail: 'left', fit: [376, 242] },
    pop_9: { tail: 'up-right' },
    pop_11: { mood: 'shout' },
    pop_12: { tail: 'up-left', mood: 'shout', fit: [398, 285] },
    pop_13: { tail: 'right' },
    pop_14: { tail: 'right' },
    pop_15: { tail: 'left' },
    pop_16: { tail: 'left', mood: 'shout' },
    pop_17: { tail: 'left' },
    pop_18: { tail: 'left' },
    pop_19: { tail: 'right', mood: 'shout' },
    pop_20: { tail: 'right', mood: 'shout' },
    pop_21: { tail: 'right' },
    pop_22: { tail: 'right' },
    pop_23: { tail: 'left', mood: 'shout', size: 38 },
    pop_24: { tail: 'right' },
    pop_25: { tail: 'up-left' },
    pop_26: { mood: 'dark', line: 10 },
    pop_27: { tail: 'right' },
    pop_29: { mood: 'shout' },
    newPop: { tail: 'left' },
  }),
};
