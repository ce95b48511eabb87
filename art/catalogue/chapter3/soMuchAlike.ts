/** Episode 2: somebody has said that they are alike, and both object. */
import { focusLines } from '#art/kit/effects/lines';
import { HEIGHT, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { flood, stack } from '#art/kit/shapes';
import type { Catalogue } from '#art/picture';

/** The same on both. */
const cross: Partial<Expression> = {
  open: 0.95,
  frown: 1.2,
  brow: -0.2,
  smile: -0.8,
  lean: 0,
  wry: 0,
  gape: 0.6,
  teeth: 1,
  blush: 0.7,
};

export const soMuchAlike: Catalogue = {
  'pack/chapter3/bg_2/alike.png': whole(() =>
    stack(
      flood(WIDTH, HEIGHT, '#ffb04a', '#e8503a'),
      focusLines(WIDTH, HEIGHT, [375, 460], '#fff0c0', 0.6),
      closeUp('mirela', {
        at: [556, 420],
        head: 390,
        look: { yaw: 42, pitch: -2, tilt: -6 },
        eyes: 'ahead',
        mood: cross,
        light: 'room',
      }),
      closeUp('lira', {
        at: [190, 450],
        head: 370,
        facing: 'right',
        look: { yaw: -42, pitch: 2, tilt: 6 },
        eyes: 'ahead',
        mood: cross,
        light: 'room',
      }),
    ),
  ),
};
