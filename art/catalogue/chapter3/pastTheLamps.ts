/** Episode 2: behind the last lamp he lights the way himself, and walks where nobody has been for long. */
import { flame } from '#art/kit/effects/lines';
import { glow, lamplight } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { streetLamp } from '#art/kit/outdoors/street';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { lit } from '../album/story/backdrop';

/** The flame is between them. */
const FLAME = [366, 684] as const;
const fire = { rim: '#ffb45a', air: '#3a2a7c', strength: 0.55 };

interface Moment {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  isOut?: boolean;
  holds?: boolean;
}

/** The last one, far behind them. */
const lamp = (isOut = false): Drawing =>
  distant(at(74, 720, streetLamp(isOut ? '#5a5478' : '#fff6d8', false), 1.6), 2);

const walking = ({ his, hers, isOut, holds }: Moment = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#0b0926', '#1c1440'),
    lamp(isOut),
    closeUp('varen', {
      wearing: 'modern',
      at: [545, 428],
      head: 350,
      look: { yaw: 24, pitch: -8, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0.35, lean: 0, frown: -0.6, brow: 0.2, blush: 0.3, ...his },
      light: { ...fire, left: true },
    }),
    closeUp('lira', {
      at: [182, 524],
      head: 330,
      facing: 'right',
      look: { yaw: -30, pitch: 4, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 1, smile: 0.1, lean: 0, frown: -0.5, brow: 0.4, blush: 0.5, ...hers },
      reach: [undefined, holds ? { to: [556, 1262], hold: 'tug', angle: -8 } : undefined],
      light: fire,
    }),
    inside(
      'M250 500H750V1100Q640 1236 500 1200L390 1080L300 900z',
      closeHand('varen', {
        wearing: 'modern',
        hold: 'point',
        wrist: [430, 856],
        angle: -102,
        arm: 74,
        long: 180,
        light: { ...fire, left: true },
      }),
    ),
    // the night begins where his light ends
    lit(FLAME, 1000, '#1a1250', '#b48aa4'),
    isOut ? '' : glow(146, 196, 250, '#ffd890', 0.85),
    holds ? lamplight(570, 1290, 110, 0.5) : '',
    lamplight(FLAME[0], FLAME[1] - 20, 420, 0.9),
    at(FLAME[0], FLAME[1], flame(110)),
  );

export const pastTheLamps: Catalogue = inFolder('pack/chapter3/bg_2/flame', {
  flame: whole(() => walking()),
  // Somebody is there.
  glad: piece([130, 470, 200, 220], () =>
    walking({ hers: { smile: 1, open: 0.85, blush: 0.9, frown: -0.5 } }),
  ),
  holds: piece([120, 930, 520, 694], () => walking({ holds: true })),
  softly: piece([420, 380, 230, 240], () =>
    walking({ his: { smile: 0.8, open: 0.7, blush: 0.8, brow: 0.4 } }),
  ),
  dark: piece([0, 0, 400, 480], () => walking({ isOut: true })),
});
