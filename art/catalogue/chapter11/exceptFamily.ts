/** Halden's best ending, its last picture: the sign on his door, and what he adds to it. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const GREEN = '#2f6f5c';
const noon = { rim: '#fff4d0', air: '#d8e4f0', strength: 0.14, left: true };

const sign = (isDone: boolean): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#d8b088', '#b88a64'),
    `<path d="M70 -20V${HEIGHT}M690 -20V${HEIGHT}" ${pen(7, '#8a6248')}/><path d="M130 1010H630V1560H130z" fill="#c89a72" ${pen(7, '#8a6248')}/>`,
    `<circle cx="640" cy="1200" r="34" fill="#f0d48a" ${pen(6)}/>`,
    glow(330, 380, 480, '#fff4d0', 0.6),
    at(
      340,
      430,
      stack(
        surface(path('-274,-250! 274,-250! 274,290! -274,290!'), dyed('#fffaf0'), { depth: 10 }),
        '<path d="M-60 -276H60V-226H-60z" fill="#8fd0b8" fill-opacity=".85"/>',
        words('先敲门，', 0, -120, 92, GREEN),
        words('再说没事。', 0, -6, 92, GREEN),
        isDone ? at(0, 126, words('家属除外。', 0, 40, 88, '#33529e'), 1, -3) : '',
      ),
      1,
      -2,
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'pen',
      wrist: [500, 800],
      angle: -118,
      arm: 56,
      long: 240,
      light: noon,
    }),
  );

export const exceptFamily = inFolder('pack/chapter11/bg_5/hd/sign', {
  writes: whole(() => sign(false)),
  written: piece([76, 470, 476, 200], () => sign(true)),
});
