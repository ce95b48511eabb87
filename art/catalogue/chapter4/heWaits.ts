/** Episode 3: two ices could not wait for her. He could. */
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { ice, trafficLight } from './crossing';

const [WIDTH, HEIGHT] = [750, 1624];

/**
 * The street is drawn 40 larger than the frame and moved back by 20, which leaves a spare margin
 * on every side. The ices and the hands are placed separately: each clasp lies about 15 inward and
 * 20 to 26 below its ice, so they must be moved together.
 */
const atTheCrossing = (mood: Partial<Expression>): Drawing =>
  stack(
    distant(
      stack(
        at(
          -20,
          -20,
          place('shoppingStreet', { width: WIDTH + 40, height: HEIGHT + 40, time: 'day', at: [1950, 812] }),
        ),
        at(104, 330, trafficLight(true), 0.62),
      ),
      4,
    ),
    glow(390, 480, 480, '#fff2cc', 0.5),
    person('varen', {
      wearing: 'modern',
      stance: 'standing',
      seen: 'front',
      look: { yaw: 6, pitch: 2, tilt: 3 },
      mood,
      at: [390, 2440],
      height: 2240,
      bottom: HEIGHT,
      held:
        at(246, 900, modelled(ice('#bfe8d8'), 0.6), 1.5, -8) +
        at(540, 894, modelled(ice('#ffc0cc'), 0.6), 1.5, 9),
      reach: [
        { to: [262, 926], hold: 'clasp', angle: -80 },
        { to: [526, 920], hold: 'clasp', angle: -100 },
      ],
    }),
  );

const waiting = { open: 0.8, smile: 0.2, lean: 0 };

/**
 * The smile is a patch from x 240 to 540 and y 230 to 510, centred on his x of 390. The two moods
 * may differ in the face alone, since a change outside that rectangle would not be carried over.
 */
export const heWaits: Catalogue = {
  'pack/chapter4/bg_3/waits.png': picture(WIDTH, HEIGHT, () => atTheCrossing(waiting)),
  'pack/chapter4/bg_3/couldWait.png': patch(
    picture(WIDTH, HEIGHT, () => atTheCrossing({ open: 0.72, smile: 0.8, frown: -0.7, lean: 0, blush: 0.5 })),
    240,
    230,
    300,
    280,
  ),
};
