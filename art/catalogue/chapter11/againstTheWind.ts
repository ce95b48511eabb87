/** Teoric's best ending: it rains, his hand hurts, and for once he says so. */

import { inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { awning, lamp } from './lettersForFive';

/** She stands on the side from which the wind comes. */
const sheltered = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}): Drawing =>
  stack(
    awning(),
    closeUp('teoric', {
      wearing: 'private',
      at: [520, 370],
      head: 390,
      look: { yaw: 20, pitch: -12, tilt: -5 },
      mood: {
        open: 0.68,
        smile: -0.1,
        lean: 0,
        frown: -1,
        brow: 0.2,
        blush: 0.4,
        gaze: [-0.2, 0.9],
        ...his,
      },
      light: lamp,
    }),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'rest',
      wrist: [452, 806],
      angle: -4,
      arm: 150,
      long: 220,
      light: lamp,
    }),
    closeUp('lira', {
      at: [196, 460],
      head: 370,
      facing: 'right',
      look: { yaw: -32, pitch: 6, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.95, smile: -0.1, lean: 0, frown: -0.9, brow: 0.5, blush: 0.4, ...hers },
      light: lamp,
    }),
    closeHand('lira', { hold: 'cover', wrist: [372, 838], angle: -22, arm: 138, long: 210, light: lamp }),
  );

export const againstTheWind = inFolder('pack/chapter11/bg_5/trq/wind', {
  waits: whole(() => sheltered()),
  // Three words that he has prepared for two years.
  afraid: piece([360, 190, 340, 370], () =>
    sheltered({ open: 0.95, gape: 0.15, blush: 0.9, gaze: [-0.9, 0.1], brow: 0.5 }),
  ),
});
