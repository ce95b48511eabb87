/** The year after with Varen: cake that nobody pays for, ice, and a game that he always wins. */

import { colours } from '#art/kit/colours';
import { flame } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import type { Couple } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack, words } from '#art/kit/shapes';
import { chairBack } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';
import { gamepad, penguin, slice } from '../keepsakes';

const colour = colours.varen;

const overTheCake: Couple = {
  from: 86,
  his: {
    mood: { open: 0, smile: 0.3, lean: 0, brow: 0.2, frown: -0.3, blush: 0.8, gape: 0 },
    act: {
      hips: '-0.9,3.9,0',
      lean: [20, 32, 38],
      look: [0, -16, 0],
      right: ['@0.5,6.2,0.4', 'cheek', '0,-1,-0.6', '0.5,0.8,0'],
      left: ['0.9,4.1,0.9', 'rest', '-0.4,-0.3,1', '1,-0.2,-0.2'],
      feet: [
        ['-0.9,0.3,-0.3', '1,0,-0.1'],
        ['-1.6,0.4,0.3', '1,-0.2,0.1'],
      ],
    },
  },
  hers: {
    at: '1.7,0,0',
    heading: 180,
    mood: { open: 0, smile: 0.4, lean: 0, brow: 0.5, frown: -0.5, blush: 1, gape: 0 },
    act: {
      hips: '-0.6,4.4,0',
      lean: [18, 22, 24],
      look: [0, 16, 0],
      right: ['0.9,4.3,-0.8', 'rest', '-0.4,-0.3,-1', '1,-0.2,0.2'],
      left: ['0.6,4.4,0.5', 'rest', '-0.4,-0.3,1', '1,-0.2,-0.2'],
      feet: [
        ['-0.9,0.5,-0.2', '0.7,-0.7,0.1'],
        ['-1.3,0.5,0.2', '0.7,-0.7,-0.1'],
      ],
    },
  },
  order: 'his his.right hers his.left',
};

/** The shop with the long table, where it is always afternoon. */
const shop = (): Drawing =>
  stack(
    flood(750, 1624, '#ffd9a0', '#d8786a', 15),
    distant(
      stack(
        '<path d="M150 110H600V860H150z" fill="#fff6d8"/><circle cx="250" cy="700" r="110" fill="#c8dca0"/><circle cx="520" cy="760" r="140" fill="#b4d098"/><path d="M150 110H600V860H150z M375 110V860" fill="none" stroke="#b85c50" stroke-width="22"/>',
        '<path d="M-20 330H110v18H-20z M640 330H770v18H640z M-20 560H110v18H-20z M640 560H770v18H640z" fill="#a8503c"/>',
        [
          [20, 300],
          [84, 298],
          [676, 300],
          [730, 298],
          [30, 530],
          [90, 532],
          [690, 530],
        ]
          .map(
            ([x, y], i) =>
              `<ellipse cx="${x}" cy="${y}" rx="34" ry="30" fill="${['#ff9aa8', '#fff0d8', '#b8642c'][i % 3]}"/>`,
          )
          .join(''),
      ),
      4,
    ),
    glow(375, 520, 480, '#fffbe4', 0.95),
  );

/** What keeps a chair free. */
const napkin = (): Drawing =>
  `<path d="M-96 -40L84 -62L104 40L-84 66z" fill="#fffdf6" stroke="#6a2c34" stroke-width="4"/><g transform="rotate(-7)">${words('有人。', 4, 18, 56, '#4a3048')}</g>`;

/** “你的袖子着了。” “让它着。” */
const cake = (): Drawing =>
  stack(
    shop(),
    together(overTheCake, {
      who: ['varen', 'lira'],
      wearing: ['modern'],
      at: [620, 1800],
      height: 1480,
      bottom: 1500,
      light: { rim: '#fff6d8', air: '#ffb47a', strength: 0.2 },
    }),
    '<path d="M452 1030q40 -34 90 -40l40 20q-50 30 -110 44z" fill="#3a1420"/>',
    at(506, 1030, flame(210), 1, 6) + at(574, 1004, flame(110), 1, 14),
    '<path d="M-10 1130H760V1630H-10z" fill="#b8684a"/><path d="M-10 1122H760V1146H-10z" fill="#ffe0b0"/>',
    at(250, 1200, modelled(slice(), 0.5), 0.9),
    at(560, 1240, napkin()),
  );

