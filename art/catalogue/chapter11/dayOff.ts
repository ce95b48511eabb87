/** Episode 2: a line under a finger, a guest from the window, a staircase that walks, and how one writes a doorway. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { form } from '#art/kit/things/form';
import type { Drawing } from '#art/picture';

const light = { rim: '#ffffff', air: '#bfe4e0', strength: 0.14 };

/** He has written it very small, because it never seemed right. */
const file = (isCovered: boolean, mood: Partial<Expression> = {}): Drawing =>
  stack(
    behind('consultingRoom', 7, { time: 'day', at: [1240, 812] }),
    closeUp('halden', {
      wearing: 'white',
      at: [440, 322],
      head: 262,
      look: { yaw: 20, pitch: -8, tilt: -3 },
      mood: { open: 0.75, smile: 0.1, lean: 0, frown: -0.7, brow: 0.3, ...mood },
      light,
    }),
    surface(path('-20,520! 770,480! 770,1700! -20,1700!'), dyed('#d8a878'), { depth: 12 }),
    at(
      70,
      510,
      stack(
        `<path d="M0 0H600V900H0z" fill="#fffaf0" ${pen(6)}/><path d="M0 0H600V44H0z" fill="#5fa88c"/>`,
        words('姓名', 96, 112, 42, '#3a3a5c'),
        words('Lira', 330, 112, 48, '#4a5a9c'),
        `<path d="M30 136H570M30 236H570" ${pen(3, '#b8b0c8')}/>`,
        words('与患者关系', 150, 204, 42, '#3a3a5c'),
        words('邻居', 352, 200, 30, '#4a5a9c'),
        [300, 360, 420, 480, 560, 620]
          .map((y, i) => `<path d="M40 ${y}H${i % 2 ? 380 : 550}" ${pen(6, '#b8b0c8')}/>`)
          .join(''),
      ),
      1,
      -3,
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'point',
      wrist: isCovered ? [668, 708] : [720, 840],
      angle: isCovered ? 196 : 200,
      arm: 40,
      long: 280,
      light,
    }),
  );

/** Fifteen floors up, and there is a queue at the door. */
const window = (): Drawing =>
  stack(
    sky(WIDTH, HEIGHT, 'day'),
    glow(420, 300, 460, '#fff3c0', 0.8),
    at(330, 170, cloud(340, '#ffffff', '#d4e8f6', 4)),
    at(20, 760, houses(WIDTH, 260, '#a4bcd6', '#e8f6ff', 21, 0.2)),
    '<path d="M-10 1010H760V1640H-10z" fill="#8fb0c4"/>',
    person('varen', {
      wearing: 'modern',
      stance: 'knees',
      furniture: false,
      at: [480, 1190],
      height: 1860,
      look: { yaw: 16, pitch: -6, tilt: -4 },
      mood: { open: 0.8, smile: 0.3, frown: 0.1, brow: 0.2, lean: 0 },
      light: 'day',
    }),
    `<path d="M-20 1104H770V1200H-20z" fill="#ffffff" ${pen(7, '#7f9aa8')}/><path d="M-20 1200H770V1640H-20z" fill="#cfe0dc"/>`,
    `<path d="M0 -10H64V1104H0z M686 -10H750V1104H686z M-10 -10H760V90H-10z" fill="#f4faf8" ${pen(7, '#7f9aa8')}/>`,
    surface(path('-30,60! 150,60! 130,400 190,760 120,1130 60,1200! -30,1200!'), dyed('#a8d8cc'), {
      depth: 26,
      folds: [
        [path('40,80 70,500 30,1100'), 24],
        [path('110,80 100,420 130,800'), 20],
      ],
    }),
  );

/** One may leave for a reason. */
const leave = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e0b488', '#b8845c', 10),
    at(
      70,
      190,
      form({
        title: '外出单',
        lines: [
          ['姓名', 'Varen'],
          ['时间', '到零点'],
          ['事由', '她'],
        ],
        asks: '医生签字',
      }),
      1,
      -2,
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'pen',
      wrist: [690, 850],
      angle: -150,
      arm: 46,
      long: 280,
      light,
    }),
  );

/** It has been walking on for three minutes. */
const afterYou = (): Drawing =>
  stack(
    behind('mall', 5, { time: 'day', at: [1353, 700], zoom: 1.2 }),
    // it comes towards us from above, and is never over
    '<path d="M420 150H640L800 1640H250z" fill="#5a5878"/>',
    Array.from({ length: 13 }, (_, i) => {
      const [a, b] = [(i / 13) ** 1.6, ((i + 1) / 13) ** 1.6];
      const [y, next] = [190 + a * 1250, 190 + b * 1250];
      const [l, r] = [420 - a * 150, 640 + a * 140];
      return `<path d="M${l} ${y}H${r}V${y + (next - y) * 0.55}H${l}z" fill="#c8cce0"/><path d="M${l} ${y + (next - y) * 0.55}H${r}" stroke="#ffd24a" stroke-width="${3 + b * 8}"/>`;
    }).join(''),
    '<path d="M414 120Q330 800 210 1640H280Q390 800 440 150z M646 120Q720 800 850 1640H770Q680 800 620 150z" fill="#2c2a48"/>',
    person('varen', {
      wearing: 'modern',
      stance: 'bowing',
      facing: 'right',
      at: [210, 1330],
      height: 1130,
      look: { yaw: -20 },
      light: 'day',
    }),
  );

