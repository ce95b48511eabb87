/** Episode 2: she knows the umbrella before she dares to look up. */
import { distant } from '#art/kit/people/draw/paint';
import { lit } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { rolledUp } from '#art/kit/things/umbrella';
import { type Catalogue, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

export const herUmbrella: Catalogue = {
  'pack/chapter4/bg_2/umbrella.png': picture(WIDTH, HEIGHT, () =>
    stack(
      distant(
        at(
          -20,
          -20,
          place('shoppingStreet', { width: WIDTH + 40, height: HEIGHT + 40, time: 'day', at: [1500, 812] }),
        ),
        5,
      ),
      // His head is above the picture.
      lit(
        person('halden', {
          wearing: 'officer',
          stance: 'standing',
          seen: 'front',
          at: [390, 2290],
          height: 2760,
          bottom: HEIGHT,
          held: at(376, 630, rolledUp('#e03a2c'), 0.98, 12),
          reach: [{ to: [330, 690], hold: 'clasp', angle: -60 }],
        }),
        'day',
        1,
      ),
    ),
  ),
};
