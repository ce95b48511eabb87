/** The comic of episode 1: a house to push up, and a dream of two children under a tree in blossom. */
import { animation, component, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { pack1, sound, strips9 } from '../chapter9';
import { Petals } from './Petals';

class MainbgView1 extends comicPage(
  image(
    { skin: pack1('mainbg.png') },
    image('star1', { x: -24, y: 299, alpha: 0.3, skin: pack1('star.png') }),
    image('star2', { x: -420, y: 25, skin: pack1('star.png') }),
    image('cloud', { skin: pack1('yun.png') }),
    image('house', { y: 500, skin: pack1('house.png') }),
  ),
  animation('twinkle', { star1: { alpha: sways(0.3, 0.8, 40) }, star2: { alpha: sways(1, 0.4, 50) } }),
) {
  override readonly page: Page<this> = {
    music: sound(2),
    layer: 2,
    at: 201,
    hasGuide: true,
    clouds: [{ part: 'cloud', from: 750, to: -1800, ms: 80000 }],
    loops: ['twinkle'],
    drag: { part: 'house', top: 0, rest: 500 },
    strip: { end: 206, leadsTo: 300 },
  };
}

const strip: StripScript = {
  ...strips9,
  panels: {
    202: {
      art: [
        panel({ y: 352, width: 750, height: 819 }, image({ skin: pack1('long2.png') })),
        image('climber', { x: 98, y: 200, skin: pack1('long1.png') }),
        ...stack(25, [pack1('long3.png'), 1178]),
        component('petals', Petals, { x: 60, y: 1202 }),
      ],
      follows: [{ part: 'climber', line: 0.5, by: 0.5, min: 50, max: 200 }],
      bubbles: [
        [501, 885, 0.5, 0.5],
        [206, 1590, 0.5, 0.5],
        [425, 1911, 0.5, 0.5],
        [235, 2536, 0.5, 0.5],
      ],
    },
    203: {
      art: [
        ...stack(25, [pack1('long4.png'), 0]),
        image('boy', { x: 88, y: 1994, skin: pack1('long5.png') }),
      ],
      follows: [{ part: 'boy', line: -0.5, by: 0.5, min: 1850, max: 1994 }],
      bubbles: [
        [426, -16, 0.5, 0.5],
        [205, 567, 0.5, 0.5],
        [348, 1185, 0.5, 0.5],
      ],
    },
    204: {
      art: [
        image({ skin: pack1('long6.png') }),
        image('boy', { x: 73, y: 1014, skin: pack1('long7.png') }),
        image(
          { x: 25, y: 1461, skin: pack1('long8.png') },
          image('face', { x: 1, skin: pack1('long8_1.png') }),
        ),
        component('petals', Petals, { x: 176, y: 485 }),
        animation('isHalden', { face: { visible: shows(1) } }),
      ],
      follows: [{ part: 'boy', line: 0.1, by: 0.5, min: 900, max: 1014 }],
      cues: [{ line: -0.4, plays: 'isHalden' }],
      bubbles: [[301, 2085, 0.5, 0.5]],
    },
    205: {
      art: [
        image(
          { x: 25, skin: pack1('long9.png') },
          image('awake', { skin: pack1('long9_1.png') }),
          image('pop9', { x: 323, y: 358, ...centred, skin: pack1('pop09.png') }),
        ),
        animation('wakes', { awake: { alpha: goes(0, 1, 10) }, pop9: grows(2, 12) }),
      ],
      cues: [{ line: 0.5, plays: 'wakes' }],
    },
  },
};

export const comic: ComicScript = { strip, pages: [MainbgView1], turns: [] };
