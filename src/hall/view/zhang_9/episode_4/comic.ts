/** The comic of episode 4: the last row of the hall, where two people stand on their seats and one wants to leave. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { pack4, sound, strips9 } from '../chapter9';

const hall = image({ skin: pack4('screen2.png') });
const inTheHall = { music: sound(2), ambience: sound(9) };

class MainbgView1 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...inTheHall,
    layer: 1,
    at: 101,
    hasGuide: true,
    strip: { end: 105, leadsTo: 106 },
  };
}

class MainbgView2 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...inTheHall,
    layer: 2,
    at: 107,
    strip: { end: 110, leadsTo: 200 },
  };
}

/** The picture of the hearts, which stands twice behind her, one after the other. */
const HEARTS = 747;

const strip: StripScript = {
  ...strips9,
  panels: {
    102: {
      art: [
        image(
          { x: 25, skin: pack4('long1.png') },
          image('stick1', { x: 420, y: 32, skin: pack4('shuibg1.png') }),
          image('stick2', { x: 427, y: 24, skin: pack4('shuibg2.png') }),
        ),
        panel(
          { y: 470, width: 750, height: 818 },
          image('lira', { x: 25, y: 300, skin: pack4('lira1.png') }),
          image('pop2', { x: 175, y: 222, ...centred, skin: pack4('pop02.png') }),
        ),
        image('varen', { x: 58, y: 1284, skin: pack4('vrbg1.png') }),
        ...stack(25, [pack4('long2.png'), 1915]),
        panel(
          { x: 28, y: 1915, width: 696, height: 671 },
          image('hearts1', { skin: pack4('heart.png') }),
          image('hearts2', { x: HEARTS, skin: pack4('heart.png') }),
          image({ skin: pack4('lira2.png') }),
        ),
        animation('waves', {
          stick1: { visible: sways(true, false, 10) },
          stick2: { visible: sways(false, true, 10) },
        }),
        animation('streams', { hearts1: { x: goes(0, -HEARTS, 200) }, hearts2: { x: goes(HEARTS, 0, 200) } }),
        animation('shouts', { pop2: grows(5) }),
      ],
      follows: [
        { part: 'lira', line: 0.2, by: 0.5, min: 106, max: 300 },
        { part: 'varen', line: -0.2, by: 0.5, min: 1250, max: 1284 },
      ],
      cues: [
        { line: 1, plays: 'waves', loops: true, stays: true },
        { line: 1, plays: 'streams', loops: true, stays: true },
        // She has risen by 194, half as fast as the strip.
        { line: 0.2, at: 388, plays: 'shouts' },
      ],
      bubbles: [
        [484, 72, 0.65, 1],
        [436, 1981, 0.4, 1],
      ],
    },
    103: {
      art: [
        ...stack(25, [pack4('long3.png'), 0]),
        image('excited', { x: 26, skin: pack4('long3_1.png') }),
        animation('flickers', { excited: { visible: sways(false, true, 10) } }),
      ],
      cues: [{ line: 1, plays: 'flickers', loops: true, stays: true }],
      bubbles: [
        [433, 145, 0.65, 1],
        [429, 818, 0.7, 1],
        [406, 1477, 0.6, 1],
        [186, 1901, 0.5, 0.5, { voice: 1 }],
      ],
    },
    104: {
      art: [
        ...stack(25, [pack4('long4.png'), 0], [pack4('long4_1.png'), 3400]),
        image({ x: 390, y: 2605, skin: pack4('vrbg2.png') }),
        image({ x: 36, y: 2200, skin: pack4('dorin.png') }),
      ],
      bubbles: [
        [560, 757, 0.8, 1],
        [171, 1113, 0.4, 0, { voice: 2 }],
        [297, 1820, 0.24, 0, { voice: 3 }],
        [367, 2402, 0.2, 1],
        [470, 2990, 1, 0, { voice: 4 }],
        [348, 3833, 0.6, 0, { line: 0.8 }],
      ],
    },
    108: {
      art: stack(25, [pack4('long5.png'), 122]),
      bubbles: [
        [395, 92, 0.5, 0.5],
        [285, 959, 0.7, 1],
        [428, 1420, 1, 0],
      ],
    },
    109: {
      art: [
        ...stack(25, [pack4('long6.png'), 0]),
        image('leaves', { x: 23, y: 754, skin: pack4('long6_1.png') }),
        animation('givesUp', { leaves: { visible: shows(1) } }),
      ],
      cues: [{ line: 0.1, plays: 'givesUp' }],
      bubbles: [
        [285, 530, 0.5, 0.5, { voice: 5 }],
        [545, 1566, 0.8, 1, { voice: 6 }],
      ],
    },
  },
};

export const comic: ComicScript = { strip, pages: [MainbgView1, MainbgView2], turns: [{ at: 106 }] };
