/** The comic of episode 1: three strips between four pages, with their bubbles and the cues of their voices. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { shows } from '#game/common/kit/tracks';
import { pack1, strips5 } from '../chapter5';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

/** A word on a plate, centred where it lands. */
const plate = <const N extends number>(n: N, x: number, y: number) =>
  image(`txtbg${n}`, { x, y, ...centred, skin: pack1(`txtbg${n}.png`) });

const strip: StripScript = {
  ...strips5,
  panels: {
    202: {
      art: stack(25, [pack1('long1_1.png'), 0], [pack1('long1_2.png'), 1814]),
      bubbles: [
        [382, 57, 0.85, 1, { voice: 1 }],
        [218, 649, 0, 0, { voice: 2 }],
        [422, 1815, 0.5, 0.5, { voice: 3 }],
        [203, 2205, 0.5, 0.5],
      ],
    },
    203: {
      art: stack(25, [pack1('long2.png'), 0]),
      bubbles: [
        [334, 44, 0.9, 1, { voice: 4 }],
        [498, 403, 0.5, 0, { voice: 5 }],
        [449, 978, 0, 0.5],
        [330, 1485, 0.9, 1, { voice: 6 }],
        [366, 1886, 0.3, 0, { voice: 7 }],
      ],
    },
    210: {
      art: stack(25, [pack1('long3_1.png'), 0], [pack1('long3_2.png'), 1176]),
      bubbles: [
        [167, -95, 0.5, 0.5, { effect: 28 }],
        [486, 623, 0.5, 0.5],
        [193, 1100, 0.5, 0.5, { effect: 29 }],
        [536, 1173, 0.5, 0.5],
        [430, 1483, 0.5, 0.5],
        [208, 2006, 0.5, 0.5, { effect: 30 }],
      ],
    },
    211: {
      art: [
        image({ skin: pack1('long4.png'), x: 25, y: 77 }),
        panel(
          { x: 25, y: 699, width: 700, height: 1008 },
          image({ skin: pack1('rolebg4.png'), x: -1, y: 1 }),
          plate(1, 116, 193),
          plate(2, 209, 161),
          plate(3, 346, 161),
          plate(4, 476, 117),
          plate(5, 593, 165),
        ),
        animation('words', {
          txtbg1: { visible: shows(5) },
          txtbg2: { visible: shows(9) },
          txtbg3: { visible: shows(13) },
          txtbg4: { visible: shows(16) },
          txtbg5: { visible: shows(18) },
        }),
      ],
      // Early enough that a quick finger still sees the last word.
      cues: [{ line: 0.2, plays: 'words', voice: 27 }],
      bubbles: [[213, 160, 0.7, 1, { voice: 26 }]],
    },
    212: {
      art: stack(25, [pack1('long5_1.png'), 0], [pack1('long5_2.png'), 1252]),
      bubbles: [
        [367, 165, 0.3, 1, { voice: 11 }],
        [301, 619, 0.2, 0, { voice: 13 }],
        [288, 1369, 0.6, 1],
        [315, 2464, 0, 0.5, { voice: 15 }],
        [308, 2906, 1, 0.5, { line: 0.8 }],
      ],
    },
    216: { art: stack(25, [pack1('long6.png'), 253]) },
    217: {
      art: stack(25, [pack1('long7_1.png'), 0], [pack1('long7_2.png'), 1020]),
      bubbles: [
        [172, 73, 0.6, 1, { line: 0.66 }],
        [552, 31, 0.6, 1, { line: 0.6, voice: 16 }],
        [215, 363, 0.8, 0, { line: 0.76 }],
        [472, 715, 0.5, 0.5, { line: 0.7, voice: 17 }],
        [279, 1250, 0.7, 1],
        [342, 2224, 0.2, 1, { voice: 18 }],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 205 }, { at: 208 }, { at: 214 }],
};
