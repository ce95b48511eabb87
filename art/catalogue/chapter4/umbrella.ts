/** Episode 2: she knows the umbrella before she dares to look up. */
import { glow } from '#art/kit/light';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { rolledUp } from '#art/kit/things/umbrella';
import { type Catalogue, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const officer = { wearing: 'officer', light: 'day' } as const;

export const herUmbrella: Catalogue = {
  'pack/chapter4/bg_2/umbrella.png': picture(WIDTH, HEIGHT, () =>
    stack(
      distant(place('shoppingStreet', { width: WIDTH, height: HEIGHT, time: 'day', at: [1500, 812] }), 5),
      // His head is above the picture.
      person('halden', {
        ...officer,
        stance: 'standing',
        seen: 'front',
        at: [390, 2290],
        height: 2760,
        bottom: HEIGHT,
      }),
      glow(400, 600, 420, '#fff0d0', 0.5),
      at(392, 630, rolledUp('#e03a2c'), 1.02, 12),
      closeHand('halden', { ...officer, hold: 'clasp', wrist: [322, 800], angle: -74, long: 250 }),
    ),
  ),
};
