/** The full pages of the comic: a hall with monitors to push up, her hands, a memory, and a chair that moves. */
import { animation, box, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { grows } from '#game/common/kit/tracks';
import { pack3, sound } from '../chapter10';

const music = sound(3);
const hall = pack3('mainbg1.png');
const monitors = image('monitors', { skin: pack3('mainbg1_1.png') });

export class MainbgView1 extends comicPage(image({ skin: hall }, monitors)) {
  override readonly page: Page<this> = {
    music,
    layer: 1,
    at: 101,
    hasGuide: true,
    drag: { part: 'monitors', top: 724, rest: 1700 },
    strip: { end: 104, leadsTo: 105 },
  };
}

/** One key after another. */
export const clatter = animation('clatters', {
  da1: grows(5),
  da2: grows(5, 5),
  da3: grows(5, 10),
});

export class MainbgView2 extends comicPage(
  image(
    { skin: pack3('mainbg2.png') },
    image('da1', { x: 575, y: 1338, ...centred, skin: pack3('da3.png') }),
    image('da2', { x: 524, y: 1173, ...centred, skin: pack3('da1.png') }),
    image('da3', { x: 388, y: 1086, ...centred, skin: pack3('da2.png') }),
  ),
  clatter,
) {
  override readonly page: Page<this> = {
    music,
    layer: 2,
    at: 106,
    begins: [{ plays: 'clatters', sound: sound(12) }],
    strip: { end: 110, leadsTo: 111 },
  };
}

export class MainbgView3 extends comicPage(
  image(
    { skin: pack3('mainbg3.png') },
    box(
      'memory',
      { x: 346.5, y: 385 },
      image('hui', { x: 28.5, y: 20.5, ...centred, skin: pack3('hui.png') }),
      image('yi', { x: 27.5, y: 94.5, ...centred, skin: pack3('yi.png') }),
      image('line', { x: 21.5, y: 159.5, skin: pack3('linebg.png') }),
    ),
  ),
  animation('remembers', {
    hui: grows(5),
    yi: grows(5, 5),
    line: grows(10, 10),
  }),
) {
  override readonly page: Page<this> = {
    music,
    layer: 3,
    at: 112,
    begins: [{ plays: 'remembers' }],
    follows: [{ part: 'memory', panel: 113, line: 1, by: 0.01, min: 0, max: 1, axis: 'alpha' }],
    strip: { end: 114, leadsTo: 115 },
  };
}

export class MainbgView4 extends comicPage(image({ skin: hall }, monitors)) {
  override readonly page: Page<this> = {
    music,
    layer: 4,
    at: 116,
    drag: { part: 'monitors', top: 724, rest: 1300 },
    strip: { end: 119, leadsTo: 120 },
  };
}

export class MainbgView5 extends comicPage(image({ skin: pack3('mainbg4.png') })) {
  override readonly page: Page<this> = {
    music,
    layer: 5,
    at: 121,
    begins: [{ sound: sound(13) }],
    strip: { end: 123, leadsTo: 200 },
  };
}
