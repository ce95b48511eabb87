/** Episode 2, the team photo: whoever takes it stands very straight. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';

import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const SCREEN = { width: 520, height: 640 };

interface Shot {
  ostan: Partial<Expression>;
  lira: Partial<Expression>;
  /** Where she looks. */
  yaw: number;
  tilt?: number;
}

const team = ({ ostan, lira, yaw, tilt = -9 }: Shot): Drawing =>
  stack(
    flood(SCREEN.width, SCREEN.height, '#3a4a9c', '#7a5ac0'),
    glow(260, 200, 380, '#ffe08a', 0.8),
    `<g transform="rotate(${tilt} 260 400)">`,
    closeUp('ostan', { at: [110, 210], head: 170, facing: 'right', mood: ostan, light: 'stage' }),
    closeUp('fenno', { at: [400, 220], head: 166, mood: 'joking', light: 'stage' }),
    closeUp('mirela', {
      wearing: 'rival',
      at: [500, 470],
      head: 166,
      look: { yaw: 30 },
      mood: { smile: 0.5, lean: 0 },
      light: 'stage',
    }),
    closeUp('lira', {
      wearing: 'team',
      at: [268, 330],
      head: 190,
      look: { yaw },
      mood: lira,
      light: 'stage',
    }),
    closeUp('jory', { at: [110, 460], head: 176, mood: 'joking', light: 'stage' }),
    '</g>',
  );

const inTheFrame = (shot: Shot): Drawing =>
  `<svg width="${SCREEN.width}" height="${SCREEN.height}" viewBox="0 0 ${SCREEN.width} ${SCREEN.height}">${team(shot)}</svg>`;

const stays: Shot = { ostan: { smile: 0.5 }, lira: { smile: 1, open: 1, teeth: 0.6 }, yaw: 0 };

const grip = { hold: 'pinch', wrist: [742, 850], angle: 206, arm: 52, long: 250 } as const;

/** Through the telephone of the lucky one. */
const photo = (shot: Shot): Drawing =>
  stack(
    behind('arena', 8, { time: 'night' }),
    dim(WIDTH, HEIGHT, 0.25, '#101440'),
    closeHand('toothpickMan', grip),
    `<path d="M90 130Q90 96 124 96H626Q660 96 660 130V880Q660 914 626 914H124Q90 914 90 880z" fill="#20203a" ${pen(8)}/>`,
    at(115, 130, inTheFrame(shot)),
    '<circle cx="375" cy="842" r="40" fill="#ffffff"/><circle cx="375" cy="842" r="52" fill="none" stroke="#ffffff" stroke-width="6"/>',
    closeHand('toothpickMan', { ...grip, part: 'thumb' }),
  );

/** He stood straight. */
const print = (): Drawing =>
  stack(
    behind('arena', 8, { time: 'night' }),
    dim(WIDTH, HEIGHT, 0.25, '#101440'),
    at(
      150,
      190,
      stack(
        `<path d="M0 0H450V600H0z" fill="#fffaf2" ${pen(7)}/>`,
        at(26, 26, inTheFrame({ ...stays, tilt: -24 }), 0.765),
      ),
      1,
      3,
    ),
    closeHand('lira', { wearing: 'team', hold: 'pinch', wrist: [640, 880], angle: -128, long: 210 }),
  );

export const teamPhoto = inFolder('pack/chapter6/bg_2/photo', {
  blinks: whole(() => photo({ ostan: { open: 0 }, lira: { open: 0.2, smile: -0.2, blush: 0.5 }, yaw: 40 })),
  stays: piece([115, 130, SCREEN.width, SCREEN.height], () => photo(stays)),
  print: whole(print),
});
