/** The third day: what the forum knows, what the scales say, and a sleeve that she doesn't let go. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { chopsticks, eggs, plate, rice } from '#art/kit/things/table';
import { type Drawing, picture } from '#art/picture';

/** From above; the toes are up. */
const shoe = (): Drawing =>
  `<path d="M-62 150Q-78 40 -66 -60Q-54 -150 0 -154Q54 -150 66 -60Q78 40 62 150Q0 190 -62 150z" fill="#6a3c30" ${pen()}/><path d="M-36 130Q-44 60 -34 20Q0 -6 34 20Q44 60 36 130Q0 150 -36 130z" fill="#3a3340"/><path d="M-34 -10L34 -30M-36 -40L36 -60M-30 -72L30 -90" stroke="#e8c8a0" stroke-width="9" stroke-linecap="round"/>`;

const display = (text: string): Drawing =>
  stack(
    `<rect width="260" height="116" rx="18" fill="#1c1834" ${pen()}/>`,
    text && glow(130, 58, 120, '#ff9a5a', 0.5) + words(text, 130, 90, 92, '#ffb06a'),
  );

const scales = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e0a878', '#b06e4e'),
    [110, 300, 520, 720, 940, 1180, 1400]
      .map(
        y =>
          `<path d="M0 ${y}q380 18 750 -8" fill="none" stroke="#a8653f" stroke-width="6" stroke-opacity=".5"/>`,
      )
      .join(''),
    `<rect x="104" y="206" width="560" height="640" rx="60" fill="#4a2a3c" fill-opacity=".3"/><rect x="92" y="186" width="560" height="640" rx="60" fill="#f4f6fa" ${pen()}/><rect x="122" y="216" width="500" height="580" rx="42" fill="#d8e4f0"/>`,
    at(242, 244, display('0.0')),
    `<g opacity=".62">${at(262, 600, shoe(), 1, -7)}${at(482, 600, shoe(), 1, 7)}</g>`,
  );

/** So light that she is afraid to hold nothing but the sleeve. */
const clings = { hold: 'grip', wrist: [262, 500], angle: 4, arm: 200, long: 240, light: 'day' } as const;
const sleeve = (): Drawing =>
  stack(
    behind('shoppingStreet', 7, { time: 'day', at: [1400, 800], zoom: 1.3 }),
    closeHand('lira', clings),
    `<g opacity=".8">${closeHand('varen', { wearing: 'modern', hold: 'open', wrist: [300, 700], angle: 118, arm: -52, long: 230, light: 'day' })}</g>`,
    closeHand('lira', { ...clings, part: 'fingers' }),
  );

const post = (y: number, floor: string, text: readonly string[], colour = '#ffffff'): Drawing =>
  stack(
    `<rect x="-205" y="${y}" width="410" height="${66 + text.length * 56}" rx="18" fill="${colour}"/>`,
    words(floor, -150, y + 42, 30, '#8a6ac8'),
    text.map((line, i) => words(line, 0, y + 92 + i * 56, 44, '#3a2a5c')).join(''),
  );

/** What the forum knows. */
const forum = (page: 'answer' | 'third' | 'shut'): Drawing =>
  stack(
    behind('bedroomAfterFire', 7, { time: 'day', at: [1500, 800], zoom: 1.4 }),
    closeHand('lira', { hold: 'take', wrist: [420, 1060], angle: -96, long: 300, light: 'day' }),
    at(
      375,
      190,
      stack(
        `<rect x="-250" width="500" height="780" rx="50" fill="#241c3a" ${pen()}/><rect x="-226" y="24" width="452" height="732" rx="30" fill="#e4dcf4"/>`,
        page === 'shut'
          ? stack(
              at(-226, 24, `<rect width="452" height="732" rx="30" fill="#7a5ac8"/>`),
              words('09:52', 0, 230, 120, '#ffffff'),
              words('5月8日 星期五', 0, 300, 44, '#ffffff'),
            )
          : stack(
              '<path d="M-226 120V54Q-226 24 -196 24H196Q226 24 226 54V120z" fill="#5a3ca8"/>',
              words('《夜归》论坛', 0, 88, 48, '#ffffff'),
              post(140, '1楼', ['怎么把英雄送回去？']),
              post(280, '41楼', ['关机，别等。'], '#ffe9a8'),
              page === 'third' ? post(420, '42楼', ['从第三天起，', '人会变透明。'], '#ffd0d8') : '',
            ),
      ),
    ),
  );

const friedEgg = (): Drawing =>
  `<path d="M-92 -8Q-80 -44 -30 -40Q24 -58 70 -34Q110 -10 74 16Q20 40 -40 30Q-100 24 -92 -8z" fill="#ffffff" ${pen(5)}/><ellipse cx="-4" cy="-14" rx="38" ry="24" fill="#ffb02e" ${pen(5, '#c8702c')}/><path d="M-26 -22q10 -10 24 -8" fill="none" stroke="#fff0c0" stroke-width="7" stroke-linecap="round"/>`;

/** Yesterday it was red. */
const washedOut = (hasStopped: boolean): Drawing => {
  const him = closeUp('varen', {
    wearing: 'modern',
    at: [370, 405],
    head: 310,
    look: { yaw: 14, pitch: 2, tilt: 4 },
    mood: { open: 0.9, smile: 0.2, brow: 0.3, frown: -0.3, lean: 0, gaze: [-0.7, 0.1] },
    light: 'day',
  });
  return stack(
    behind('diningRoom', 5, { time: 'day', at: [1314, 900], zoom: 1.5 }),
    dark(him, '#f4e4da'),
    `<g opacity=".58">${him}</g>`,
    `<path d="M-20 696H770V1640H-20z" fill="#d8935e" ${pen()}/><path d="M-20 730H770" stroke="#f0b880" stroke-width="8"/>`,
    // He eats four of his five.
    at(375, 762, plate(150, hasStopped ? friedEgg() : at(0, -4, eggs(), 1.3))),
    at(480, 1290, rice(110)),
    at(300, 1390, chopsticks(330)),
  );
};

/** She has long found them. */
const keys = (): Drawing =>
  stack(
    behind('bedroomAfterFire', 6, { time: 'day', at: [2200, 800], zoom: 1.4 }),
    `<g opacity=".5">${person('varen', { wearing: 'modern', stance: 'standing', at: [130, 980], height: 720, light: 'day' })}</g>`,
    closeUp('lira', {
      at: [412, 445],
      head: 385,
      look: { yaw: -38, pitch: -16, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.55, smile: 0.5, frown: -0.9, brow: 0.3, lean: 0, tears: 1, blush: 0.6 },
      reach: [undefined, { to: [618, 800], hold: 'key', angle: -112 }],
      light: 'day',
    }),
  );

export const thirdDay = inFolder('pack/chapter2/bg_3', {
  forum: whole(() => forum('answer')),
  fromTheThird: piece([130, 590, 490, 240], () => forum('third')),
  shut: piece([140, 200, 470, 770], () => forum('shut')),
  washedOut: whole(() => washedOut(false)),
  oneLeft: piece([190, 690, 380, 150], () => washedOut(true)),
  keys: whole(keys),
  scales: picture(WIDTH, HEIGHT, scales),
  asleep: picture(260, 116, () => display('')),
  sleeve: picture(WIDTH, HEIGHT, sleeve),
});
