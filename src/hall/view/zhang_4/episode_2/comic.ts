/** The comic of episode 2: fire against ice, without a word. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { shows, sways } from '#game/common/kit/tracks';
import { pack2, strips4 } from '../chapter4';
import { MainbgView1, MainbgView2 } from './pages';

const strip: StripScript = {
  ...strips4,
  panels: {
    302: {
      art: [
        image('waits', { x: 25, skin: pack2('man1.png') }),
        image('burns', { x: 25, skin: pack2('man2.png') }),
        panel(
          { x: 22, y: 1034, width: 706, height: 1184 },
          image({ skin: pack2('mainbg3.png') }),
          image('lines', { ...centred, x: 351, y: 589, skin: pack2('xian2.png') }),
          image('fire', { ...centred, x: 410, y: 594, skin: pack2('huobg.png') }),
          image({ x: 110, y: 564, skin: pack2('role2.png') }),
        ),
        animation('turns', { burns: { visible: shows(1) } }),
        animation('pulses', { lines: { scale: sways(0.99, 1, 10) } }),
        animation('trembles', {
          fire: {
            x: [
              [0, 412],
              [1, 408],
              [2, 410],
              [5, 410],
            ],
            y: [
              [0, 594],
              [3, 592],
              [4, 596],
              [5, 594],
            ],
          },
        }),
      ],
      cues: [
        { line: 0.5, plays: 'turns' },
        { line: 0.5, plays: 'pulses', loops: true, stays: true },
        { line: 0.5, plays: 'trembles', loops: true, stays: true },
        { line: -0.2, sound: 18, isOnce: true },
      ],
    },
    303: {
      art: [
        ...stack(0, [pack2('man3_1.png'), 0], [pack2('man3_2.png'), 1293]),
        ...stack(13, [pack2('xian3_1.png'), -2], [pack2('xian3_2.png'), 1275]),
      ],
      cues: [{ line: 0.5, sound: 19, isOnce: true }],
    },
    304: {
      art: [
        image({ x: 23, skin: pack2('man4.png') }),
        image(
          'hand',
          { x: 47, y: 1600, skin: pack2('man4_1.png') },
          image({ x: 214, y: 96, skin: pack2('xian4.png') }),
        ),
      ],
      follows: [{ part: 'hand', by: 1, min: 1140, max: 1600, line: 0.2 }],
      // He snaps his fingers where the hand has come to rest.
      cues: [{ line: 0.2, at: 460, sound: 13 }],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2],
  turns: [{ at: 306 }],
};
