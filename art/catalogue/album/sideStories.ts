/** Picture cards 35 to 43: the year after, three days with each of them. */
import { colours } from '#art/kit/colours';
import { heart } from '#art/kit/effects/lines';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { at, dim, words } from '#art/kit/shapes';
import { bow, joined, slice, steam, water } from './keepsakes';

const { varen: fire, halden: calm, teoric: ice } = colours;

/** Two round machines for waiting people, both lit. */
const consoles = (): string =>
  [190, 560]
    .map((x, i) =>
      at(
        x,
        1080,
        `<path d="M-150 -60Q0 -110 150 -60Q190 60 150 110Q110 140 70 60H-70Q-110 140 -150 110Q-190 60 -150 -60z" fill="${i ? '#c23a30' : '#f5b544'}" stroke="#3a2340" stroke-width="7"/><path d="M-112 -10h56M-84 -38v56" stroke="#fffaf0" stroke-width="18" stroke-linecap="round"/><circle cx="72" cy="-24" r="17" fill="#7fd6ff"/><circle cx="106" cy="10" r="17" fill="#ffe08a"/>`,
        1,
        i ? 8 : -8,
      ),
    )
    .join('');

export const sideStories: Moment[] = [
  {
    title: 'Varen . 蛋糕篇',
    place: 'cakeShop',
    time: 'day',
    colour: fire,
    air: 'hearts',
    people: [
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'asleep',
        x: 497,
        y: 560,
        size: 1.22,
        view: 'west',
        tilt: -8,
      },
      { name: 'lira', expression: 'shy', x: 246, y: 630, size: 1.18, view: 'east', tilt: -10 },
    ],
    before: () => at(375, 1060, slice(), 0.95),
  },
  {
    // The fire mage on ice: she can stand, he cannot.
    title: 'Varen . 滑冰篇',
    place: 'iceRink',
    time: 'day',
    colour: fire,
    people: [
      {
        name: 'varen',
        clothes: 'ice',
        expression: 'surprised',
        x: 500,
        y: 520,
        size: 1.14,
        lean: 13,
        view: 'left',
      },
      { name: 'lira', expression: 'laugh', x: 226, y: 640, size: 1.08, view: 'right', tilt: -5 },
    ],
    before: () => at(390, 1080, joined(), 0.95),
  },
  {
    title: 'Varen . 游戏篇',
    place: 'bureau',
    time: 'dusk',
    colour: fire,
    air: 'sparks',
    people: [
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'laugh',
        x: 510,
        y: 540,
        size: 1.14,
        view: 'left',
        tilt: -6,
      },
      { name: 'lira', expression: 'angry', x: 230, y: 640, size: 1.1, view: 'right', gaze: [8, -4], tilt: 6 },
    ],
    before: consoles,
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
