/** The comic of episode 1: she does not let go, and three people vanish from a street. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { grows, sways } from '#game/common/kit/tracks';
import { pack1, sound, strips8 } from '../chapter8';

class MainbgView1 extends comicPage(
  image({ skin: pack1('screen1.png') }, image({ y: 578, skin: pack1('jianbian.png') })),
) {
  override readonly page: Page<this> = {
    music: sound(2),
    ambience: sound(8),
    layer: 2,
    at: 201,
    hasGuide: true,
    strip: { end: 205, leadsTo: 300 },
  };
}

/** How far the last panel goes up while he fades, from half a screen above the screen on. */
const FADE = 20;

const strip: StripScript = {
  ...strips8,
  panels: {
    202: {
      art: stack(25, [pack1('long1_1.png'), 0], [pack1('long1_2.png'), 1172]),
      bubbles: [
        [245, 106, 0.7, 1],
        [230, 863, 0.15, 1],
        [257, 1428, 0.6, 1, { voice: 0 }],
        [411, 2012, 0.2, 1],
      ],
    },
    203: {
      art: [
        image({ x: 25, skin: pack1('long2.png') }),
        image('halden', { x: 456, y: 717, skin: pack1('hd.png') }),
        animation('floats', { halden: { y: sways(720, 716, 30) } }),
      ],
      cues: [{ line: 1, plays: 'floats', loops: true, stays: true }],
      bubbles: [
        [142, 210, 0.2, 1],
        [605, 99, 0.5, 0.5, { sound: 10 }],
        [467, 758, 0.8, 1, { voice: 1 }],
        [301, 1466, 0.2, 1],
      ],
    },
    204: {
      art: [
        ...stack(25, [pack1('long3_1.png'), 0], [pack1('long3_2.png'), 1152]),
        image('figure', { x: 432, y: 2185, ...centred, skin: pack1('xiaoshi.png') }),
        image('pop12', { x: 403, y: 2163, skin: pack1('POP_12.png') }),
        animation('isGone', { pop12: grows(1) }),
      ],
      follows: [{ part: 'figure', axis: 'alpha', line: -0.45, by: 1 / FADE, min: 0, max: 1 }],
      cues: [{ line: -0.45, at: FADE, plays: 'isGone', sound: 18 }],
      bubbles: [
        [248, 150, 0.6, 1, { voice: 2 }],
        [262, 678, 0.8, 1, { voice: 3 }],
        [466, 1313, 0.4, 1],
      ],
    },
  },
};

export const comic: ComicScript = { strip, pages: [MainbgView1], turns: [] };
