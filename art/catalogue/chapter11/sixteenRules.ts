/** Varen's happy ending: what they see in each other before a form that has no box for it, and the rules that somebody has written for both. */

import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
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

/** From the tenth one on he reads more slowly, and somebody sits up. */
const rules = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bureau', 8, { time: 'day', at: [1500, 700], zoom: 1.3 }),
    glow(375, 380, 420, '#fff4d8', 0.5),
    closeUp('varen', {
      wearing: 'modern',
      at: [536, 400],
      head: 370,
      look: { yaw: 30, pitch: -6, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0, lean: 0, ...his },
      light: noon,
    }),
    closeUp('halden', {
      wearing: 'officer',
      at: [206, 400],
      head: 390,
      facing: 'right',
      look: { yaw: -22, pitch: -14, tilt: -3 },
      mood: { open: 0.6, smile: 0.1, lean: 0, frown: -0.9, brow: 0.3, gaze: [0.4, 1] },
      light: noon,
    }),
    surface(path(`-20,850! 770,850! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), fabrics.wood, { depth: 12 }),
    at(610, 1400, tea()),
    surface(path('120,640! 430,610! 462,900! 140,930!'), dyed('#fffaf0'), { depth: 8 }),
    closeHand('halden', {
      wearing: 'officer',
      hold: 'pinch',
      wrist: [30, 846],
      angle: -24,
      arm: 164,
      long: 200,
      light: noon,
    }),
  );

export const sixteenRules = inFolder('pack/chapter11/bg_5/vr/rules', {
  nods: whole(() => everyDay()),
  says: piece([20, 320, 350, 400], () => everyDay({ smile: 0.7, open: 0.85, blush: 0.8, brow: 0.3 })),
  promises: piece([380, 210, 330, 370], () => everyDay({}, { smile: 0.85, blush: 0.8, open: 0.62 })),
  reads: whole(() => rules()),
  listens: piece([370, 220, 350, 370], () => rules({ open: 1.05, brow: 0.6, frown: -0.7, blush: 0.4 })),
});
