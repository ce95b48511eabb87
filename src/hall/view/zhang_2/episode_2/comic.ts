/** A lamp that blinks, a magazine read by a flame, and steps in the hall. */
import { animation, image, panel } from '#engine';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { pack2, strips2 } from '../chapter2';
import { MainbgView1, MainbgView2, MainbgView3 } from './pages';

const picture = (name: string) => stack(25, [pack2(name), 0]);

export const comic: ComicScript = {
  pages: [MainbgView1, MainbgView2, MainbgView3],
  turns: [{ at: 6 }, { at: 12 }],
  strip: {
    ...strips2,
    overlap: 0,
    panels: {
      4: {
        art: [
          ...picture('long1.png'),
          image('lamp', { x: 593, y: 856, ...centred, skin: pack2('light.png') }),
          // Twice, and twice again.
          animation('blinks', {
            lamp: {
              alpha: [
                [0, 1],
                [5, 0.15],
                [10, 1],
                [15, 0.15],
                [20, 1],
                [56, 1],
              ],
            },
          }),
        ],
        cues: [{ line: 1, plays: 'blinks', loops: true }],
        bubbles: [
          [349, 42, 0.5, 1],
          [400, 748, 0.5, 1, { voice: 3 }],
          [507, 1651, 0.5, 0, { voice: 4, line: 0.8 }],
        ],
      },
      9: {
        art: [...picture('long2.png'), image('beam', { x: 260, y: 2270, skin: pack2('lightlong.png') })],
        follows: [{ part: 'beam', at: 2270, line: 1, by: 0.6, min: 1760, max: 2270 }],
        bubbles: [[520, 226, 0.3, 0]],
      },
      15: {
        art: [
          ...picture('long3.png'),
          // The gap under her door.
          panel(
            { x: 30, y: 575, width: 669, height: 142 },
            image('steps', { x: -750, skin: pack2('long22.png') }),
          ),
        ],
        follows: [{ part: 'steps', axis: 'x', at: 575, line: 0.75, by: -1.6, min: -750, max: 750 }],
        bubbles: [[228, 203, 0.5, 1]],
      },
      16: {
        art: picture('long4.png'),
        bubbles: [
          [244, 36, 0.5, 1, { voice: 12 }],
          [181, 1067, 0.5, 1],
          [468, 1459, 0.5, 0, { voice: 11, line: 0.8 }],
        ],
      },
    },
  },
};
