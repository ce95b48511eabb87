/** A curtain burns, a vase is emptied. */
import { animation, image } from '#engine';
import type { ComicScript } from '#game/common/comic/Comic';
import { goes } from '#game/common/kit/tracks';
import { strips1 } from '../chapter1';
import { MainbgView1, MainbgView2, pack } from './pages';

export const comic: ComicScript = {
  pages: [MainbgView1, MainbgView2],
  strip: {
    ...strips1,
    isBright: true,
    panels: {
      152: { x: 22, cues: [{ line: 0.8, sound: 46, isOnce: true }], bubbles: [[539, 1119, 0.5, 0.5]] },
      153: {
        x: 22,
        cues: [
          { line: 0.9, sound: 47, isOnce: true },
          { at: 370, line: 0.9, plays: 'rises' },
        ],
        bubbles: [[176, 782, 0.5, 1, { line: 0.7 }]],
        // What is left of the fire rises out of the panel.
        art: [
          image('steam', { x: 145, alpha: 0, skin: pack('wu') }),
          animation('rises', {
            steam: {
              y: goes(370, -770, 72),
              alpha: [
                [0, 0],
                [12, 1],
                [36, 1],
                [48, 0],
              ],
            },
          }),
        ],
      },
    },
  },
  turns: [{ at: 156 }],
};
