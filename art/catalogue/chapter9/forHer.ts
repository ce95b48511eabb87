/** What Varen does for her, in small things: he asks, he shares, he would catch her, and he doesn't look at the stage. */
import { leg } from '#art/catalogue/chapter10/toast';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, linear } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { chopsticks, drumstick, plate, rice, tray } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { fromTheLastRow } from './hall';

/** Nobody has ever asked that. */
const question = (): Drawing =>
  stack(
    behind('campHall', 6, { time: 'day', at: [1000, 700], zoom: 1.3 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [520, 430],
      reach: [{ to: [150, 330], hold: 'open', angle: -96 }],
      head: 280,
      look: { pitch: 4 },
      mood: { open: 0.95, brow: 0.3, frown: 0.3, smile: 0.1, lean: 0 },
      light: 'day',
    }),
    shoulder('trainee', { at: [90, 860], head: 330, light: 'day' }),
    shoulder('dorin', { at: [660, 900], head: 340, light: 'day' }),
  );

const table = (...on: Drawing[]): Drawing =>
  stack(surface(path('-20,-20! 770,-20! 770,1700! -20,1700!'), dyed('#c8d8dc'), { depth: 8 }), ...on);

/** They have stopped exactly there. */
const caught = (): Drawing =>
  table(
    at(330, 610, stack(rice(210), at(0, -150, drumstick, 1.3))),
    closeHand('lira', {
      hold: 'chopsticks',
      wrist: [640, 270],
      angle: 112,
      arm: -52,
      long: 250,
      light: 'day',
    }),
    at(390, 1400, tray(), 1.7),
  );

/** So slowly that the whole canteen can see it. */
const shares = (): Drawing =>
  table(
    at(375, 600, plate(230, at(-10, -40, drumstick, 1.5))),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'grip',
      wrist: [590, 372],
      angle: 112,
      arm: -74,
      long: 260,
      light: 'day',
    }),
    at(390, 1400, stack(tray(), at(-60, 74, chopsticks(200))), 1.7),
  );

/** He wants to see what she looks like when she looks at others. */
const halfway = (): Drawing =>
  stack(
    behind('canteen', 8, { time: 'day', at: [1000, 812], zoom: 1.3 }),
    closeUp('lira', {
      at: [430, 420],
      head: 400,
      look: { yaw: 10, tilt: 4 },
      mood: { open: 1.15, brow: 0.7, smile: -0.1, gape: 0.5, blush: 0.8, lean: 0 },
      reach: [{ to: [135, 1110], hold: 'fist', angle: -80 }],
      light: 'day',
    }),
    at(196, 600, leg(), 1, 18),
    closeHand('lira', { hold: 'fist', wrist: [130, 860], angle: -72, arm: 96, long: 250, light: 'day' }),
  );

/** With both hands. */
const catches = (): Drawing => {
  const depth = linear(
    [0, 1000],
    [0, 1300],
    [
      [0, '#1f1a4c', 0],
      [1, '#1f1a4c'],
    ],
  );
  return stack(
    flood(750, 1624, '#3a3470', '#1c1844'),
    `<path d="${[-3, -2, -1, 0, 1, 2, 3].map(i => `M${375 + i * 90} -20L${375 + i * 260} 1640`).join('')}M0 180H750M0 420H750M0 760H750M0 1200H750" stroke="#6a5fa8" stroke-width="5" stroke-opacity=".5"/>`,
    glow(380, 560, 420, '#ffc87a', 0.8),
    distant('<ellipse cx="380" cy="1090" rx="150" ry="56" fill="#120c34" fill-opacity=".6"/>', 8),
    closeUp('varen', {
      wearing: 'modern',
      from: 4,
      at: [375, 360],
      head: 350,
      look: { yaw: -4, pitch: 22 },
      mood: { open: 0.95, smile: 0.4, brow: 0.5, frown: -0.6, blush: 0.5, lean: 0 },
      light: 'lamp',
    }),
    [-1, 1]
      .map(way =>
        closeHand('varen', {
          wearing: 'modern',
          hold: 'offer',
          left: way > 0,
          wrist: [375 + way * 212, 856],
          angle: -90 + way * 20,
          arm: 90 + way * 10,
          long: 220,
          light: 'lamp',
        }),
      )
      .join(''),
    `${depth.defs}<path d="M-10 1000H760V1634H-10z" fill="${depth.fill}"/>`,
  );
};

/** From beginning to end. */
const watches = (): Drawing =>
  stack(
    distant(fromTheLastRow(750, 375), 8),
    dim(750, 1624, 0.4, '#1a1250'),
    glow(60, 420, 480, '#9fd8ff', 0.6),
    closeUp('varen', {
      wearing: 'modern',
      at: [520, 372],
      head: 320,
      look: { yaw: 44, pitch: -10, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.72, smile: 0.35, frown: -0.7, brow: 0.3, blush: 0.4, lean: 0 },
      light: 'stage',
    }),
    closeUp('lira', {
      at: [230, 590],
      head: 360,
      look: { yaw: 58, pitch: 6 },
      eyes: 'ahead',
      mood: { open: 1.1, smile: 1, gape: 0.6, wide: 1, teeth: 1, brow: 0.6, blush: 0.7, lean: 0 },
      light: 'stage',
    }),
    at(0, 260, sparkle(420, 420, 12, ['#ffffff', '#9fe0ff'], 9, 5)),
    '<path d="M-10 1000H760V1640H-10z" fill="#1a1448"/><path d="M-60 1640V1090Q-60 1000 30 1000H300Q390 1000 390 1090V1640z M410 1640V1090Q410 1000 500 1000H770V1640z" fill="#3a3078" stroke="#6a5fb8" stroke-width="9"/>',
  );

export const forHer = inFolder('pack/chapter9/forHer', {
  question: whole(question),
  caught: whole(caught),
  shares: whole(shares),
  halfway: whole(halfway),
  catches: whole(catches),
  watches: whole(watches),
});
