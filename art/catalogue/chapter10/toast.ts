/** A vow in the canteen: two chicken legs, and a can for whoever has asked to belong. */
import { sparks } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { zinpa } from '#art/kit/things/zinpa';
import type { Drawing } from '#art/picture';

/** Its bone points down, and is held there. */
export const leg = (): Drawing =>
  stack(
    surface(path('-13,40! 13,40! 14,190 34,206 18,232 0,222 -18,232 -34,206 -14,190'), dyed('#fbf0dc'), {
      depth: 10,
    }),
    surface(path('0,-150 70,-120 92,-40 60,40 22,84 -22,84 -60,40 -92,-40 -70,-120'), dyed('#d8843c'), {
      depth: 34,
    }),
    '<path d="M-44 -70Q-30 -106 4 -112M-58 -30q2 -12 6 -20" fill="none" stroke="#ffe0a8" stroke-width="11" stroke-linecap="round"/>',
  );

const toast = (): Drawing =>
  stack(
    behind('canteen', 8, { time: 'day', at: [1000, 812], zoom: 1.3 }),
    glow(385, 420, 380, '#fff0b0', 0.9),
    at(385, 420, sparks(260, '#ffffff', 26)),
    at(262, 430, leg(), 1.15, 24),
    at(512, 430, leg(), 1.15, -24),
    closeHand('lira', { hold: 'fist', wrist: [128, 712], angle: -62, long: 270 }),
    closeHand('dorin', { hold: 'fist', wrist: [646, 708], angle: -118, long: 255, left: true }),
    at(385, 650, zinpa(), 1.7),
    closeHand('fenno', { hold: 'clasp', wrist: [400, 880], angle: -92, long: 270 }),
    at(0, 1240, flood(WIDTH, HEIGHT - 1240, '#fff4e0', '#e8c8a0')),
    `<path d="M0 1240H${WIDTH}" ${pen(7)}/>`,
    // Beside the plate lies a telephone that is silent.
    `<ellipse cx="250" cy="1440" rx="190" ry="92" fill="#ffffff" ${pen(6)}/><ellipse cx="250" cy="1436" rx="128" ry="56" fill="#f0e8e0"/>`,
    at(
      560,
      1440,
      `<rect x="-62" y="-112" width="124" height="224" rx="20" fill="#f6b53a" ${pen(6)}/><rect x="-50" y="-98" width="100" height="196" rx="10" fill="#1c1834"/>`,
      1,
      24,
    ),
  );

/** She takes another sip all the same. */
const tastesBad = (): Drawing =>
  stack(
    behind('canteen', 8, { time: 'day', at: [1000, 812], zoom: 1.3 }),
    closeUp('dorin', {
      at: [420, 390],
      head: 380,
      look: { yaw: 14, pitch: 4, tilt: 8 },
      mood: { open: 0, brow: 0.5, frown: -0.9, smile: -1, gape: 0.12, wide: -0.5, lean: 0, blush: 0.6 },
      reach: [{ to: [150, 1060], hold: 'fist', angle: -60 }],
      light: 'day',
    }),
    at(206, 700, zinpa(), 2, 10),
    closeHand('dorin', { hold: 'clasp', wrist: [196, 930], angle: -84, arm: 112, long: 280, light: 'day' }),
  );

export const toasts = inFolder('pack/chapter10/bg_1/toast', {
  upper: whole(toast),
  tastesBad: whole(tastesBad),
});
