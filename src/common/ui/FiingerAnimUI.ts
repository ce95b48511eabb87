/** Shows where to tap: a ring that breathes, and a finger on it where the scene wants one. Taps fall through. */
import { animation, image, layout } from '#engine';

export class FiingerAnimUI extends layout(
  image('ring', { x: 65, y: 65, anchorX: 0.5, anchorY: 0.5, skin: 'pack/common/guangquan.png' }),
  image('finger', { x: 47, y: 60, skin: 'pack/common/finger.png', visible: false }),
  animation('ani1', {
    ring: {
      scale: [
        [0, 1],
        [15, 0.95],
        [30, 1],
      ],
      alpha: [
        [0, 1],
        [15, 0.8],
        [30, 1],
      ],
    },
    finger: {
      y: [
        [0, 60],
        [15, 45],
        [30, 60],
      ],
    },
  }),
) {}
