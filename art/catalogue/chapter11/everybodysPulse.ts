/** Halden's route, before they drive to the final: he counts all of them, and forgets to count one. */
import { inFolder, piece, whole } from '#art/kit/moment';
import { cat } from '#art/kit/people/cat';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { hurtHand } from './machineFive';
import { house } from './newAddress';

const evening = { rim: '#ffe0b0', air: '#c88a90', strength: 0.16 };

/** The queue begins here. */
const table = (): Drawing =>
  stack(
    surface(path('-30,1110! 780,1110! 780,1700! -30,1700!'), dyed('#b8784e'), { depth: 16 }),
    at(590, 1590, cat(), 0.86),
  );

/** One looks at the window, the other one at the clock. */
const twoMen = (): Drawing =>
  stack(
    house(),
    closeUp('teoric', {
      wearing: 'club',
      at: [560, 370],
      head: 370,
      look: { yaw: -44, pitch: 6, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0, lean: 0, frown: 0.1, brow: 0.2, blush: 0.3 },
      light: evening,
    }),
    closeUp('halden', {
      wearing: 'private',
      at: [200, 400],
      head: 370,
      facing: 'right',
      look: { yaw: 44, pitch: 12, tilt: -3 },
      eyes: 'ahead',
      mood: { open: 0.85, smile: 0, lean: 0, frown: 0.2, brow: 0.3 },
      light: evening,
    }),
    hurtHand(560, 850, 190, evening),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [246, 880],
      angle: -8,
      arm: 150,
      long: 270,
      light: evening,
    }),
    table(),
  );

/** Two fingers on her wrist, and no number. */
const her = (his: Partial<Expression> = {}): Drawing =>
  stack(
    house(),
    closeUp('halden', {
      wearing: 'private',
      at: [410, 390],
      head: 430,
      look: { yaw: 10, pitch: -8, tilt: -4 },
      mood: { open: 0.8, smile: 0.1, lean: 0, frown: -0.4, brow: 0.2, gaze: [0.2, 0.9], ...his },
      light: evening,
    }),
    closeHand('lira', { hold: 'offer', wrist: [330, 880], angle: -6, arm: 166, long: 230, light: evening }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'rest',
      wrist: [486, 830],
      angle: 172,
      arm: 26,
      long: 240,
      left: true,
      light: evening,
    }),
    table(),
  );

export const everybodysPulse = inFolder('pack/chapter11/bg_7/pulse', {
  twoMen: whole(twoMen),
  her: whole(() => her()),
  forgets: piece([200, 240, 400, 360], () =>
    her({ gaze: [0, 0], blush: 1, open: 0.95, frown: -1, brow: 0.5 }),
  ),
});
