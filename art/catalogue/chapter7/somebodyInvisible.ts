/** Episode 1, the training room: she kept his lamp until the morning, and now she quarrels with somebody whom nobody sees. */

import { duelKey } from '#art/kit/interface/duel';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard, monitor } from '#art/kit/things/desk';
import { bottle, headset, mug } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

const hall = (x: number, soft = 7): Drawing => behind('newTrainingRoom', soft, { time: 'day', at: [x, 812] });
const desk = (y: number, ...on: Drawing[]): Drawing =>
  stack(
    at(0, y, flood(WIDTH, HEIGHT - y, '#5a6290', '#2a2f58')),
    `<path d="M0 ${y - 4}H${WIDTH}v16H0z" fill="#9fd4ff"/>`,
    ...on,
  );

/** 留灯, as often as he went dim. */
const untilMorning = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#2a2a68', '#ff9a6a'),
    glow(375, 560, 520, '#ffc88a', 0.7),
    at(
      75,
      150,
      monitor(
        600,
        420,
        stack(
          flood(600, 420, '#141a48', '#4a2a58'),
          glow(300, 240, 260, '#ffb45a', 0.8),
          `<g opacity=".62">${closeUp('varen', {
            wearing: 'modern',
            at: [300, 200],
            head: 270,
            look: { yaw: 8, pitch: -6, tilt: 5 },
            mood: { open: 0.5, smile: 0.3, frown: -0.9, brow: 0.3, lean: 0 },
            light: 'lamp',
            bottom: 500,
          })}</g>`,
        ),
      ),
    ),
    at(0, 640, flood(WIDTH, HEIGHT - 640, '#5a3a5c', '#2a2048')),
    ...['Q', 'W', 'E', 'R'].map((letter, i) => at(i * 187 + 2, 650, duelKey(letter, letter === 'W'), 1.25)),
    closeHand('lira', { hold: 'point', wrist: [330, 1050], angle: -100, long: 330, light: 'lamp' }),
  );

const breath =
  '<path d="M0 0Q60 -30 110 -6T190 -10M10 28Q70 10 120 30M-4 -30Q50 -66 110 -46" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".85"/>';

/** For her he is as clear as a window that needs cleaning. */
const atHerEar = (hers: Partial<Expression> = {}, seen = 0.6): Drawing =>
  stack(
    hall(2300),
    `<g opacity="${seen}">${closeUp('varen', {
      wearing: 'modern',
      at: [560, 390],
      head: 330,
      look: { yaw: 50, pitch: -8, tilt: -8 },
      eyes: 'ahead',
      mood: { open: 0.6, smile: 0.2, gape: 0.25, wide: 0.35, lean: 0, brow: 0.4 },
      light: 'screen',
    })}</g>`,
    closeUp('lira', {
      at: [235, 520],
      head: 330,
      look: { yaw: 14, pitch: 2, tilt: -4 },
      mood: {
        open: 1.2,
        gaze: [0.9, 0],
        brow: 0.8,
        smile: -0.2,
        lean: 0,
        gape: 0.2,
        wide: 0.6,
        blush: 0.8,
        ...hers,
      },
      light: 'screen',
    }),
    at(346, 584, breath, 0.56, -16),
    desk(880, at(380, 1250, keyboard(330, 290, 190, false))),
  );

/** What the others see: her, and a screen. */
const theOthers = (): Drawing =>
  stack(
    hall(900),
    closeUp('jory', {
      at: [300, 350],
      head: 250,
      look: { yaw: -6, tilt: 6 },
      mood: 'surprised',
      light: 'screen',
    }),
    closeUp('bram', {
      at: [480, 330],
      head: 240,
      look: { yaw: 8 },
      mood: { brow: 0.5, wry: 1 },
      light: 'screen',
    }),
    closeUp('fenno', {
      at: [130, 500],
      head: 260,
      look: { yaw: -14, tilt: -8 },
      mood: 'joking',
      light: 'screen',
    }),
    closeUp('ostan', {
      at: [620, 500],
      head: 260,
      look: { yaw: 16 },
      mood: { open: 1.1, brow: 0.7 },
      light: 'screen',
    }),
    desk(820, at(190, 1400, headset('#ff6f5a'), 1.3, -8), at(560, 1380, mug(90, '#f2c14e'))),
  );

/** It is all that he has to say about it. */
const water = (): Drawing =>
  stack(
    hall(700),
    closeUp('teoric', {
      wearing: 'club',
      at: [400, 380],
      head: 380,
      look: { yaw: 10, pitch: -10, tilt: 3 },
      mood: { open: 0.8, smile: 0.1, brow: 0.2, lean: 0 },
      reach: [{ to: [250, 840], hold: 'grip', angle: -20 }],
      held: at(
        300,
        880,
        '<path d="M-62 -190H62L48 0H-48z" fill="#d8f0fc" fill-opacity=".75" stroke="#3a4a78" stroke-width="6" stroke-linejoin="round"/><path d="M-56 -130H56L46 -6H-46z" fill="#7fc4ec" fill-opacity=".8"/><path d="M-42 -176L-32 -20" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>',
      ),
      light: 'screen',
    }),
  );

/** Two who wait for the same person. */
const faceToFace = (): Drawing =>
  stack(
    behind('newTrainingRoom', 7, { time: 'night', at: [1900, 812] }),
    closeUp('varen', {
      wearing: 'modern',
      at: [260, 520],
      head: 380,
      look: { yaw: -78, pitch: -4 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0, brow: 0.2, lean: 0 },
      light: 'screen',
    }),
    desk(780, at(668, 830, bottle('#4a7ac8'), 1.3), at(380, 1250, keyboard(330, 300, 190, true))),
    glow(520, 620, 240, '#8fd8ff', 0.6),
    '<path d="M604 470L640 474L590 812L552 806z" fill="#241f42" stroke="#3a2340" stroke-width="7" stroke-linejoin="round"/><path d="M604 474L554 804" stroke="#8fd8ff" stroke-width="12" stroke-linecap="round"/>',
  );

export const somebodyInvisible = inFolder('pack/chapter7/bg_1/unseen', {
  untilMorning: whole(untilMorning),
  atHerEar: whole(() => atHerEar()),
  scolds: piece([60, 340, 330, 380], () =>
    atHerEar({ open: 0.9, frown: 1, brow: -0.3, gape: 0.5, wide: 0.9, teeth: 1, smile: -0.6 }),
  ),
  comes: piece([380, 200, 370, 680], () => atHerEar({}, 1)),
  theOthers: whole(theOthers),
  water: whole(water),
  faceToFace: whole(faceToFace),
});
