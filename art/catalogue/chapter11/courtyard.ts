/** Halden's best ending, the courtyard: he never runs, and he has not even put down his spatula. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const winter = { rim: '#fff4d8', air: '#b8c4e8', strength: 0.16 };

const house = (): Drawing =>
  distant(
    stack(
      '<path d="M-20 -20H430V700H-20z" fill="#e0a888"/><path d="M430 260H770V700H430z" fill="#b8c4dc"/>',
      [40, 180, 320]
        .flatMap(x =>
          [60, 260, 460].map(
            y =>
              `<path d="M${x} ${y}h90v120h-90z" fill="#8fb4cc"/><path d="M${x - 8} ${y + 122}h106v14h-106z" fill="#fff0dc"/>`,
          ),
        )
        .join(''),
      // his kitchen
      '<path d="M180 260h90v120h-90z" fill="#ffe4a0"/><path d="M226 250Q180 190 240 140Q290 90 230 20" fill="none" stroke="#fff8f0" stroke-width="34" stroke-linecap="round" stroke-opacity=".5"/>',
    ),
    5,
  );

const spatula = (): Drawing =>
  at(
    604,
    830,
    stack(
      surface(path('-9,-60! 9,-60! 11,210! -11,210!'), dyed('#b8784c'), { depth: 5 }),
      surface(path('-60,-240! 60,-240! 66,-90 40,-62! -40,-62! -66,-90'), dyed('#c8d0e0'), {
        depth: 12,
        more: '<path d="M-26 -214V-110M0 -214V-110M26 -214V-110" stroke="#6a7490" stroke-width="9" stroke-linecap="round"/><path d="M-52 -226Q-10 -206 46 -230" stroke="#5fae58" stroke-width="10" stroke-linecap="round" fill="none"/>',
      }),
    ),
    0.9,
    16,
  );

/** The left pair in his hall has always been hers. */
export const slippers = (): Drawing =>
  stack(
    `<path d="M-20 1060H770V${HEIGHT}H-20z" fill="#d8ccd0"/><path d="M-20 1210H770M-20 1420H770M210 1060L160 1624M540 1060L590 1624" stroke="#b4a4b0" stroke-width="6"/>`,
    [270, 480]
      .map((x, i) =>
        at(
          x,
          1330,
          stack(
            '<ellipse cy="20" rx="92" ry="128" fill="#6a5a80" fill-opacity=".35"/>',
            surface(
              path('-66,60 -78,-40 -52,-118 0,-134 52,-118 78,-40 66,60 40,124 -40,124'),
              dyed('#f4e4c8'),
              { depth: 12 },
            ),
            surface(path('-64,340! -54,60 0,0 54,60 64,340!'), dyed('#5a78b8'), { depth: 10 }),
            surface(path('-80,-20 -56,-116 0,-136 56,-116 80,-20 60,24 0,40 -60,24'), dyed('#58a888'), {
              depth: 16,
              more: `<path d="M-22 -70a14 14 0 0 1 44 0q0 24 -22 42q-22 -18 -22 -42z" fill="#ffe9b0" ${pen(4, '#2c5a50')}/>`,
            }),
          ),
          1,
          i ? 6 : -6,
        ),
      )
      .join(''),
  );

const runs = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c8dcf0', '#f0dcc8'),
    house(),
    glow(620, 120, 300, '#fffbe8', 0.7),
    closeUp('halden', {
      wearing: 'private',
      at: [340, 410],
      head: 430,
      look: { yaw: 6, pitch: -3, tilt: -5 },
      mood: { open: 1.05, smile: 0, lean: 0, frown: -0.5, brow: 0.5, blush: 0.8, gape: 0.4, ...his },
      light: winter,
      bottom: 1080,
    }),
    spatula(),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [690, 960],
      angle: -144,
      arm: 60,
      long: 190,
      light: winter,
    }),
    slippers(),
  );

const face = [160, 310, 370, 360] as const;

export const courtyard = inFolder('pack/chapter11/bg_5/hd/courtyard', {
  runs: whole(() => runs()),
  tells: piece(face, () => runs({ gape: 0.15, frown: -1, open: 0.9, blush: 0.5, brow: 0.2 })),
  aside: piece(face, () => runs({ gape: 0.1, frown: -0.7, open: 0.85, blush: 1, gaze: [0.9, 0.2] })),
});
