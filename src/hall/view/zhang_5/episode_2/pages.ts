/** The two full pages of the comic, and the second one's two bubbles. */
import { image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { pack2, sound, voice } from '../chapter5';

export class MainbgView1 extends comicPage(image({ skin: pack2('mainbg1.png') })) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 251,
    hasGuide: true,
    music: sound(4),
    shift: 1,
    strip: { waits: true, end: 259, leadsTo: 260, isOneWay: true },
  };
}

export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image('pop28', { x: 329, y: 381, anchorX: 0.6, anchorY: 1, skin: pack2('POP28.png') }),
    image('pop29', { x: 455, y: 796, anchorX: 0.2, skin: pack2('POP29.png') }),
  ),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 261,
    music: sound(4),
    shift: 1,
    begins: [{ pops: 'pop28', voice: voice(24) }],
    swipes: [{ pops: 'pop29', voice: voice(25) }],
    strip: { waits: true, end: 263, leadsTo: 400 },
  };
}
