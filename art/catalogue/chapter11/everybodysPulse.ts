/** Halden's route, before they drive to the final: he counts all of them, and forgets to count one. */
import { inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { hurtHand } from './machineFive';
import { house } from './newAddress';

const evening = { rim: '#ffe0b0', air: '#c88a90', strength: 0.16 };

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
      wrist: [210, 900],
      angle: -12,
      arm: 150,
      long: 210,
      light: evening,
    }),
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
    closeHand('lira', { hold: 'offer', wrist: [300, 880], angle: -10, arm: 168, long: 230, light: evening }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'rest',
      wrist: [500, 800],
      angle: 160,
      arm: -30,
      long: 220,
      light: evening,
    }),
  );

export const everybodysPulse = inFolder('pack/chapter11/bg_7/pulse', {
  twoMen: whole(twoMen),
  her: whole(() => her()),
  forgets: piece([200, 240, 400, 360], () =>
    her({ gaze: [0, 0], blush: 1, open: 0.95, frown: -1, brow: 0.5 }),
  ),
});
