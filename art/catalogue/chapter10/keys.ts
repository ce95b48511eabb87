/** Keys from close by: somebody has worn their letters away, and has left her one. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const LIGHTS = ['#ff6fa8', '#ffb35c', '#ffe08a', '#7fe9c8', '#78b7ff', '#c08bff'];

/** Round 0, 0. */
const key = (colour: string, letter = '', half = 112): Drawing =>
  stack(
    `<rect x="${-half}" y="-104" width="${half * 2}" height="220" rx="26" fill="${mix('#a094c8', colour, 0.25)}" ${pen(5, '#2a2048')}/>`,
    `<rect x="${24 - half}" y="-96" width="${half * 2 - 48}" height="178" rx="24" fill="${mix('#ece8f6', colour, 0.2)}"/>`,
    `<path d="M${34 - half} 62Q0 78 ${half - 34} 62" fill="none" stroke="#ffffff" stroke-width="6" stroke-opacity=".7"/>`,
    words(letter, 0, -24, 74, '#4a3a78', `fill-opacity="${letter === 'R' ? 1 : 0.3}"`),
  );

const ROWS = [
  { x: -50, y: 236, letters: '' },
  { x: -240, y: 476, letters: 'QWER' },
  { x: -180, y: 716, letters: '' },
  { x: -60, y: 956, letters: '' },
];

const board = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#2c2458', '#1a1438', 10),
    glow(250, 500, 520, '#ff9ad8', 0.5),
    glow(620, 760, 520, '#7fd0ff', 0.5),
    ROWS.map(({ x, y, letters }, row) =>
      [0, 1, 2, 3, 4].map(i => at(x + i * 240, y, key(LIGHTS[(i + row) % 6] ?? '', letters[i]))).join(''),
    ).join(''),
    at(375, 1196, key('#78b7ff', '', 330)),
    // His strip of tape, torn as he tears everything.
    at(
      480,
      510,
      `<path d="M-142 -32L136 -46L146 -24L134 -4L148 18L138 40L-138 48L-150 24L-136 4L-150 -14z" fill="#f8ecc0" ${pen(4, '#a88a5a')}/>${words('这个留给你磨', -8, 16, 43, '#4a3428')}`,
      1,
      -3,
    ),
    // The cloth with which she wipes what is clean.
    surface(path('70,1400! 330,1350! 400,1540! 130,1600!'), dyed('#ffb35c'), { depth: 34 }),
    surface(path('200,1376! 330,1350! 400,1540! 300,1500!'), dyed('#ffd08a'), { depth: 20 }),
  );

/** He has no weight today: the key stays where it is. */
const presses = (): Drawing =>
  stack(
    board(),
    glow(466, 520, 200, '#ffb45a', 0.7),
    `<g opacity=".6">${closeHand('varen', { wearing: 'modern', hold: 'point', wrist: [626, 850], angle: -116, arm: 60, long: 400 })}</g>`,
  );

/** What is left of it in the evening. */
const print = (): Drawing =>
  stack(
    board(),
    at(
      476,
      546,
      stack(
        glow(0, 0, 80, '#ff8a2a', 0.6),
        '<path d="M-44 10Q-50 -40 -4 -52Q44 -50 46 0Q48 46 4 56Q-38 54 -44 10z" fill="#7a4420" fill-opacity=".5"/>',
        [12, 22, 32, 41]
          .map(
            r =>
              `<ellipse cy="${r * 0.08}" rx="${r * 0.84}" ry="${r * 1.1}" fill="none" stroke="#4a2410" stroke-width="4"/>`,
          )
          .join(''),
      ),
      1,
      14,
    ),
  );

export const keys = inFolder('pack/chapter10/bg_1/keys', {
  upper: whole(board),
  presses: piece([290, 380, 460, 1244], presses),
  print: piece([370, 440, 220, 220], print),
});