/** There is one stool. */
const oneStool = (hers: Partial<Expression> = {}, name = ''): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e8607c', '#8a3460'),
    Array.from(
      { length: 7 },
      (_, i) =>
        `<path d="M${i * 120 - 30} 0q30 700 0 1640h50q30 -800 0 -1640z" fill="#5a1c48" fill-opacity=".25"/>`,
    ).join(''),
    lit(
      stack(
        closeUp('varen', {
          wearing: 'modern',
          at: [500, 370],
          head: 390,
          look: { yaw: 18, pitch: -12, tilt: -8 },
          mood: { open: 0.7, smile: 0.2, lean: 0, frown: 0.1, brow: 0.2, gaze: [0.2, 0.6] },
        }),
        closeUp('lira', {
          at: [225, 500],
          head: 370,
          look: { yaw: -14, pitch: -8, tilt: 9 },
          mood: { open: 0.9, smile: 0.5, lean: 0, blush: 0.8, brow: 0.4, gaze: [-0.2, 0.4], ...hers },
        }),
      ),
      'screen',
      1,
    ),
    // what the machine wants to know
    `<path d="M-20 1120H770V1640H-20z" fill="#fff3e4" ${pen(8)}/>`,
    words('请输入名字', 375, 1250, 50, '#a8604a'),
    `<rect x="170" y="1290" width="410" height="110" rx="24" fill="#ffffff" ${pen(6)}/>`,
    words(name, 375, 1368, 66, '#3a2f58'),
  );

const letters = (text: string, x: number, size: number): Drawing =>
  words(text, x, 562, size, '#ffe6c0', 'stroke="#3a1f5c" stroke-width="14" paint-order="stroke"');

/** The second letter of his city. */
const doorway = (isOpen: boolean, isHer = false): Drawing =>
  stack(
    behind('gameCity', 4, { time: 'night', at: [1353, 812], zoom: 1.1 }),
    glow(215, 430, 420, '#ff9a5a', 0.5),
    letters('r', 104, 108),
    isOpen
      ? stack(
          `<path d="M150 260H284V566H150z" fill="#fff0c0" ${pen(10, '#8a4a44')}/><path d="M150 571H284L350 690H84z" fill="#ffe08a" fill-opacity=".6"/>`,
          isHer ? person('lira', { from: 0, at: [217, 568], height: 262, mood: 'smile', light: 'lamp' }) : '',
        )
      : letters('I', 217, 330),
    letters('rizivud', 470, 108),
  );

/** Nobody else has seen what is in there. */
const pocket = (): Drawing =>
  stack(
    behind('corridor', 8, { time: 'day', at: [1600, 812], zoom: 1.1 }),
    closeUp('lira', {
      at: [350, -585],
      head: 585,
      reach: [
        { to: [300, 745], hold: 'cover', angle: 14 },
        { to: [560, 765], hold: 'cover', angle: 170 },
      ],
      held: at(
        420,
        625,
        `<path d="M-150 -110H150V130H-150z" fill="#fff6e4" ${pen(7)}/><path d="M-150 -110L0 20L150 -110" fill="none" ${pen(6)}/><circle cy="12" r="40" fill="#e4483a" ${pen(6)}/>`,
        1,
        -9,
      ),
      light: 'day',
    }),
  );

/** Dumplings for one, and chopsticks for her. */
const lunchBox = (): Drawing =>
  stack(
    behind('consultingRoom', 7, { time: 'day', at: [1240, 812] }),
    closeUp('halden', {
      wearing: 'white',
      at: [440, 326],
      head: 270,
      look: { yaw: 20, pitch: -6, tilt: -3 },
      mood: { open: 0.7, smile: 0.5, lean: 0, frown: -0.7, brow: 0.3 },
      light: 'day',
    }),
    surface(path('-20,560! 770,540! 770,1700! -20,1700!'), dyed('#d8a878'), { depth: 12 }),
    at(
      300,
      640,
      stack(
        `<rect x="-190" y="-96" width="380" height="220" rx="30" fill="#5fa88c" ${pen(7)}/><rect x="-168" y="-76" width="336" height="176" rx="18" fill="#fffdf6"/><path d="M20 -76V100" ${pen(6, '#5fa88c')}/>`,
        [-130, -80, -30]
          .map(
            (x, i) =>
              `<ellipse cx="${x}" cy="${-30 + (i % 2) * 60}" rx="34" ry="24" fill="#f0d08a" ${pen(4, '#a8703a')}/>`,
          )
          .join(''),
        [-110, -50]
          .map(
            (x, i) =>
              `<ellipse cx="${x}" cy="${50 - i * 70}" rx="32" ry="22" fill="#e8a048" ${pen(4, '#a8703a')}/>`,
          )
          .join(''),
        '<path d="M36 -60H152V4H36z" fill="#8fc06a"/><circle cx="94" cy="54" r="38" fill="#ffffff" stroke="#c9b0a0" stroke-width="4"/><circle cx="94" cy="54" r="18" fill="#ffb62e"/>',
      ),
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'chopsticks',
      wrist: [640, 740],
      angle: -140,
      arm: 50,
      long: 240,
      light: 'day',
    }),
  );

export const dayOff = inFolder('pack/chapter11/bg_2/monday', {
  covered: whole(() => file(true)),
  neighbour: whole(() => file(false, { open: 0.9, blush: 0.6, frown: -0.9 })),
  window: whole(window),
  leave: whole(leave),
  lunchBox: whole(lunchBox),
  pocket: whole(pocket),
  afterYou: whole(afterYou),
  oneStool: whole(() => oneStool()),
  typed: piece([160, 1280, 430, 130], () => oneStool({}, '五月')),
  hersToo: piece([60, 360, 330, 300], () => oneStool({ gape: 0.7, open: 1.1, smile: 0, brow: 0.7 })),
  letter: whole(() => doorway(false)),
  open: piece([60, 240, 310, 470], () => doorway(true)),
  her: piece([130, 250, 180, 340], () => doorway(true, true)),
});
