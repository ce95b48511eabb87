/** The comic of episode 3: a window at night, a clock that ticks, and somebody who flickers. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { goes, grows, shows } from '#game/common/kit/tracks';
import { pack3, sound, strips6 } from '../chapter6';

class MainbgView1 extends comicPage(image({ skin: pack3('mainbg1.png') })) {
  override readonly page: Page<this> = {
    music: sound(1),
    layer: 2,
    shift: 1,
    at: 901,
    hasGuide: true,
    strip: { end: 905, leadsTo: 906 },
  };
}

/** The clock says that it is time: one mark after the other. */
const ticking = (x: number, y: number) => [
  image('tock', { x, y, ...centred, skin: pack3('pop09.png') }),
  image('tick', { x: x - 72, y: y + 47, ...centred, skin: pack3('pop09.png') }),
  animation('ticks', { tick: grows(5), tock: grows(5, 15) }),
];

const strip: StripScript = {
  ...strips6,
  panels: {
    902: {
      art: [
        image({ x: 25, skin: pack3('long1.png') }),
        panel(
          { x: 30, y: 1601, width: 691, height: 394 },
          image('behind', { y: 2, skin: pack3('bg1_2.png') }),
          image({ y: 3, skin: pack3('bg1_1.png') }),
        ),
        ...ticking(458, -23),
        animation('comesCloser', { behind: { x: goes(-200, 0, 10) } }),
      ],
      cues: [
        { line: 0.8, plays: 'ticks', sound: 9 },
        { line: -0.4, plays: 'comesCloser' },
      ],
      bubbles: [
        [158, 757, 0.2, 1, { voice: 40 }],
        [432, 1163, 0.7, 0],
        [453, 1639, 0.6, 1, { voice: 41 }],
        [94, 1940, 0.2, 0],
      ],
    },
    903: {
      art: [image({ x: 25, skin: pack3('long2.png') }), ...ticking(491, 1088)],
      cues: [{ line: -0.1, plays: 'ticks', sound: 9 }],
      bubbles: [
        [436, -11, 0.5, 0.5, { voice: 42 }],
        [239, 780, 0, 0],
      ],
    },
    904: {
      art: [
        image({ x: 25, y: 172, skin: pack3('long3.png') }),
        image('withoutHim', { x: 25, y: 172, skin: pack3('long3_1.png') }),
        animation('flickers', {
          withoutHim: {
            visible: [...shows(5, 10), [15, true], [20, false]],
          },
        }),
      ],
      cues: [{ line: 0.3, plays: 'flickers', loops: true }],
      bubbles: [
        [247, 531, 0.5, 0.5, { voice: 43 }],
        [467, 1174, 0.75, 0, { line: 0.8 }],
      ],
    },
  },
};

export const comic: ComicScript = { strip, pages: [MainbgView1], turns: [] };
