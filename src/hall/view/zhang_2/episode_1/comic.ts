/** A guest is pushed out of the door, and gets an umbrella. */
import type { ComicScript } from '#game/common/comic/Comic';
import { stack } from '#game/common/kit/parts';
import { pack1, strips2 } from '../chapter2';
import { MainbgView1, MainbgView2 } from './pages';

const picture = (name: string) => stack(25, [pack1(name), 0]);

export const comic: ComicScript = {
  pages: [MainbgView1, MainbgView2],
  turns: [{ at: 15 }],
  strip: {
    ...strips2,
    speaksOnce: true,
    panels: {
      11: {
        art: picture('long1.png'),
        bubbles: [
          [410, -13, 0.5, 0.5, { sound: 12 }],
          [463, 710, 0.5, 1],
          [360, 1913, 0.5, 1, { voice: 0 }],
          [454, 2560, 0.5, 0],
        ],
      },
      12: {
        art: picture('long2.png'),
        bubbles: [
          [403, 403, 0.3, 1, { voice: 1 }],
          [539, 1151, 0.7, 1, { line: 0.85 }],
        ],
      },
      16: {
        art: picture('long3.png'),
        cues: [{ line: 0.8, at: 264, sound: 4 }],
        bubbles: [
          [355, 949, 0.5, 0.5, { sound: 6 }],
          [289, 1744, 0.2, 1, { voice: 2 }],
          [491, 2328, 0.9, 0],
          [295, 3019, 0.8, 1],
        ],
      },
      17: { art: picture('long4.png') },
      18: { art: picture('long5.png') },
    },
  },
};
