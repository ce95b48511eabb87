/** What takes one line to say: a bite too large, a thread of light, a quarrel of two sentences. */
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';
import { BITTEN, bag } from './herPlace';

/** She would rather not look up now. */
const bites = (): Drawing =>
  stack(
    behind('newTrainingRoom', 7, { time: 'day', at: [1180, 700], zoom: 1.5 }),
    closeUp('lira', {
      at: [375, 380],
      head: 480,
      look: { yaw: 4, pitch: -16 },
      mood: { open: 0, squint: 0.5, smile: 0.2, frown: -0.6, brow: 0.3, blush: 1.2, lean: 0, tears: 0.4 },
      light: 'lamp',
    }),
    at(375, 700, bag(BITTEN), 0.9),
    closeHand('lira', {
      left: true,
      hold: 'grip',
      wrist: [150, 900],
      angle: -52,
      arm: 116,
      long: 230,
      light: 'lamp',
    }),
    closeHand('lira', { hold: 'grip', wrist: [600, 900], angle: -128, arm: 64, long: 230, light: 'lamp' }),
  );

/** His life hangs on it, and she holds the other end. */
const thread = (): Drawing =>
  stack(
    flood(750, 1624, '#1a1040', '#4a2450'),
    glow(560, 60, 420, '#ffb45a', 0.8),
    glow(330, 660, 300, '#ffd98a', 0.8),
    closeHand('lira', { hold: 'offer', wrist: [120, 800], angle: -24, arm: 150, long: 380, light: 'lamp' }),
    '<path d="M560 -20Q600 220 470 380Q360 520 372 660" fill="none" stroke="#ffb45a" stroke-width="16" stroke-opacity=".5"/><path d="M560 -20Q600 220 470 380Q360 520 372 660" fill="none" stroke="#fff6d0" stroke-width="5"/>',
    glow(372, 660, 70, '#ffffff', 1),
    at(150, 120, sparkle(520, 640, 26, ['#ffe08a', '#fff8d8'], 8, 12)),
  );

const says = (x: number, y: number, wide: number, text: string): Drawing =>
  at(
    x,
    y,
    `<path d="M${-wide / 2} -52H${wide / 2}V48H${-wide / 2}z" fill="#fffdf6" ${pen(7)}/>${words(text, 0, 20, 58, '#2a2440')}`,
  );

/** For two hours. */
const quarrel = (): Drawing =>
  stack(
    flood(750, 1624, '#ff9a6a', '#ffd08a', 20),
    '<path d="M430 -20L320 1000V1640H770V-20z" fill="#8fc0f0"/>',
    closeUp('manager', {
      facing: 'right',
      at: [190, 570],
      head: 380,
      look: { yaw: -44 },
      eyes: 'ahead',
      mood: { open: 1.1, frown: 0.8, gape: 1, wide: 1, brow: 0.3, lean: 0 },
      light: 'day',
    }),
    closeUp('teoric', {
      wearing: 'club',
      at: [560, 550],
      head: 360,
      look: { yaw: 44 },
      eyes: 'ahead',
      light: 'day',
    }),
    `<path d="M-10 960H760V1640H-10z" fill="#dfe8f6"/><path d="M-10 960H760" ${pen(12, '#7fb8e8')}/>`,
    says(200, 320, 230, '规定！'),
    says(540, 290, 270, '她会来。'),
  );

/** All that he has written about Ivo. */
const page = (): Drawing =>
  stack(
    tabletop(),
    distant('<path d="M70 160H730V960H70z" fill="#3a2438" fill-opacity=".45"/>', 9),
    `<path d="M56 140H714V930H56z" fill="#f4e8d0" ${pen(6)}/><path d="M120 140V930" stroke="#c8403a" stroke-width="7" stroke-dasharray="22 14"/>`,
    '<path d="M150 300H680M150 420H680M150 540H680M150 660H680" stroke="#c8b8a0" stroke-width="5"/>',
    words('第17页', 590, 220, 48, '#c8403a'),
    words('他也怕。', 410, 520, 128, '#27408a'),
  );

export const asides = inFolder('pack/chapter8/asides', {
  bites: whole(bites),
  thread: whole(thread),
  quarrel: whole(quarrel),
  page: whole(page),
});
