/** Picture cards 35 to 43: the year after, three days with each of them. */
import { colours } from '#art/kit/colours';
import { heart } from '#art/kit/effects/lines';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { at, dim, words } from '#art/kit/shapes';
import {
  both,
  bow,
  candle,
  gamepad,
  handFromTheSide,
  lampOnAChain,
  slice,
  steam,
  table,
  water,
} from './keepsakes';
import { oneCoat } from './paintings';

const { varen: fire, halden: calm, teoric: ice } = colours;

export const sideStories: Moment[] = [
  {
    title: 'Varen . 蛋糕篇',
    place: 'cakeShop',
    time: 'day',
    light: 60,
    colour: fire,
    closeUp: [385, 600, 560],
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
        touches: [undefined, { to: [216, 730] }],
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
      `${at(450, 730, both(at(-128, 0, handFromTheSide('rest', '#f5b544'))), 1.2)}${at(450, 1150, gamepad('#f5b544'), 1.1)}`,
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
        size: 1.24,
        gaze: [-8, 7],
        tilt: -12,
      },
      {
        name: 'lira',
        expression: 'asleep',
        x: 236,
        y: 720,
        size: 1.12,
        tilt: 20,
        touches: [undefined, { to: [480, 1000] }],
      },
    ],
    behind: () => `${dim(750, 1624, 0.6, '#0c0a24')}${glow(430, 900, 760, '#ffb45a', 0.75)}`,
    before: () =>
      `<path d="M0 1130Q240 1050 420 1110T750 1090V1624H0z" fill="#7fae9c" stroke="#3a2340" stroke-width="7"/><path d="M60 1200q150 -50 300 -10M420 1200q120 -60 260 -70" fill="none" stroke="#5f8f7c" stroke-width="12" stroke-linecap="round"/>${at(640, 1180, candle())}`,
  },
  {
    // She clings to her life. The water reaches to his chest.
    title: 'Halden . 游泳篇',
    place: 'pool',
    time: 'day',
    light: 40,
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'swim',
        expression: 'smile',
        x: 520,
        y: 430,
        size: 1.24,
        tilt: -10,
        gaze: [-8, 7],
      },
      {
        name: 'lira',
        clothes: 'swim',
        expression: 'surprised',
        x: 250,
        y: 610,
        size: 1.16,
        view: 'right',
        tilt: 12,
        gaze: [0, 10],
        touches: [undefined, { to: [560, 850] }],
      },
    ],
    before: () => `${water(1040)}${words('水深 1.2 米', 375, 1190, 60, '#ffffff')}`,
  },
  {
    // “For walking at night.”
    title: 'Halden . 游乐场篇',
    place: 'amusementPark',
    time: 'dusk',
    light: 180,
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'private',
        expression: 'smile',
        x: 450,
        y: 390,
        size: 1.2,
        tilt: -8,
        gaze: [-5, 8],
      },
      { name: 'lira', expression: 'smile', x: 330, y: 720, size: 1.14, tilt: 5, gaze: [1, 9] },
    ],
    before: () => at(334, 1090, lampOnAChain(), 1.1),
  },
  {
    // “Bring a coat.” There was only one.
    title: 'Toeric . 游艇篇',
    place: 'yacht',
    time: 'dusk',
    colour: ice,
    people: [
      { name: 'lira', x: 236, y: 640 },
      { name: 'teoric', x: 520, y: 560 },
    ],
    paint: oneCoat,
  },
  {
    title: 'Toeric . 温泉篇',
    place: 'hotSpring',
    time: 'dusk',
    light: 0,
    colour: ice,
    air: 'petals',
    people: [
      {
        name: 'teoric',
        clothes: 'bathrobe',
        expression: 'shy',
        x: 530,
        y: 560,
        size: 1.24,
        view: 'east',
        tilt: -6,
      },
      {
        name: 'lira',
        clothes: 'bathrobe',
        expression: 'shy',
        x: 232,
        y: 640,
        size: 1.18,
        view: 'west',
        tilt: 8,
      },
    ],
    before: () => `${water(1020, '#8fc4b4')}${steam()}${at(375, 330, heart(110, '#ff8fa8'))}`,
  },
  {
    // “You are too close.” “It is more exact that way.”
    title: 'Toeric . 射箭篇',
    place: 'archery',
    time: 'day',
    light: 60,
    colour: ice,
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'neutral',
        x: 220,
        y: 430,
        size: 1.2,
        view: 'east',
        tilt: 8,
        isHolding: true,
        touches: [{ to: [620, 930], hand: 'fist' }],
      },
      {
        name: 'lira',
        expression: 'shy',
        x: 330,
        y: 730,
        size: 1.08,
        view: 'east',
        touches: [
          { to: [640, 880], hand: 'fist' },
          { to: [410, 880], hand: 'fist' },
        ],
      },
    ],
    before: () => at(620, 890, bow(), 1),
  },
];
