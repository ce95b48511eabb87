/** The comic of episode 1: a walk home in two strips, the second one with a flash of insight. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { stack } from '#game/common/kit/parts';
import { shows, sways } from '#game/common/kit/tracks';
import { pack1, strips4 } from '../chapter4';
import { MainbgView1, MainbgView2 } from './pages';

const strip: StripScript = {
  ...strips4,
  panels: {
    143: {
      art: stack(25, [pack1('long1.png'), 0]),
      bubbles: [
        [386, 169, 0.55, 1, { voice: 14 }],
        [136, 998, 0.35, 1],
        [370, 1373, 0.6, 0, { voice: 3 }],
      ],
    },
    144: {
      art: stack(0, [pack1('long2.png'), 0]),
      bubbles: [
        [625, 102, 0.5, 1],
        [123, 555, 0.5, 0.5],
        [249, 1603, 0, 0, { line: 1 }],
      ],
    },
    161: { art: stack(25, [pack1('long3.png'), 0]), bubbles: [[211, 875, 0.5, 0.5]] },
    162: {
      art: [
        ...stack(0, [pack1('long4.png'), 0]),
        image('speed', { y: 1840, skin: pack1('speedline.png') }),
        image({ x: 48, y: 2088, skin: pack1('people2.png') }),
        animation('runs', { speed: { y: sways(1840, 1842, 24) } }),
      ],
      cues: [{ line: 1, plays: 'runs', loops: true }],
      bubbles: [
        [384, -7, 0.5, 0.5, { voice: 15 }],
        [490, 917, 0.5, 1],
        [357, 1809, 0.5, 0.5, { voice: 7 }],
        [263, 2720, 0.5, 0.5],
      ],
    },
    163: {
      art: [
        ...stack(25, [pack1('long5.png'), 0]),
        image('lightning', { x: 611, y: 535, skin: pack1('shandian.png') }),
        image('struck', { x: 428, y: 570, skin: pack1('pepple1.png') }),
        animation('dawns', {
          lightning: {
            alpha: [
              [0, 0],
              [5, 1],
              [7, 0],
              [12, 1],
              [14, 0],
            ],
          },
          struck: { visible: shows(1) },
        }),
      ],
      cues: [{ line: 0.1, plays: 'dawns' }],
      bubbles: [
        [218, 208, 0.5, 0.5, { voice: 8 }],
        [290, 643, 0.5, 0.5],
        [408, 1154, 0.5, 1, { voice: 10 }],
        [171, 1421, 0.7, 0],
        [421, 1763, 0.5, 0.5, { voice: 11 }],
        [144, 2225, 0.5, 0.5],
        [228, 2537, 0.5, 0.5],
        [474, 3040, 0.6, 0, { voice: 12 }],
      ],
    },
    164: {
      art: stack(25, [pack1('long6.png'), 0]),
      bubbles: [
        [403, 22, 0.5, 0.5],
        [388, 1984, 0.8, 0, { line: 1 }],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2],
  turns: [{ at: 146 }],
};
