/** The two full pages of the comic, and the second one's two bubbles. */
import { image, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { HallConfig } from '#game/hall/HallConfig';
import { pack2, sound, voice } from '../chapter5';

const { slideLayerType: slide, staticLayerType: still } = HallConfig;

export class MainbgView1 extends comicPage(image({ skin: pack2('mainbg1.png') })) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 251,
    hasGuide: true,
    music: sound(4),
    shift: 1,
    strip: { opens: 4, waits: true, end: 259, leadsTo: 260, isOneWay: true },
  };
}

export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image('pop28', { x: 329, y: 381, anchorX: 0.6, anchorY: 1, skin: pack2('POP28.png') }),
    image('pop29', { x: 455, y: 796, anchorX: 0.2, scale: 0, skin: pack2('POP29.png') }),
  ),
) {
  private hasAnswered = false;

  override readonly page: Page<this> = {
    layer: 3,
    at: 261,
    music: sound(4),
    shift: 1,
    pops: [{ part: 'pop28', voice: voice(24) }],
    rules: [
      { up: 261, if: () => !this.hasAnswered, run: () => this.answer(true) },
      { up: 261, set: 262, to: slide, opens: 8, waits: true },
      { up: 263, twice: true, set: 400 },
      { down: 263, to: slide },
      { down: 261, if: () => this.hasAnswered, run: () => this.answer(false) },
      { down: 261, set: 260, to: still },
    ],
  };

  override settle(): void {
    super.settle();
    this.hasAnswered = true;
    this.grow(1);
  }

  private answer(isShown: boolean): void {
    this.hasAnswered = isShown;
    this.grow(isShown ? 1 : 0);
    if (isShown) BaseSoundPlay.instance.playYuYinSound(voice(25));
  }

  private grow(scale: number): void {
    tween.to(this.pop29, { scale }, 300);
  }
}
