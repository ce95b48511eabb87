/** Episode 2: he puts his arm before her, and she looks past him. */
import { behind, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import type { Catalogue } from '#art/picture';

export const behindHim: Catalogue = {
  'pack/chapter4/bg_2/behindHim.png': whole(() =>
    stack(
      behind('shoppingStreet', 6, { time: 'day', at: [1900, 780], zoom: 1.5 }),
      closeUp('lira', {
        at: [540, 450],
        head: 280,
        look: { yaw: 8, tilt: 12 },
        mood: { open: 1.15, brow: 0.5, frown: -0.9, smile: -0.5, lean: 0, gape: 0.25 },
        light: 'day',
      }),
      closeUp('varen', {
        wearing: 'modern',
        at: [230, 370],
        head: 320,
        look: { yaw: -10, pitch: -3 },
        mood: { open: 0.8, frown: 0.8, brow: -0.2, smile: -0.4, lean: 0 },
        reach: [undefined, { to: [640, 740], hold: 'open', angle: 6 }],
        light: 'day',
      }),
    ),
  ),
};
