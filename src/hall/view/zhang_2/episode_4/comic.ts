/** A door that opens on somebody, two men who look at her, and two nurses who draw conclusions. */
import { animation, image } from '#engine';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack4, strips2 } from '../chapter2';
import { MainbgView1, MainbgView2 } from './pages';

const picture = (name: string) => stack(25, [pack4(name), 0]);

export const comic: ComicScript = {
  pages: [MainbgView1, MainbgView2],
  turns: [{ at: 11 }],
  turnsAtOnce: true,
  strip: {
    ...strips2,
    overlap: 0,
    panels: {
      6: {
        art: picture('long1.png'),
        bubbles: [
          [442, 318, 1, 1],
          [184, 817, 0.5, 1, { voice: 5 }],
          [249, 1285, 0.5, 0, { voice: 6 }],
          [564, 1090, 0.5, 0],
        ],
      },
      7: {
        art: [
          ...picture('long2.png'),
          image('eyes', { x: 25, y: -50, skin: pack4('long22.png') }),
          image('kind', { x: 340, y: 1114, ...centred, skin: pack4('rolebg1.png') }),
          image('unkind', { x: 340, y: 1114, ...centred, skin: pack4('rolebg2.png') }),
          animation('darkens', { kind: { alpha: goes(1, 0, 12) }, unkind: { alpha: goes(0, 1, 12) } }),
        ],
        cues: [{ line: 0.6, at: 1114, plays: 'darkens' }],
        follows: [{ part: 'eyes', line: 0.8, by: 0.3, min: -143, max: -50 }],
      },
      8: {
        art: picture('long3.png'),
        bubbles: [
          [466, 250, 0.5, 0.5],
          [535, 1129, 0.6, 1],
          [234, 1327, 0.5, 0, { voice: 8 }],
        ],
      },
      9: {
        art: picture('long4.png'),
        bubbles: [
          [456, 512, 0, 1],
          [241, 766, 0.8, 1, { voice: 7 }],
          [362, 1319, 0.3, 1, { voice: 9 }],
        ],
      },
      10: {
        art: picture('long5.png'),
        bubbles: [
          [460, 197, 0.8, 1],
          [278, 815, 0.5, 1],
          [486, 1275, 0.2, 1, { line: 0.8 }],
        ],
      },
      13: {
        art: picture('long6.png'),
        bubbles: [
          [249, 92, 0.2, 1, { voice: 13 }],
          [190, 735, 0.5, 1],
          [560, 850, 0.5, 1],
          [337, 1250, 1, 0],
          [560, 1670, 0.5, 0, { voice: 14 }],
          [161, 2093, 0.5, 0],
          [430, 2779, 0.5, 0, { line: 0.8 }],
        ],
      },
    },
  },
};
