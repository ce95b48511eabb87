/** Episode 2: the sun goes down, and nobody is in a hurry. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, stack } from '#art/kit/shapes';
import { zinpa } from '#art/kit/things/zinpa';
import type { Drawing } from '#art/picture';

const town = (): Drawing => behind('chengdu', 6, { time: 'dusk', at: [1800, 800], zoom: 1.25 });

/** It tastes as if one had lost already. */
const can = (): Drawing =>
  stack(
    town(),
    closeUp('varen', {
      wearing: 'modern',
      at: [450, 380],
      head: 380,
      look: { yaw: 30, pitch: -14, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.6, squint: 0.4, smile: -0.5, lean: 0.5, frown: 0.3, brow: 0.2, wry: 0.7 },
      held: at(170, 604, zinpa(), 1.8, -6),
      reach: [{ to: [176, 712], hold: 'clasp', angle: -80 }],
      light: 'dusk',
    }),
  );

/** He has stopped, and looks at her for a long time. */
const stopped = (hers: Partial<Expression> = {}, his: Partial<Expression> = {}): Drawing =>
  stack(
    town(),
    glow(390, 420, 460, '#ffd08a', 0.8),
    closeUp('varen', {
      wearing: 'modern',
      at: [520, 350],
      head: 370,
      look: { yaw: 40, pitch: -12, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.76, smile: 0.5, lean: 0, frown: -0.7, brow: 0.3, blush: 0.5, ...his },
      light: { rim: '#ffc27a', air: '#ff8a5a', strength: 0.3, left: true },
    }),
    closeUp('lira', {
      at: [210, 470],
      head: 350,
      facing: 'right',
      look: { yaw: -40, pitch: 10, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 1, smile: 0.1, lean: 0, frown: -0.6, brow: 0.5, blush: 0.7, ...hers },
      light: 'dusk',
    }),
  );

export const longWayHome = inFolder('pack/chapter3/bg_2/home', {
  can: whole(can),
  stopped: whole(() => stopped()),
  // Somebody should watch the road.
  away: piece([90, 380, 260, 240], () => stopped({ gaze: [-1, 0.5], open: 0.8, blush: 1, smile: -0.1 })),
});
