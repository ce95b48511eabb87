/** The comic of episode 3: he knocks on her head, and tells her who kept the thunder away. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows } from '#game/common/kit/tracks';
import { pack3, strips8 } from '../chapter8';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

/** How far the panel goes while her head rises from behind the window sill. */
const RISE = 650;

/** For `visible`: it comes, and blinks once. */
const blinks = (from: number): [frame: number, value: boolean][] => [
  [0, false],
  [from, true],
  [from + 2, false],
  [from + 4, true],
];

const strip: StripScript = {
  ...strips8,
  panels: {
    102: {
      art: [
        image({ x: 25, y: 300, skin: pack3('long1.png') }),
        ...stack(0, [pack3('long1_2_1.png'), 1592], [pack3('long1_2_2.png'), 2847]),
        image('pop1', { x: 502, y: 423, anchorX: 0.5, anchorY: 1, skin: pack3('pop01.png') }),
        image('pop2', { x: 213, y: 1245, anchorX: 0.2, skin: pack3('pop02.png') }),
        image('dots', { x: 318, y: 358, skin: pack3('sandian.png') }),
        panel(
          { y: 2740, width: 750, height: 1361 },
          image(
            'head',
            { x: -5, y: 375, skin: pack3('long1_1.png') },
            image('pop3', { x: 281, y: 196, anchorX: 0.3, anchorY: 1, skin: pack3('pop03.png') }),
          ),
        ),
        animation('whispers', {
          pop1: grows(5),
          pop2: grows(5, 25),
          dots: { visible: blinks(15) },
        }),
        animation('calls', { pop3: grows(7) }),
      ],
      follows: [{ part: 'head', line: -0.95, by: 0.5, min: 50, max: 375 }],
      cues: [
        { line: 0.2, plays: 'whispers' },
        { line: -0.95, at: RISE, plays: 'calls' },
      ],
    },
    106: {
      art: stack(25, [pack3('long2_1.png'), 0], [pack3('long2_2.png'), 1098], [pack3('long2_3.png'), 2351]),
      bubbles: [
        [305, 119, 0.3, 1],
        [564, 746, 0.8, 0, { voice: 4 }],
        [281, 1375, 0.6, 1, { voice: 5 }],
        [211, 2167, 0.5, 0.5],
        [441, 2585, 0.7, 1, { voice: 6 }],
        [195, 3311, 0.3, 0],
      ],
    },
    107: {
      art: [
        ...stack(25, [pack3('long3_1.png'), 0], [pack3('long3_2.png'), 1223]),
        image('zero', { x: 328, y: 457, skin: pack3('qipao.png') }),
        image('pop10', { x: 341, y: 186, anchorX: 0.2, anchorY: 1, skin: pack3('pop10.png') }),
        panel(
          { x: 26, y: 2160, width: 695, height: 871 },
          image({ y: 272, skin: pack3('liratou.png') }),
          image('hand', { x: 659, y: 690, anchorX: 0.95, anchorY: 0.75, skin: pack3('hdShou.png') }),
          image('splinters', { x: 92, y: 501, skin: pack3('suipian.png') }),
          image('pop25', { x: 129, y: 447, ...centred, skin: pack3('pop25.png') }),
          image('pop13', { x: 590, y: 309, anchorX: 0.8, anchorY: 1, skin: pack3('pop13.png') }),
        ),
        animation('confesses', {
          zero: { x: goes(328, 450, 10), alpha: goes(0, 1, 10) },
          pop10: grows(5, 15),
        }),
        animation('knocks', {
          hand: {
            y: [
              [0, 590],
              [5, 790],
              [10, 690],
            ],
          },
          splinters: { visible: shows(5) },
          pop25: grows(5, 5),
          pop13: grows(5, 10),
        }),
      ],
      cues: [
        { line: 0.4, plays: 'confesses' },
        { line: -0.8, plays: 'knocks', voice: 8, sound: 13 },
      ],
      bubbles: [
        [428, 1377, 0.7, 1, { voice: 7 }],
        [243, 1986, 0.2, 0],
      ],
    },
    114: {
      art: [
        ...stack(25, [pack3('long4_1.png'), 0], [pack3('long4_2.png'), 1664]),
        image('pop17', { x: 549, y: 1983, anchorX: 0.8, anchorY: 1, skin: pack3('pop17.png') }),
        image('pop16', { x: 406, y: 2641, anchorX: 0.8, skin: pack3('pop16.png') }),
        image('shock', { x: 264, y: 2004, skin: pack3('zhenjing.png') }),
        animation('tells', {
          pop17: grows(5),
          pop16: grows(5, 20),
          shock: { visible: blinks(16) },
        }),
      ],
      cues: [{ line: -0.7, plays: 'tells', voice: 10 }],
      bubbles: [
        [363, 180, 0.8, 1, { voice: 9 }],
        // Above the gap: below it stands why she heard nothing.
        [296, 1440, 0.8, 0],
      ],
    },
    115: {
      art: stack(4, [pack3('long5_1.png'), 0], [pack3('long5_2.png'), 1744]),
      bubbles: [
        [223, 299, 0.6, 1, { voice: 11 }],
        [408, 787, 0.4, 0, { voice: 12 }],
        [497, 1486, 0.5, 0.5, { voice: 13 }],
        [453, 2099, 0.6, 1],
        [208, 2856, 0.3, 0, { voice: 14 }],
        [286, 3709, 0.6, 0, { line: 0.9 }],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 104 }, { at: 109 }, { at: 112 }],
};