const held: Couple = {
  from: 60,
  his: {
    feels: 'afraid',
    act: {
      hips: '-1,2.9,0',
      lean: [26, 30, 26],
      look: [-56, 8, 16],
      right: ['@0.3,4.9,0.3', 'back', '0,-0.5,-1'],
      left: ['@0.1,4.7,-0.5', 'back', '0,-1,0.9', '1,-0.1,0'],
      feet: [
        ['1.3,0.4,-0.6', '1,0,-0.3', '1,0.2,-0.4'],
        ['-2.4,0.5,0.9', '0.6,-0.4,0.8', '0.6,0.2,0.8'],
      ],
    },
  },
  hers: {
    at: '1.3,0,0',
    heading: 180,
    feels: 'joking',
    act: {
      hips: '0,3.95,0',
      lean: [2, 0, -4],
      look: [24, -8, 10],
      right: ['@0.1,4.6,0.6', 'back', '0,-1,-0.9'],
      left: ['@0,5,-0.3', 'back', '0,-0.6,1'],
      feet: [
        ['0.2,0.3,-0.5', '1,0,-0.5'],
        ['-0.4,0.34,0.5', '1,0,0.5'],
      ],
    },
  },
  order: 'his.right hers.left hers his his.left hers.right',
};

/** Saturday afternoon; everybody else can skate. */
const rink = (): Drawing =>
  stack(
    flood(750, 1624, '#dff0fa', '#b4d4f0'),
    distant(
      stack(
        '<path d="M-20 60H770V560H-20z" fill="#8fb4d8"/>',
        sparkle(750, 330, 60, ['#ffe08a', '#ff9ab0', '#ffffff', '#7f8ad0'], 8, 60),
        '<path d="M-20 560H770V800H-20z" fill="#ffffff"/><path d="M-20 560H770V584H-20z M-20 770H770V800H-20z" fill="#e8604f"/>',
      ),
      4,
    ),
    at(
      632,
      96,
      `<path d="M-90 -120V0M90 -120V0" stroke="#3a5a8c" stroke-width="5"/><path d="M-120 0H96V128H-120z" fill="#fffaf0" stroke="#3a5a8c" stroke-width="6"/>${words('冰上', -12, 50, 40, '#3a5a8c')}${words('请勿牵错手', -12, 104, 38, '#e4503a')}`,
    ),
    // where others have been
    '<path d="M-20 900Q300 980 770 860M-20 1100Q420 1000 770 1130M60 1330Q360 1180 770 1300" fill="none" stroke="#ffffff" stroke-width="7"/>',
  );

const blade = (x: number, y: number, turn = 0): Drawing =>
  at(
    x,
    y,
    '<path d="M-50 -14V4M44 -14V4" stroke="#4a5a7c" stroke-width="9"/><path d="M-80 2H76q14 0 16 -12" fill="none" stroke="#4a5a7c" stroke-width="10" stroke-linecap="round"/><path d="M-76 2H74" stroke="#f4faff" stroke-width="4"/>',
    1,
    turn,
  );

/** “……扶我。” Whoever is five has a penguin to lend. */
const ice = (): Drawing =>
  stack(
    rink(),
    '<ellipse cx="420" cy="1276" rx="310" ry="24" fill="#5f86b8" fill-opacity=".4"/>',
    person('littleSkater', {
      facing: 'left',
      mood: 'surprised',
      eyes: 'ahead',
      look: { yaw: -60, pitch: 16 },
      at: [160, 1130],
      metre: 330,
    }),
    at(76, 1146, modelled(penguin()), 1.3),
    together(held, {
      who: ['varen', 'lira'],
      wearing: ['ice'],
      at: [520, 1250],
      height: 1280,
      light: { rim: '#ffffff', air: '#a8d0ff', strength: 0.2 },
    }),
    blade(256, 1243, -3),
    blade(430, 1274),
  );

