/** Episode 1: everybody looks at a screen, and he has turned his chair round. */
import { glow } from '#art/kit/light';
import { behind, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { at, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';

/** Its back is before him. */
const chair = (): Drawing =>
  surface(
    path(
      '150,800 176,744 250,728 390,722 530,728 604,744 630,800 668,1040 694,1300 600,1700! 180,1700! 86,1300 112,1040',
    ),
    dyed('#3c3868'),
    {
      depth: 26,
      more: '<path d="M196 730Q150 1000 210 1700M584 730Q630 1000 570 1700" fill="none" stroke="#6ac0dc" stroke-width="34"/><path d="M270 860Q390 840 510 860" fill="none" stroke="#211d44" stroke-width="12" stroke-linecap="round"/>',
    },
  );

export const wrongWayRound: Catalogue = {
  'pack/chapter3/bg_1/wrongWayRound.png': whole(() =>
    stack(
      behind('cafe', 6, { time: 'day', at: [1500, 780], zoom: 1.5 }),
      glow(380, 380, 460, '#ffd8a0', 0.5),
      closeUp('varen', {
        wearing: 'modern',
        at: [390, 330],
        head: 262,
        look: { yaw: 6, pitch: -4, tilt: 9 },
        eyes: 'reader',
        mood: { open: 0.78, smile: 0.7, lean: 0.3, frown: -0.4, brow: 0.3, blush: 0.3 },
        held: at(-10, 120, chair(), 1.02),
        reach: [
          { to: [296, 838], hold: 'rest', angle: 45 },
          { to: [480, 838], hold: 'rest', angle: 155 },
        ],
        light: 'room',
        bottom: 1000,
      }),
    ),
  ),
};
