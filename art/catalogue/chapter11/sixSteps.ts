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
    250,
    372,
    closeUp('teoric', {
      wearing: 'withoutCoat',
      at: [0, 0],
      head: 350,
      look: { yaw: 26, pitch: -8, tilt: 4 },
      mood: {
        smile: 0.1,
        lean: 0,
        open: 0.6,
        frown: -0.6,
        brow: 0.3,
        blush: 0.6,
        gaze: [0.6, 0.3],
        ...mood,
      },
    }),
    1,
    9,
  );

const hers = (mood: Partial<Expression> = {}): Drawing =>
  closeUp('lira', {
    at: [520, 570],
    head: 330,
    look: { yaw: 14, pitch: 4, tilt: -5 },
    mood: { smile: 0.1, lean: 0, open: 0.9, frown: 0.3, brow: 0.2, blush: 0.4, ...mood },
  });

/** The hand lies on the far shoulder, and the arm comes from `behind` a neck. */
export const arm = (behind: string, slope = 222): Drawing =>
  inside(
    `${behind}V1100H800V500z`,
    closeHand('teoric', {
      wearing: 'withoutCoat',
      hold: 'shoulder',
      left: true,
      wrist: [676, 800],
      angle: 100,
      arm: slope,
      long: 170,
    }),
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
    lit(stack(captain(his), hers(her), arm('M652 500V790L630 825H540')), light, 1),
  );

export const sixSteps = inFolder('pack/chapter11/bg_1/steps', {
  leans: whole(() => carrying()),
  laughs: piece([384, 410, 290, 320], () => carrying({ her: { smile: 0.9, gape: 0.5, frown: -0.3 } })),
});