const blind: Couple = {
  from: 4,
  above: 4,
  his: {
    mood: { smile: 1, lean: 0.5, open: 0 },
    cloth: { seated: true },
    act: {
      hips: '0,2.3,0',
      lean: [-8, -2, 4],
      look: [0, -2, 6],
      right: ['1.5,3.5,-0.62', 'grip', '-0.3,-0.8,-1', '0.5,0.5,0.4'],
      left: ['1.5,3.5,0.62', 'grip', '-0.3,-0.8,1', '0.5,0.5,-0.4'],
      feet: [
        ['1.7,0.3,-0.5', '1,0,-0.2'],
        ['1.7,0.3,0.5', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '-1.1,0,0',
    mood: { smile: 1, lean: 0, open: 0.85, squint: 0.5, gape: 0.5, teeth: 1, blush: 0.7, brow: 0.4 },
    act: {
      hips: '-0.1,4.6,0',
      lean: [10, 16, 20],
      look: [-22, -10, 10],
      right: ['@0.62,5.1,-0.42', 'cover', '0,-1,-1', '0,0.3,1', '-1,0,0'],
      left: ['@0.62,5.1,0.42', 'cover', '0,-1,1', '0,0.3,-1', '-1,0,0'],
      feet: [
        ['0,0.3,-0.3', '1,0,-0.1'],
        ['-0.5,0.36,0.3', '1,0,0.1'],
      ],
    },
  },
  order: 'hers his hers.right hers.left',
};

/** Her room at eleven, as her screen sees it. */
const atEleven = (): Drawing =>
  stack(
    flood(750, 1624, '#2a2460', '#5a2a6c'),
    distant(
      stack(
        '<path d="M440 150H700V620H440z" fill="#3f58b8"/><path d="M440 150H700V620H440z M570 150V620" fill="none" stroke="#1a1440" stroke-width="18"/><circle cx="640" cy="250" r="44" fill="#fff0c0"/><path d="M400 120H520V470l-20 30l-20 -36l-24 34l-20 -30l-36 20z" fill="#b0567c"/>',
        '<path d="M40 240H300V440H40z" fill="#e8a05a"/><path d="M60 260H280V420H60z" fill="#7a3a5c"/><path d="M-20 640H330V664H-20z" fill="#8a5a6c"/><path d="M20 560h26v80H20z M52 540h30v100H52z M90 566h22v74H90z" fill="#7fc4c0"/>',
      ),
      4,
    ),
    glow(210, 560, 300, '#ffb45a', 0.7),
    '<path d="M180 520h70l26 74H154z" fill="#ffe6a8"/><path d="M211 594h8v46h-8z" fill="#8a4a3c"/>',
  );

/** “你的灯在哪儿，我闭着眼睛也找得到。” */
const game = (): Drawing => {
  const both = (order: string): Drawing =>
    together(
      { ...blind, order },
      {
        who: ['varen', 'lira'],
        wearing: ['modern'],
        at: [375, 1800],
        height: 1700,
        bottom: 1500,
        light: 'screen',
      },
    );
  return stack(
    atEleven(),
    at(375, 1050, chairBack('#e4503a'), 1.2),
    both(blind.order),
    at(349, 1078, gamepad('#f5b544'), 0.8),
    both('his.leftFingers his.rightFingers'),
  );
};

export const varenStories: Moment[] = [
  { title: 'Varen . 蛋糕篇', colour, paint: cake, closeUp: [375, 600, 460] },
  { title: 'Varen . 滑冰篇', colour, paint: ice, closeUp: [420, 330, 480] },
  { title: 'Varen . 游戏篇', colour, paint: game, closeUp: [375, 520, 560] },
];
