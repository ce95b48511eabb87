/** Episode 1: his arm lies round her neck, and he doesn't dare to be heavy. */
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const light = { rim: '#ffffff', air: '#bfe4e0', strength: 0.14 };

interface Faces {
  his?: Partial<Expression>;
  her?: Partial<Expression>;
}

const captain = (mood: Partial<Expression> = {}): Drawing =>
  at(
    486,
    372,
    closeUp('teoric', {
      wearing: 'withoutCoat',
      at: [0, 0],
      head: 350,
      look: { yaw: -26, pitch: -8, tilt: -4 },
      mood: {
        smile: 0.1,
        lean: 0,
        open: 0.6,
        frown: -0.6,
        brow: 0.3,
        blush: 0.6,
        gaze: [-0.6, 0.3],
        ...mood,
      },
    }),
    1,
    -9,
  );

const hers = (mood: Partial<Expression> = {}): Drawing =>
  closeUp('lira', {
    at: [196, 570],
    head: 330,
    look: { yaw: 14, pitch: 4, tilt: -5 },
    mood: { smile: 0.1, lean: 0, open: 0.9, frown: 0.3, brow: 0.2, blush: 0.4, ...mood },
  });

/** It comes over her shoulder from behind, so its upper end is a bend. */
const BEND = 'Q92 664 166 656Q236 654 258 716';
export const arm = (): Drawing =>
  stack(
    inside(
      `M-20 1100V740L66 736${BEND}V1100z`,
      closeHand('teoric', {
        wearing: 'withoutCoat',
        hold: 'hanging',
        wrist: [104, 850],
        angle: 92,
        arm: -72,
        long: 180,
      }),
    ),
    `<path d="M76 730Q92 664 166 656Q210 654 230 664" fill="none" stroke="#3c4660" stroke-width="4" stroke-linecap="round"/>`,
  );

const carrying = ({ his, her }: Faces = {}): Drawing =>
  stack(
    distant(
      at(
        -40,
        -40,
        place('corridor', { width: WIDTH + 80, height: HEIGHT + 80, time: 'day', at: [1000, 800] }),
      ),
      8,
    ),
    lit(stack(captain(his), hers(her), at(-42, 116, arm(), 0.92)), light, 1),
  );

export const sixSteps = inFolder('pack/chapter11/bg_1/steps', {
  leans: whole(() => carrying()),
  laughs: piece([60, 410, 290, 320], () => carrying({ her: { smile: 0.9, gape: 0.5, frown: -0.3 } })),
});
