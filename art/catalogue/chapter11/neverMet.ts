/** Varen's sad ending: one who was asked to stay, and one who was not. */
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** Two who once lived on the same wall, and say that they have never met. */
const strangers = (): Drawing =>
  stack(
    behind('cakeShop', 7, { time: 'day', at: [1500, 640], zoom: 1.4 }),
    closeUp('pell', {
      at: [530, 420],
      head: 400,
      look: { yaw: 22, pitch: 2, tilt: 5 },
      eyes: 'ahead',
      mood: { open: 1.25, smile: -0.2, lean: 0, brow: 0.9, frown: -0.6, gape: 0.25 },
      light: 'day',
    }),
    closeUp('varen', {
      wearing: 'modern',
      at: [190, 400],
      head: 380,
      facing: 'right',
      look: { yaw: 22, pitch: 5, tilt: -4 },
      mood: { open: 0.8, smile: 0, lean: 0, gaze: [-1, -0.2], blush: 0.6, brow: 0.3 },
      light: 'day',
    }),
    at(
      420,
      800,
      stack(
        '<path d="M0 0V-70" stroke="#4a3a54" stroke-width="20"/>',
        `<path d="M0 -60C-90 -130 -70 -250 0 -256C70 -250 90 -130 0 -60M0 -60C-40 -130 -32 -240 0 -256C32 -240 40 -130 0 -60M0 -60V-256" fill="none" ${pen(9, '#8a8aa4')}/>`,
        '<path d="M-58 -226Q0 -290 58 -226Q66 -190 40 -186Q34 -150 20 -184Q-4 -150 -20 -186Q-62 -176 -58 -226z" fill="#fff3c8" stroke="#c89a5a" stroke-width="5"/>',
      ),
      1,
      -14,
    ),
    closeHand('pell', { hold: 'grip', wrist: [560, 850], angle: 196, arm: 40, long: 210, light: 'day' }),
  );

export const neverMet = inFolder('pack/chapter11/bg_5/vr/baker', {
  strangers: whole(strangers),
});
