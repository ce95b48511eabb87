/** Halden's best ending: he asks for her hand, and it isn't the pulse. Then she takes his. */

import { glow } from '#art/kit/light';
import { FOOT, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const noon = { rim: '#fff4d0', air: '#d8e4f0', strength: 0.14, left: true };

const office = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#cfe6d8', '#9cc4b4'),
    distant(
      '<path d="M40 60H330V520H40z" fill="#fff8e0"/><path d="M176 60H194V520H176z M40 280H330V296H40z" fill="#8fb8a4"/><path d="M470 140H770V700H470z" fill="#b8845c"/><path d="M490 160h120v150h-120z M630 160h120v150h-120z" fill="#e8d0a8"/>',
      6,
    ),
    glow(180, 240, 360, '#fffbe0', 0.8),
    '<path d="M-20 1090H770V1640H-20z" fill="#e8d4bc"/><path d="M-20 1090H770V1108H-20z" fill="#fff4e0"/>',
  );

const ring = (): Drawing =>
  at(
    374,
    1302,
    `<ellipse rx="13" ry="27" fill="none" ${pen(15, '#8a5a20')}/><ellipse rx="13" ry="27" fill="none" stroke="#ffd45c" stroke-width="9"/><path d="M0 -46L16 -34L8 -20H-8L-16 -34z" fill="#e8f8ff" ${pen(4, '#5a7898')}/>`,
    0.6,
    8,
  );

const gives = (): Drawing =>
  stack(
    closeHand('lira', { hold: 'flat', wrist: [190, 1340], angle: -8, arm: 164, long: 280, light: noon }),
    ring(),
    closeHand('halden', {
      wearing: 'white',
      hold: 'pinch',
      wrist: [640, 1330],
      angle: 186,
      arm: 10,
      long: 250,
      light: noon,
      left: true,
    }),
  );

/** Two fingers, where he has always put his. */
const counts = (): Drawing =>
  stack(
    closeHand('halden', {
      wearing: 'white',
      hold: 'rest',
      wrist: [560, 1350],
      angle: 184,
      arm: -6,
      long: 260,
      light: noon,
      left: true,
    }),
    closeHand('lira', { hold: 'clasp', wrist: [400, 1470], angle: -40, arm: 140, long: 230, light: noon }),
  );

const across = (his: Partial<Expression> = {}, hands = gives): Drawing =>
  stack(
    office(),
    closeUp('halden', {
      wearing: 'white',
      at: [375, 420],
      head: 480,
      look: { yaw: 5, pitch: -8, tilt: -4 },
      mood: { open: 0.7, smile: 0.3, lean: 0, frown: -0.8, brow: 0.2, blush: 0.9, gaze: [0, 0.9], ...his },
      light: noon,
      bottom: 1100,
    }),
    hands(),
  );

export const notThePulse = inFolder('pack/chapter11/bg_5/hd/ring', {
  asks: whole(() => across()),
  counts: piece(FOOT, () => across({}, counts)),
  happy: piece([180, 330, 390, 380], () =>
    across({ open: 0.85, smile: 0.9, squint: 0.4, gaze: [0, 0], gape: 0.1 }),
  ),
});
