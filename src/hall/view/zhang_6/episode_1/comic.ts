/** The comic of episode 1: a small light takes away one memory after the other, until somebody kicks in a door. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { stack } from '#game/common/kit/parts';
import { goes, grows, shows } from '#game/common/kit/tracks';
import { pack1, strips6 } from '../chapter6';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

const strip: StripScript = {
  ...strips6,
  panels: {
    203: {
      art: stack(25, [pack1('long1.png'), 0]),
      bubbles: [
        [326, -40, 0.5, 0.5],
        [444, 854, 0.5, 1],
        [397, 1761, 0.7, 1],
        [233, 2576, 0.5, 0.5],
      ],
    },
    207: {
      art: [
        image({ skin: pack1('long2.png') }),
        image(
          'near',
          { y: 516, skin: pack1('long2_1.png') },
          image('pop5', { x: 561, y: 317, anchorX: 0.6, anchorY: 1, skin: pack1('POP05.png') }),
        ),
        image(
          'nearer',
          { y: 516, skin: pack1('long2_2.png') },
          image('pop6', { x: 482, y: 231, anchorX: 0.5, anchorY: 1, skin: pack1('POP06.png') }),
          image('pop7', { x: 233, y: 776, anchorX: 0.4, skin: pack1('POP07.png') }),
        ),
        animation('trembles', { near: { visible: shows(1) }, pop5: grows(12) }),
        animation('looksAway', { nearer: { visible: shows(1) }, pop6: grows(12) }),
        animation('asks', { pop7: grows(12) }),
        animation('fallsSilent', { pop6: { scale: goes(1, 0, 1) }, pop7: { scale: goes(1, 0, 1) } }),
      ],
      hold: {
        edge: 'foot',
        swipes: [{ plays: 'trembles' }, { plays: 'looksAway' }, { plays: 'asks', voice: 30 }],
      },
      covered: { plays: 'fallsSilent' },
    },
    209: {
      art: stack(25, [pack1('long3.png'), 0]),
      bubbles: [
        [228, -1, 0.5, 0.5, { voice: 32 }],
        [222, 740, 0.5, 0.5, { voice: 33 }],
        [249, 1326, 0.2, 1, { voice: 34 }],
      ],
    },
    213: {
      art: stack(0, [pack1('long4.png'), 0]),
      bubbles: [
        [292, 621, 0.6, 1],
        [485, 1590, 0.5, 1],
        [323, 2387, 0.4, 1],
      ],
    },
    214: {
      art: stack(25, [pack1('long5.png'), 0]),
      bubbles: [
        [439, 874, 0.6, 1],
        [519, 1934, 0.6, 1],
        [131, 2484, 0.2, 0],
        [332, 3053, 1, 1],
        [553, 3205, 0.8, 0, { line: 0.7 }],
      ],
    },
    218: {
      art: stack(0, [pack1('long6.png'), 0]),
      bubbles: [
        [479, 144, 0.7, 1],
        [407, 905, 0.4, 1],
        [510, 1264, 0.5, 0.5],
        [225, 1724, 0.3, 1],
        [505, 2366, 0.7, 0],
        [295, 2814, 0.4, 1, { voice: 36, music: 5 }],
        [404, 3481, 0.2, 0],
      ],
    },
    219: {
      art: stack(25, [pack1('long7.png'), 0]),
      bubbles: [
        [288, 117, 0.3, 1, { voice: 37 }],
        [217, 1044, 0, 0],
        [510, 1420, 0.2, 1, { voice: 44 }],
        [592, 2381, 0.7, 1],
      ],
    },
    220: { art: stack(0, [pack1('long8.png'), 0]) },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 205 }, { at: 211 }, { at: 216 }],
};
