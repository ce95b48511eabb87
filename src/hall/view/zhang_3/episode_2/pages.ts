/** The four full pages of the fight. */
import { animation, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { type Page, slide, still } from '#game/common/kit/page';
import { goes, shows, sways } from '#game/common/kit/tracks';
import { pack2, sound } from '../chapter3';

const music = sound(5);

/** One against five. Between the two strips over it, he appears where nobody expects him. */
export class MainbgView1 extends comicPage(
  image(
    { skin: pack2('mainbg1.png') },
    image('red', { x: 3, y: 995, skin: pack2('light1.png') }),
    image('blue', { x: -5, y: 980, skin: pack2('light2.png') }),
    image('pk1', { x: 289, y: 1068, skin: pack2('pk1_1.png') }),
    image('pk2', { x: 241, y: 1052, skin: pack2('pk1_2.png') }),
    image('pk3', { x: 256, y: 1029, skin: pack2('pk1_3.png') }),
    image('pk4', { x: 258, y: 1082, skin: pack2('pk1_4.png') }),
  ),
  animation('blinks', {
    pk1: {
      visible: [
        [0, true],
        [3, false],
        [10, true],
      ],
    },
    pk2: { visible: shows(3, 5) },
    pk3: { visible: shows(5, 8) },
    pk4: { visible: shows(8, 10) },
    blue: {
      visible: [
        [0, false],
        [3, true],
        [5, false],
        [8, true],
        [10, false],
      ],
    },
  }),
) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 2,
    hasGuide: true,
    // Both letters stay free.
    guideX: 590,
    loops: ['blinks'],
    music,
    strip: { end: 7, leadsTo: 7, isQuick: true },
    rules: [
      { up: 4, mode: still, by: 1, to: slide, opens: true },
      { up: 5, to: slide, opens: true },
      { down: 5, by: -1, to: slide },
    ],
  };
}

/** Little is left of him, and two of them have fallen. */
export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mianbg8.png') },
    image('light', { y: 690, skin: pack2('light3.png') }),
    image({ x: 33, y: 850, skin: pack2('xuetiao.png') }),
    image('twoAtOnce', { x: 200, y: 406, skin: pack2('shabg.png') }),
  ),
  animation('glimmers', {
    light: { alpha: sways(1, 0.3, 20) },
  }),
  animation('rises', { twoAtOnce: { y: goes(506, 406, 10), alpha: goes(0, 1, 10) } }),
) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 8,
    until: 9,
    loops: ['glimmers'],
    music,
    swipes: [{ plays: 'rises', sound: sound(37) }],
    strip: { end: 14, leadsTo: 14, isQuick: true },
  };
}

/** Mist, and somebody who still stands in it. */
export class MainbgView3 extends comicPage(
  image(
    { skin: pack2('mainbg14.png') },
    image('left', { skin: pack2('wu-l.png') }),
    image('right', { skin: pack2('wu-r.png') }),
  ),
  animation('parts', { left: { x: goes(0, -750, 12) }, right: { x: goes(0, 750, 12) } }),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 15,
    until: 16,
    music,
    swipes: [{ plays: 'parts' }],
    strip: { end: 21, leadsTo: 22, isQuick: true },
  };
}

/** Four have fallen. */
export class MainbgView4 extends comicPage(
  image({ skin: pack2('mainbg23.png') }, image('four', { x: 200, y: 406, skin: pack2('man23.png') })),
  animation('rises', { four: { y: goes(506, 406, 5), alpha: goes(0, 1, 5) } }),
) {
  override readonly page: Page<this> = {
    layer: 4,
    at: 23,
    music,
    begins: [{ plays: 'rises', sound: sound(37) }],
    strip: { end: 25, leadsTo: 99, isQuick: true },
  };
}
