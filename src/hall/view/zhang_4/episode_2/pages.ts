/** The full pages of the comic: two men who face each other, and the fire that she steps into. */
import { image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { pack2, playSound, sound } from '../chapter4';

const battle = { music: sound(4) };

export class MainbgView1 extends comicPage(image({ skin: pack2('mainbg1.png') })) {
  override readonly page: Page<this> = {
    ...battle,
    layer: 2,
    shift: 0,
    at: 301,
    hasGuide: true,
    strip: { end: 305, leadsTo: 306, isQuick: true },
  };
}

/** The finger wipes the fire away, until she stands there. */
export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image('fire', { x: -22, y: -71, skin: pack2('huobg2.png') }),
    image({ x: 119, y: 1058, skin: pack2('role5.png') }),
  ),
) {
  override readonly page: Page<this> = { ...battle, layer: 3, shift: 1, at: 307 };

  override enter(step?: number): void {
    super.enter(step);
    playSound(8);
  }

  protected override scenes(): Record<number, Scrub> {
    const fades = slides(this.fire, { alpha: 1 }, { alpha: 0 }, 400);
    // The swipe that puts the fire out doesn't turn the page: first one sees who stands there.
    const isSeen = { part: this.fire, ms: 900 };
    return { 307: scrub([fades, isSeen], { next: 401, back: 306 }) };
  }
}
