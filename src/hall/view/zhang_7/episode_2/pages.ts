/** The full pages of the comic: two screens in a dark hall, and a window that stays lit until the morning. */
import { image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { pack2, sound, voice } from '../chapter7';

const music = sound(4);

export class MainbgView1 extends comicPage(image({ skin: pack2('mainbg1.png') })) {
  override readonly page: Page<this> = {
    music,
    layer: 2,
    at: 411,
    hasGuide: true,
    strip: { end: 415, leadsTo: 416, isQuick: true },
  };
}

export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image({ x: 10, skin: pack2('star.png') }),
    image('cloud', { skin: pack2('yun.png') }),
    image('house', { y: 560, skin: pack2('house.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music,
    layer: 3,
    at: 417,
    clouds: [{ part: 'cloud', from: 750, to: -1200, ms: 80000 }],
    drag: { part: 'house', top: 560, rest: 900 },
    strip: { end: 419, leadsTo: 420, isQuick: true },
  };
}

export class MainbgView3 extends comicPage(
  image(
    { skin: pack2('mainbg3.png') },
    image('pop8', { x: 249, y: 404, ...centred, skin: pack2('POP08.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music,
    layer: 4,
    // On a short screen his words would be cut.
    shift: 1,
    at: 421,
    begins: [{ pops: 'pop8', voice: voice(10) }],
    strip: { end: 423, leadsTo: 424, isQuick: true },
  };
}

export class MainbgView4 extends comicPage(
  image(
    { skin: pack2('mainbg4.png') },
    image('pop12', { x: 410, y: 558, anchorX: 0.8, anchorY: 1, skin: pack2('POP12.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music,
    layer: 5,
    at: 425,
    begins: [{ pops: 'pop12' }],
    strip: { end: 427, leadsTo: 500, isQuick: true },
  };
}
