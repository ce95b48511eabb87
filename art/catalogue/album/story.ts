/** Picture cards 1 to 25: the moments of the story. */
import { colours } from '#art/kit/colours';
import { focusLines, sparks } from '#art/kit/effects/lines';
import { handInSleeve } from '#art/kit/hands/grips';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow, ramp } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { at, flood } from '#art/kit/shapes';
import {
  childrensShadows,
  confetti,
  invitation,
  pat,
  rain,
  squashedCake,
  thermos,
  touching,
  trophy,
  umbrella,
} from './keepsakes';
import {
  anAccident,
  eveningBefore,
  firstMeeting,
  forbiddenName,
  newCoat,
  oneTooMany,
  photoStrip,
  pinched,
  rivals,
  strongest,
} from './paintings';

const { varen: fire, halden: calm, teoric: ice, rose, amber, mauve } = colours;

/** A column of light from above, 300 wide, its middle at x. */
const column = (x: number): string => {
  const [definition, fill] = ramp(
    [
      [0, '#ffb86a', 0],
      [0.5, '#fff0c8', 0.85],
      [1, '#ffb86a', 0],
    ],
    90,
  );
  return `${definition}<path d="M${x - 230} 0h460l60 1624h-580z" fill="${fill}"/>`;
};

export const story: Moment[] = [
  {
    title: 'Varen . 初识',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    people: [
      { name: 'varen', x: 556, y: 850 },
      { name: 'lira', x: 262, y: 610 },
    ],
    paint: firstMeeting,
    // The autosave shows it, too, to readers who have not met him yet.
    closeUp: [290, 345, 440],
  },
  {
    title: '火锅与底料',
    place: 'diningRoom',
    time: 'night',
    colour: amber,
    people: [
      { name: 'halden', x: 180, y: 440 },
      { name: 'lira', x: 384, y: 730 },
      { name: 'varen', x: 568, y: 470 },
    ],
    paint: oneTooMany,
  },
  {
    title: 'Varen . 破费',
    place: 'mall',
    time: 'day',
    colour: fire,
    people: [
      { name: 'varen', x: 450, y: 470 },
      { name: 'lira', x: 196, y: 870 },
    ],
    paint: newCoat,
  },
  {
    title: '宿敌',
    place: 'rooftop',
    time: 'dusk',
    colour: mauve,
    people: [
      { name: 'mirela', x: 520, y: 600 },
      { name: 'lira', x: 236, y: 640 },
    ],
    paint: rivals,
  },
  {
    title: 'Halden . 逆鳞',
    place: 'gameCity',
    time: 'night',
    colour: calm,
    people: [{ name: 'halden', x: 350, y: 560 }],
    paint: forbiddenName,
  },
  {
    title: 'Varen . 意外状况',
    place: 'shoppingStreet',
    time: 'day',
    colour: fire,
    people: [
      { name: 'varen', x: 220, y: 780 },
      { name: 'lira', x: 340, y: 520 },
    ],
    paint: anAccident,
  },
  {
    title: 'Varen . 捏捏',
    place: 'dormitory',
    time: 'day',
    colour: fire,
    people: [{ name: 'varen', x: 375, y: 590 }],
    paint: pinched,
  },
  {
    title: 'Toeric . 地表最强',
    place: 'trainingRoom',
    time: 'night',
    colour: ice,
    people: [{ name: 'teoric', x: 375, y: 560 }],
    paint: strongest,
  },
  {
    // The plan had three steps. Step one was a door that was not locked.
    title: 'Toeric . 这可不是计划通',
    place: 'corridor',
    time: 'day',
    colour: ice,
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'shy',
        x: 440,
        y: 400,
        size: 1.12,
        view: 'left',
        gaze: [-3, 8],
      },
      {
        name: 'lira',
        expression: 'surprised',
        x: 220,
        y: 760,
        size: 0.95,
        lean: -68,
        view: 'right',
        gaze: [8, -2],
      },
    ],
    before: () =>
      `<path d="M790 760Q640 1010 300 1010" fill="none" stroke="#3a4a60" stroke-width="158" stroke-linecap="round"/><path d="M790 760Q640 1010 300 1010" fill="none" stroke="#dfeaf2" stroke-width="146" stroke-linecap="round"/><path d="M790 822Q640 1060 300 1056" fill="none" stroke="#b4c8d8" stroke-width="36" stroke-linecap="round"/>${at(262, 1008, handInSleeve('keys', '#dfeaf2'), 0.9, -88)}`,
  },
  {
    title: '我们是冠军',
    place: 'arena',
    time: 'night',
    colour: amber,
    people: [
      { name: 'ostan', expression: 'smile', x: 130, y: 500, size: 0.84, view: 'right' },
      { name: 'fenno', expression: 'laugh', x: 620, y: 500, size: 0.84, tilt: -8 },
      { name: 'mirela', clothes: 'rival', expression: 'cold', x: 646, y: 830, size: 0.84, view: 'right' },
      { name: 'jory', expression: 'laugh', x: 112, y: 850, size: 0.86, tilt: 8 },
      { name: 'lira', expression: 'laugh', x: 375, y: 690, size: 0.96, pose: 'raise' },
    ],
    before: () => at(375, 300, trophy(), 0.9) + confetti(),
  },
  {
    // One umbrella, tilted to her side.
    title: 'Varen . 我正在看着你',
    place: 'shoppingStreet',
    time: 'dusk',
    light: -60,
    colour: fire,
    people: [
      {
        name: 'lira',
        expression: 'laugh',
        x: 540,
        y: 740,
        size: 1.1,
        tilt: 6,
        touches: [undefined, { to: [690, 940], hand: 'open' }],
      },
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'smile',
        x: 196,
        y: 640,
        size: 1.16,
        view: 'east',
        tilt: 4,
        holds: () => at(470, 440, umbrella('#e4503a'), 0.95, 14),
        touches: [undefined, { to: [364, 930], hand: 'fist' }],
      },
    ],
    before: () => rain(),
  },
  {
    // Two men, one bed, one squashed cake.
    title: '挚友',
    place: 'ward',
    time: 'night',
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'white',
        expression: 'smile',
        x: 212,
        y: 500,
        size: 1.08,
        view: 'right',
        tilt: 4,
        gaze: [6, 5],
      },
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'shy',
        x: 530,
        y: 620,
        size: 1.08,
        view: 'left',
        gaze: [-5, 8],
      },
    ],
    before: () =>
      `<path d="M-20 1010Q300 930 770 1000V1624H-20z" fill="#dfeaf6" stroke="#3a2340" stroke-width="7"/><path d="M60 1090q180 -50 330 -10M450 1180q130 -40 260 0" fill="none" stroke="#a8c0dc" stroke-width="12" stroke-linecap="round"/>${at(370, 1030, squashedCake(), 1.06)}`,
  },
  {
    title: 'Toeric . 开小课',
    place: 'trainingRoom',
    time: 'day',
    at: [1800, 812],
    colour: ice,
    people: [
      {
        name: 'teoric',
        expression: 'neutral',
        x: 540,
        y: 390,
        size: 1.1,
        view: 'left',
        tilt: -10,
        gaze: [-6, 8],
      },
      { name: 'lira', expression: 'shy', x: 300, y: 640, size: 1.02, pose: 'type', gaze: [7, -4], tilt: 5 },
    ],
    before: () => at(96, 1268, handInSleeve('keys', '#f2f7fb'), 0.72, 158),
  },
  {
    // His life hangs on a thread of light, and the thread leads to her.
    title: 'Varen . 悬命',
    place: 'bureau',
    time: 'night',
    colour: fire,
    people: [
      {
        name: 'varen',
        clothes: 'game',
        expression: 'asleep',
        x: 450,
        y: 470,
        size: 1.12,
        tilt: 10,
        solid: 0.72,
      },
      { name: 'lira', expression: 'crying', x: 190, y: 890, size: 1, view: 'east', tilt: -12 },
    ],
    behind: () =>
      `${flood(750, 1624, '#120c30', '#3a1c50')}${column(450)}${glow(450, 600, 520, '#ffb45a', 0.6)}`,
    before: () =>
      `<path d="M450 840Q560 1090 420 1060T250 1180" fill="none" stroke="#ffb45a" stroke-width="22" stroke-opacity=".4" stroke-linecap="round"/><path d="M450 840Q560 1090 420 1060T250 1180" fill="none" stroke="#fff6d8" stroke-width="7" stroke-linecap="round"/>${at(450, 840, sparks(90, '#ffe08a', 12))}${at(250, 1180, sparks(80, '#ffe08a', 10))}`,
  },
  {
    // “I got zero points.” His hand stays where it is.
    title: 'Halden . 小笨蛋',
    place: 'dormitory',
    time: 'night',
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'private',
        expression: 'smile',
        x: 500,
        y: 430,
        size: 1.16,
        view: 'left',
        gaze: [-5, 7],
        tilt: -5,
      },
      { name: 'lira', expression: 'shy', x: 246, y: 770, size: 1.08, view: 'right', gaze: [6, -7] },
    ],
    before: () => at(404, 640, pat('#6fae91'), 0.86),
  },
  {
    // The evening sun remembers how small they were.
    title: 'Halden . 竹马青梅',
    place: 'park',
    time: 'dusk',
    colour: calm,
    air: 'petals',
    closeUp: [375, 330, 420],
    people: [
      {
        name: 'lira',
        expression: 'laugh',
        x: 270,
        y: 340,
        size: 0.4,
        view: 'right',
        tilt: 6,
        touches: [undefined, { to: [374, 680] }],
      },
      {
        name: 'halden',
        clothes: 'private',
        expression: 'smile',
        x: 480,
        y: 300,
        size: 0.42,
        view: 'left',
        tilt: -5,
        touches: [{ to: [374, 670] }, undefined],
      },
    ],
    behind: () => `${glow(375, 420, 560, '#fff0b8', 0.95)}${childrensShadows()}`,
  },
  {
    // The top of the tower, and nothing else to hold on to.
    title: 'Halden . 此情难喻',
    place: () =>
      `${nightSky(750, 1624, '#4f6fac')}${stars(750, 900, 60, 5)}${at(190, 330, glow(0, 0, 420, '#dff6ff', 0.6) + moon(150))}${at(0, 720, houses(750, 640, '#2c3270', '#ffcf70', 23, 0.7))}${glow(375, 1300, 620, '#ffb45a', 0.6)}`,
    time: 'night',
    light: -150,
    colour: calm,
    people: [
      {
        name: 'halden',
        clothes: 'private',
        expression: 'smile',
        x: 480,
        y: 470,
        size: 1.3,
        view: 'west',
        tilt: -16,
        isHolding: true,
        touches: [undefined, { to: [196, 1110] }],
      },
      {
        name: 'lira',
        expression: 'asleep',
        x: 258,
        y: 800,
        size: 1.16,
        view: 'east',
        tilt: 8,
        isHolding: true,
        touches: [undefined, { to: [590, 1010] }],
      },
    ],
  },
  {
    // They explain the match to everybody, from their seats. He does not know them.
    title: '我上我也行',
    place: 'arena',
    time: 'night',
    colour: amber,
    people: [
      { name: 'dorin', expression: 'laugh', x: 540, y: 520, size: 0.98, pose: 'raise' },
      { name: 'lira', expression: 'angry', x: 230, y: 560, size: 1, pose: 'wave', tilt: -6 },
      {
        name: 'varen',
        clothes: 'modern',
        expression: 'shy',
        x: 400,
        y: 1010,
        size: 0.92,
        gaze: [8, 6],
        tilt: 10,
      },
    ],
    behind: () => focusLines(750, 1624, [375, 560], '#ffe9a8', 0.95),
  },
  {
    title: '王者小姐妹',
    place: 'canteen',
    time: 'dusk',
    colour: rose,
    air: 'hearts',
    people: [
      { name: 'dorin', expression: 'laugh', x: 506, y: 650, size: 1.16, tilt: -12 },
      { name: 'lira', expression: 'laugh', x: 244, y: 610, size: 1.18, tilt: 12 },
    ],
  },
  {
    // She has forgiven him, and he does not look away.
    title: 'Toeric . 他的眼神',
    place: 'ward',
    time: 'dusk',
    colour: ice,
    people: [
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'shy',
        x: 375,
        y: 600,
        size: 2.05,
        gaze: [0, 0],
        tilt: -4,
      },
    ],
    behind: () => glow(375, 520, 740, '#ffd8b0', 0.7),
  },
  {
    title: '荣耀归来',
    place: 'trainingRoom',
    time: 'night',
    colour: amber,
    air: 'sparks',
    people: [
      { name: 'ostan', expression: 'smile', x: 130, y: 460, size: 0.82, view: 'right' },
      { name: 'teoric', expression: 'smile', x: 375, y: 390, size: 0.88, gaze: [0, 7] },
      { name: 'fenno', expression: 'laugh', x: 620, y: 460, size: 0.82, view: 'left' },
      { name: 'lira', expression: 'laugh', x: 375, y: 740, size: 1.1, pose: 'hold' },
    ],
    before: () => at(375, 1150, invitation(), 0.86, -4) + confetti(9),
  },
  {
    title: 'Varen . 甜蜜合影',
    place: 'shoppingStreet',
    time: 'dusk',
    colour: fire,
    people: [
      { name: 'varen', x: 480, y: 960 },
      { name: 'lira', x: 270, y: 980 },
    ],
    paint: photoStrip,
  },
  {
    // She has never seen him sleep.
    title: 'Halden . 园中小憩',
    place: 'park',
    time: 'day',
    colour: calm,
    air: 'petals',
    people: [
      {
        name: 'lira',
        expression: 'smile',
        x: 510,
        y: 470,
        size: 1.14,
        view: 'left',
        gaze: [-6, 9],
        tilt: -6,
      },
      { name: 'halden', clothes: 'private', expression: 'asleep', x: 226, y: 740, size: 1.12, tilt: 24 },
    ],
    before: () => at(620, 1110, thermos(), 0.95),
  },
  {
    // The stage light falls through the dust as it once fell through the water.
    title: '冥冥之中',
    place: 'arena',
    time: 'night',
    colour: fire,
    people: [
      {
        name: 'varen',
        clothes: 'game',
        expression: 'neutral',
        x: 530,
        y: 330,
        size: 0.9,
        view: 'west',
        tilt: -18,
        solid: 0.7,
      },
      { name: 'lira', expression: 'surprised', x: 236, y: 1000, size: 0.96, view: 'east', tilt: -20 },
    ],
    behind: () =>
      `${flood(750, 1624, '#1f6f9c', '#0c1a4a')}${column(480)}${[...'。。。。。。。'].map((_, i) => `<circle cx="${80 + ((i * 173) % 620)}" cy="${240 + ((i * 269) % 900)}" r="${10 + ((i * 7) % 18)}" fill="none" stroke="#dff6ff" stroke-width="5" stroke-opacity=".7"/>`).join('')}`,
    before: () => at(400, 690, touching('#f5b544', '#33222e'), 0.56, 38),
  },
  {
    title: 'Toeric . 最强拍档',
    place: 'arena',
    time: 'night',
    colour: ice,
    people: [
      { name: 'lira', x: 205, y: 640 },
      { name: 'teoric', x: 545, y: 590 },
    ],
    paint: eveningBefore,
  },
];
