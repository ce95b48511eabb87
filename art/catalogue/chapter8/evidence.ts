/** Episode 2, the camp: what a fan has kept, and what one sentence does to her. */
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { bottle } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

const label = (text: string, x: number, y: number, turn: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-130 -34H130V30H-130z" fill="#fff3b0" ${pen(5)}/>${words(text, 0, 14, 40, '#c8403a')}`,
    0.86,
    turn,
  );

const leaf = `<path d="M0 110Q-110 40 -60 -60L0 -120L60 -60Q110 40 0 110z" fill="#c8a03a" ${pen(6)}/><path d="M0 150V-90M0 60L-54 10M0 60L54 10M0 0L-40 -40M0 0L40 -40" fill="none" stroke="#7a5a24" stroke-width="7" stroke-linecap="round"/>`;

/** Half a footprint is on the leaf. */
const locker = (held = ''): Drawing =>
  stack(
    flood(750, 1624, '#7a4450', '#4a2838'),
    glow(375, 420, 520, '#ffe0a0', 0.7),
    surface(path('-20,720! 770,720! 770,780! -20,780!'), fabrics.wood, { depth: 10 }),
    distant('<path d="M60 712H700" stroke="#2a1430" stroke-width="16" stroke-opacity=".5"/>', 6),
    at(140, 700, bottle('#7fb8ff'), 1.7),
    at(
      370,
      500,
      stack(
        `<path d="M-110 -190H110V210H-110z" fill="#fffaf0" ${pen(6)}/><path d="M-110 -190H110V-110H-110z" fill="#d8503a"/>`,
        words('菜单', 0, -130, 54, '#fffaf0'),
        '<path d="M-80 -60H80M-80 -10H60M-80 40H80M-80 90H40M-80 140H70" stroke="#b8a090" stroke-width="9"/>',
        '<ellipse cx="-6" cy="40" rx="98" ry="26" fill="none" stroke="#c8403a" stroke-width="7"/>',
      ),
      1,
      3,
    ),
    at(
      610,
      530,
      stack(
        `<path d="M-110 -180H110V180H-110z" fill="#fffaf0" ${pen(12, '#c89a4a')}/>`,
        leaf,
        '<path d="M-40 60L30 10M-26 84L44 34" stroke="#5a4030" stroke-width="11" stroke-opacity=".5"/>',
      ),
    ),
    label('他喝过的', 140, 226, -5),
    label('他看过的', 372, 238, 3),
    label('他踩过的', 608, 300, -3),
    held,
  );

const screw = `<path d="M-34 -50H34L28 -18H-28z" fill="#e4e8f4" ${pen(6)}/><path d="M-14 -18H14V90L0 116L-14 90z" fill="#b8c0d8" ${pen(6)}/><path d="M-18 6L18 -6M-18 32L18 20M-18 58L18 46M-18 84L18 72" stroke="#5a6080" stroke-width="7"/>`;

/** It belongs to a chair. */
const found = (): Drawing =>
  locker(
    stack(
      glow(400, 450, 300, '#fff6c8', 1),
      at(400, 430, screw, 1.5, 12),
      closeHand('dorin', { hold: 'pinch', wrist: [590, 690], angle: 232, arm: 50, long: 300 }),
      at(220, 260, sparkle(380, 360, 12, ['#ffffff', '#ffd27a'], 12, 5)),
    ),
  );

/** She forgets to breathe. */
const breathless = (): Drawing =>
  stack(
    flood(750, 1624, '#ff9a7a', '#ffd88a', 20),
    focusLines(750, 1624, [375, 420], '#ffffff', 0.8),
    sparkle(750, 1000, 26, ['#ffffff', '#fff0a8'], 14, 9),
    closeUp('dorin', {
      at: [375, 450],
      head: 520,
      look: { yaw: 0, pitch: 4 },
      mood: { open: 1.35, wide: 0.2, gape: 1, smile: 0.2, brow: 1, frown: -0.6, blush: 1, lean: 0 },
      light: 'day',
    }),
  );

export const evidence = inFolder('pack/chapter8/bg_2/evidence', {
  locker: whole(() => locker()),
  screw: piece([60, 180, 690, 740], found),
  breathless: whole(breathless),
});
