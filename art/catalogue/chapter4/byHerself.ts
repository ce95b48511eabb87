/** Episode 1: one of those who watch the stream has no need to ask who the player is. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const reading = (mood: Partial<Expression>): Drawing =>
  stack(
    behind('dormitory', 8, { time: 'day', at: [1353, 640], zoom: 1.7 }),
    closeUp('mirela', {
      at: [430, 370],
      head: 380,
      look: { yaw: 22, pitch: -18, tilt: 6 },
      eyes: 'ahead',
      mood: { lean: 0, ...mood },
      reach: [{ to: [120, 690], hold: 'phone', angle: -76 }],
      light: 'room',
    }),
  );

export const byHerself = inFolder('pack/chapter4/bg_1/flat', {
  reads: whole(() => reading({ open: 0.75, smile: -0.5, frown: 0.6, brow: -0.1 })),
  // Somebody has praised her steps.
  softens: piece([220, 240, 330, 320], () =>
    reading({ open: 0.8, smile: 0.1, frown: -1, brow: 0.4, blush: 0.5, gape: 0.1 }),
  ),
});
