/** Episode 2, the canteen: the ace has never been wrong, and never looks behind him. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const canteen = (his: Partial<Expression>): Drawing =>
  stack(
    behind('canteen', 6, { time: 'day', at: [1400, 700], zoom: 1.4 }),
    closeUp('coach', {
      stance: 'crossed',
      at: [450, 290],
      head: 400,
      look: { yaw: -10, pitch: -16 },
      eyes: 'ahead',
      light: 'day',
    }),
    closeUp('ivo', { at: [270, 610], head: 330, look: { yaw: 6 }, mood: { lean: 0, ...his }, light: 'day' }),
  );

export const behindHim = inFolder('pack/chapter8/bg_2/behindHim', {
  coach: whole(() => canteen({ open: 0.7, smile: 0.7, wry: 0.4, brow: 0.2 })),
  caught: piece([90, 430, 360, 360], () =>
    canteen({ open: 1.2, gaze: [0.9, -0.7], brow: 0.8, frown: -0.8, smile: -0.5, blush: 0.8 }),
  ),
});
