/** The comic of episode 3: whoever stops for three seconds is seen by somebody who watches the stream. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows } from '#game/common/kit/tracks';
import { pack3, strips10 } from '../chapter10';
import { clatter, MainbgView1, MainbgView2, MainbgView3, MainbgView4, MainbgView5 } from './pages';

/** The picture of the comments, which runs by twice, one behind the other. */
const COMMENTS = 874;

const strip: StripScript = {
  ...strips10,
  panels: {
    102: { art: stack(24, [pack3('long1.png'), 143]) },
    103: { art: stack(0, [pack3('long2_1.png'), 0], [pack3('long2_2.png'), 1331]) },
    107: {
      art: stack(25, [pack3('long3_1.png'), 0], [pack3('long3_2.png'), 932], [pack3('long3_3.png'), 1943]),
      bubbles: [
        [173, 1332, 0.45, 1],
        [509, 1196, 0.5, 0.5],
        [389, 2040, 0.5, 0.5],
      ],
    },
    108: {
      art: [
        image(
          { y: 77, skin: pack3('long4.png') },
          image('da1', { x: 585, y: 387, ...centred, skin: pack3('da3.png') }),
          image('da2', { x: 534, y: 222, ...centred, skin: pack3('da1.png') }),
          image('da3', { x: 398, y: 135, ...centred, skin: pack3('da2.png') }),
        ),
        image(
          { x: 25, y: 1720, skin: pack3('winbg1.png') },
          image(
            'stream',
            { skin: pack3('winbg2.png') },
            panel(
              { x: 4, y: 3, width: 690, height: 496 },
              image('comments1', { y: -65, skin: pack3('tanmubg.png') }),
              image('comments2', { x: COMMENTS, y: -65, skin: pack3('tanmubg.png') }),
            ),
          ),
        ),
        clatter,
        animation('switchesOn', { stream: { visible: shows(1) } }),
        animation('runsBy', {
          comments1: { x: goes(0, -COMMENTS, 140) },
          comments2: { x: goes(COMMENTS, 0, 140) },
        }),
      ],
      cues: [
        { line: 0.6, plays: 'clatters', sound: 12 },
        { line: 0.75, at: 1720, plays: 'switchesOn' },
        { line: 1, plays: 'runsBy', loops: true, stays: true },
      ],
      bubbles: [[333, 1071, 0.4, 1]],
    },
    109: {
      art: stack(0, [pack3('long5.png'), 0]),
      bubbles: [
        [235, 362, 0, 1, { voice: 1 }],
        [352, 1303, 0.8, 0, { line: 0.7 }],
      ],
    },
    113: {
      art: [
        ...stack(25, [pack3('long6_1.png'), 0], [pack3('long6_2.png'), 780], [pack3('long6_3.png'), 1692]),
        image('pop11', { x: 374, y: 2818, ...centred, skin: pack3('POP11.png') }),
        animation('understands', { pop11: grows(7) }),
      ],
      cues: [{ line: 0.9, at: 2818, plays: 'understands' }],
      bubbles: [
        [209, 71, 0.6, 1, { voice: 2 }],
        [462, 456, 0.4, 0],
        [316, 1050, 0.7, 1, { voice: 3 }],
        [351, 1917, 0.3, 1, { voice: 4 }],
      ],
    },
    117: {
      art: [
        ...stack(25, [pack3('long7.png'), 0]),
        image(
          { y: 850, skin: pack3('lirabg.png') },
          image('pop13', { x: 382, y: 270, anchorX: 0.2, anchorY: 1, skin: pack3('POP13.png') }),
        ),
        image(
          'teoric',
          { x: 413, y: 1300, skin: pack3('tqrbg.png') },
          image('pop14', { x: -48, y: 498, anchorX: 0.9, skin: pack3('POP14.png') }),
        ),
        animation('begins', { pop13: grows(7) }),
        animation('ends', { pop14: grows(7) }),
      ],
      follows: [{ part: 'teoric', line: -0.2, by: 0.5, min: 1200, max: 1300 }],
      cues: [
        { line: -0.2, plays: 'begins' },
        // He has risen by 100, half as fast as the strip.
        { line: -0.2, at: 200, plays: 'ends', voice: 5 },
      ],
      bubbles: [[318, 540, 0.8, 0]],
    },
    118: {
      art: stack(25, [pack3('long8_1.png'), 0], [pack3('long8_2.png'), 837]),
      bubbles: [
        [252, 213, 0.6, 1],
        [346, 533, 0.2, 0],
        [228, 1181, 0, 0],
        [334, 1834, 0.8, 1, { line: 0.72 }],
      ],
    },
    122: {
      art: stack(25, [pack3('long9.png'), 159]),
      bubbles: [
        [449, 136, 0.5, 0.5],
        [370, 804, 0.5, 0.5],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4, MainbgView5],
  turns: [{ at: 105 }, { at: 111 }, { at: 115 }, { at: 120 }],
};
