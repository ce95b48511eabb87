/** Picture cards 35 to 43: the year after, three days with each of them. */
import { colours } from '#art/kit/colours';
import { heart } from '#art/kit/effects/lines';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { at, dim, words } from '#art/kit/shapes';
import { both, bow, gamepad, handFromTheSide, slice, steam, table, water } from './keepsakes';

const { varen: fire, halden: calm, teoric: ice } = colours;

export const sideStories: Moment[] = [
  {
    title: 'Varen . 蛋糕篇',
    place: 'cakeShop',
    time: 'day',
    light: 60,
    colour: fire,
    people: [
      { name: 'lira', expression: 'asleep', x: 242, y: 543, size: 1.5, view: 'east', tilt: -16 },
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'asleep',
        x: 526,
        y: 467,
        size: 1.55,
        view: 'west',
        tilt: -12,
        touches: [undefined, { to: [216, 730], turn: 14 }],
      },
    ],
    before: () => `${table(1210, '#c98a5a')}${at(500, 1160, slice(), 0.9)}`,
  },
  {
    // The fire mage on ice: she can stand, he cannot.
    title: 'Varen . 滑冰篇',
    place: 'iceRink',
    time: 'day',
    at: [1500, 812],
    light: 30,
    colour: fire,
    people: [
      {
        name: 'lira',
        expression: 'laugh',
        x: 280,
        y: 390,
        size: 1.12,
        tilt: 8,
        touches: [{ to: [70, 700], hand: 'open', isLifted: true }, { to: [520, 620] }],
      },
      {
        name: 'varen',
        clothes: 'ice',
        expression: 'surprised',
        x: 500,
        y: 800,
        size: 1.16,
        lean: -16,
        gaze: [-4, 8],
        touches: [{ to: [170, 1130] }, { to: [250, 1210] }],
      },
    ],
  },
  {
    // He wins all the same.
    title: 'Varen . 游戏篇',
    place: 'livingRoom',
    time: 'night',
    light: 180,
    colour: fire,
    air: 'sparks',
    people: [
      {
        name: 'lira',
        expression: 'laugh',
        x: 220,
        y: 370,
        size: 1.14,
        tilt: 8,
        touches: [
          { to: [190, 800], hand: 'hidden' },
          { to: [640, 800], hand: 'hidden' },
        ],
      },
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'laugh',
        x: 450,
        y: 690,
        size: 1.2,
        touches: [
          { to: [304, 1190], hand: 'fist' },
          { to: [596, 1190], hand: 'fist' },
        ],
      },
    ],
    before: () =>
      `${at(450, 730, both(at(-128, 0, handFromTheSide('rest', '#f5b544', '#ffd27a'))), 1.2)}${at(450, 1150, gamepad('#f5b544'), 1.1)}`,
  },
  {
    // She pretends to sleep. He says it all the same.
    title: 'Halden . 停电篇',
    place: 'livingRoom',
    time: 'night',
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'private',
        expression: 'shy',
        x: 480,
        y: 470,
        size: 1.16,
        view: 'left',
        gaze: [-4, 9],
        tilt: -12,
      },
      { name: 'lira', expression: 'asleep', x: 230, y: 890, size: 1.05, lean: -76, view: 'right' },
    ],
    behind: () => `${dim(750, 1624, 0.5, '#0c0a24')}${glow(330, 720, 560, '#ffd27a', 0.75)}`,
    before: () =>
      '<path d="M300 1180Q520 1020 790 1010V1624H0V1260Q140 1240 300 1180z" fill="#7fae9c" stroke="#3a2340" stroke-width="7"/><path d="M420 1180q120 -60 260 -70" fill="none" stroke="#5f8f7c" stroke-width="12" stroke-linecap="round"/>',
  },
  {
    title: 'Halden . 游泳篇',
    place: 'pool',
    time: 'day',
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'swim',
        expression: 'shy',
        x: 480,
        y: 560,
        size: 1.18,
        view: 'left',
        gaze: [-6, 6],
      },
      {
        name: 'lira',
        expression: 'surprised',
        x: 262,
        y: 700,
        size: 1.1,
        view: 'right',
        tilt: 10,
        gaze: [6, -6],
      },
    ],
    before: () => `${water(940)}${words('水深 1.2 米', 150, 1120, 44, '#ffffff')}`,
  },
  {
    title: 'Halden . 游乐场篇',
    place: 'amusementPark',
    time: 'dusk',
    colour: calm,
    air: 'hearts',
    people: [
      {
        name: 'halden',
        clothes: 'private',
        expression: 'smile',
        x: 536,
        y: 540,
        size: 1.16,
        view: 'west',
        tilt: -4,
      },
      { name: 'lira', expression: 'smile', x: 210, y: 630, size: 1.1, view: 'east', tilt: -6 },
    ],
    before: () =>
      `${at(375, 1010, `${glow(0, 60, 220, '#ffe08a', 0.95)}<path d="M-210 -130Q-80 40 0 40Q80 40 210 -130" fill="none" stroke="#ffd24a" stroke-width="8"/><path d="M-34 44h68l16 76h-100z" fill="#ffe6a8" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/><path d="M-14 120h28v20h-28z" fill="#f3b93f" stroke="#3a2340" stroke-width="5"/>`)}`,
  },
  {
    title: 'Toeric . 游艇篇',
    place: 'yacht',
    time: 'dusk',
    colour: ice,
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'smile',
        x: 508,
        y: 540,
        size: 1.18,
        view: 'west',
        tilt: -4,
      },
      { name: 'lira', expression: 'shy', x: 232, y: 640, size: 1.12, view: 'east', tilt: -8 },
    ],
    behind: () => glow(375, 520, 520, '#fff0b8', 0.8),
  },
  {
    title: 'Toeric . 温泉篇',
    place: 'hotSpring',
    time: 'dusk',
    colour: ice,
    air: 'petals',
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'shy',
        x: 506,
        y: 560,
        size: 1.16,
        view: 'left',
        gaze: [7, 5],
      },
      { name: 'lira', expression: 'shy', x: 238, y: 650, size: 1.1, view: 'right', gaze: [-8, 5] },
    ],
    before: () => `${water(850, '#8fc4b4')}${steam()}${at(372, 420, heart(70, '#ff8fa8'))}`,
  },
  {
    // “You are too close.” “It is more exact that way.”
    title: 'Toeric . 射箭篇',
    place: 'archery',
    time: 'day',
    colour: ice,
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'neutral',
        x: 214,
        y: 420,
        size: 1.18,
        view: 'east',
        tilt: 8,
      },
      { name: 'lira', expression: 'shy', x: 420, y: 740, size: 1.04, view: 'right', gaze: [7, 0], tilt: -3 },
    ],
    before: () => at(560, 960, bow(), 0.95, -6),
  },
];
