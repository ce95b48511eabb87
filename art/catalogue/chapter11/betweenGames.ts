/** Episode 4, before the last game: water, somebody on her left, a commentator without a word, and four keys. */

import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { bottle } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { lamp } from '../chapter3/fighters';
import { player, team } from './players';
import { keycap } from './wayHome';

const stage = (colour: string): Drawing =>
  stack(
    behind('arena', 7, { time: 'night', at: [1400, 812] }),
    dim(WIDTH, HEIGHT, 0.3, '#141a50'),
    glow(375, 440, 560, colour, 0.5),
  );

/** Nobody blames her, and she need not even open it. */
const water = (): Drawing =>
  stack(
    stage('#ffd9a0'),
    closeUp('ostan', {
      at: [400, 370],
      head: 360,
      look: { yaw: -8, pitch: -6, tilt: 3 },
      mood: { open: 0.8, smile: 0.4, frown: -0.5, lean: 0 },
      reach: [
        { to: [200, 740], hold: 'grip', angle: -70 },
        { to: [470, 800], hold: 'pinch', angle: -110 },
      ],
      held: at(190, 830, bottle('#4a86d8', true), 1.15),
      light: 'stage',
    }),
    `<path d="M524 696h44v34h-44z" fill="#ffffff" ${pen(5)}/>`,
  );

/** She knows who sits there without looking. */
const left = (): Drawing =>
  stack(
    stage('#8fd8ff'),
    closeUp('dorin', {
      ...team,
      at: [180, 400],
      head: 270,
      look: { yaw: 20, pitch: -8 },
      mood: { open: 1, frown: 0.8, smile: -0.1, gape: 0.5, teeth: 1, lean: 0 },
      light: 'screen',
    }),
    closeUp('lira', {
      ...player,
      at: [500, 470],
      head: 370,
      look: { yaw: 16, pitch: -8 },
      mood: { open: 0.9, frown: 0.7, smile: 0.15, lean: 0 },
      light: 'screen',
    }),
  );

/** Whom he praises loses. */
const silent = (): Drawing =>
  stack(
    stage('#ff9ad8'),
    closeUp('kexa', {
      at: [375, 400],
      head: 430,
      look: { yaw: -8, pitch: 4 },
      mood: { open: 1.2, brow: 0.8, frown: -0.6, smile: 0, gape: 0, blush: 1, lean: 0 },
      reach: [undefined, { to: [460, 620], hold: 'cover', angle: -140 }],
      light: 'stage',
    }),
  );

const cap = (x: number, y: number, letter = '', colour = '#c8b8d8'): Drawing =>
  at(x, y, keycap(letter, colour), 0.78);

/** A lamp, a fire, and the way home, which is new. */
const keys = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#4a2c50', '#241434', 10),
    [384, 816, 1032, 1248, 1464]
      .flatMap((y, row) => [0, 1, 2, 3, 4, 5].map(i => cap(i * 184 - 50 * row, y)))
      .join(''),
    glow(100, 560, 240, '#ff8a4a', 0.8),
    glow(284, 560, 240, '#ffe08a', 0.8),
    glow(652, 600, 260, '#ffffff', 0.6),
    cap(100, 600, 'Q', '#ffb08a'),
    cap(284, 600, 'W', '#ffe6a8'),
    cap(468, 600, 'E'),
    cap(652, 600, 'R', '#ffffff'),
    at(100, 506, flame(150)),
    at(284, 506, lamp(), 0.9),
  );

export const betweenGames = inFolder('pack/chapter11/bg_4/between', {
  water: whole(water),
  left: whole(left),
  silent: whole(silent),
  keys: whole(keys),
});
