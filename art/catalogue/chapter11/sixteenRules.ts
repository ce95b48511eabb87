/** Varen's happy ending: what they see in each other before a form that has no box for it, and the rules that somebody has written for both. */

import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { bowl } from './sweetSoup';
import { tea } from './varenHearing';

const noon = { rim: '#fff2cc', air: '#b8a8d8', strength: 0.16 };

const everyDay = (hers: Partial<Expression> = {}, his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bureau', 8, { time: 'day', at: [1500, 700], zoom: 1.3 }),
    glow(375, 380, 420, '#fff4d8', 0.6),
    closeUp('varen', {
      wearing: 'modern',
      at: [536, 380],
      head: 390,
      look: { yaw: 34, pitch: -4, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.72, smile: 0.35, lean: 0, frown: -0.6, brow: 0.3, ...his },
      light: noon,
    }),
    closeUp('lira', {
      at: [196, 500],
      head: 380,
      facing: 'right',
      look: { yaw: -36, pitch: 8, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 1, smile: -0.1, lean: 0, frown: -0.6, brow: 0.5, blush: 0.4, ...hers },
      light: noon,
    }),
    surface(path(`-20,850! 770,850! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), fabrics.wood, { depth: 12 }),
    at(190, 1440, tea()),
    at(560, 1440, tea()),
  );

/** Hers, Halden's, and one for somebody who comes every day. */
const bowls = [
  [146, 690, '#e09a3c'],
  [604, 690, '#3f8f6a'],
  [375, 750, '#c8503c'],
] as const;

/** What he reads out from the tenth one on: a Sunday, and a night on which nobody should be alone. */
const sunday = (thunders = false): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#5c4a7c', '#8a5a6c'),
    `<path d="M130 110H590V600H130z" fill="${thunders ? '#8f8fe0' : '#2c2c5c'}"/>`,
    thunders
      ? '<path d="M420 110L300 330H380L320 540L500 290H410L470 110z" fill="#fff6c8"/>'
      : '<path d="M200 160l-14 60M320 220l-14 60M450 150l-14 60M540 280l-14 60M240 380l-14 60M410 420l-14 60M520 480l-14 60" stroke="#a8b4f0" stroke-width="6" stroke-linecap="round"/>',
    `<path d="M130 110H590V600H130zM360 110V600" fill="none" ${pen(34, '#4a2c3c')}/><path d="M130 110H590V600H130zM360 110V600" fill="none" stroke="#e8c8a0" stroke-width="22"/>`,
    glow(375, 640, 460, '#ffd890', thunders ? 0.5 : 0.75),
    surface(path(`-20,640! 770,640! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), fabrics.wood, { depth: 12 }),
    bowls.map(([x, y, colour]) => at(x, y, bowl(0, 0, 8, colour), 0.72)).join(''),
  );

export const sixteenRules = inFolder('pack/chapter11/bg_5/vr/rules', {
  nods: whole(() => everyDay()),
  says: piece([20, 320, 350, 400], () => everyDay({ smile: 0.7, open: 0.85, blush: 0.8, brow: 0.3 })),
  promises: piece([380, 210, 330, 370], () => everyDay({}, { smile: 0.85, blush: 0.8, open: 0.62 })),
  sunday: whole(() => sunday()),
  thunder: piece([100, 80, 520, 550], () => sunday(true)),
});
