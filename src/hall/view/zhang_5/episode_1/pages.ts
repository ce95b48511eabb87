/** The full pages of the comic: the street, the heroine and Varen face to face, the street again, the hall. */
import { image, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { GameTools } from '#game/common/chapter/GameTools';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { fade } from '#game/common/kit/Transition';
import { pack1, sound, voice } from '../chapter5';

const inTown = { music: sound(2), ambience: sound(8) };

export class MainbgView1 extends comicPage(image({ skin: pack1('screen8.png') })) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 2,
    at: 201,
    hasGuide: true,
    strip: { end: 204, leadsTo: 205 },
  };
}

/** Two views of one moment; a swipe changes sides. */
export class MainbgView2 extends comicPage(
  image(
    { skin: pack1('lirabg.png') },
    image('pop10', { x: 263, y: 1004, anchorX: 0.7, skin: pack1('POP10.png') }),
  ),
  image(
    'varensView',
    { skin: pack1('vrbg.png'), visible: false },
    image('pop11', { x: 294, y: 1009, anchorX: 0.6, scale: 0, skin: pack1('POP11.png') }),
  ),
) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 2,
    overStrips: true,
    shift: 1,
    at: 206,
    begins: [{ pops: 'pop10' }],
    rules: [
      { up: 206, twice: true, set: 207, run: () => this.lookAt('varen') },
      { up: 207, twice: true, set: 208 },
      { down: 207, set: 206, run: () => this.lookAt('lira') },
      { down: 206, set: 205 },
    ],
  };

  override enter(step?: number): void {
    super.enter();
    this.varensView.visible = false;
    if (step !== 207) return;
    UserData.setStep(207);
    this.settle();
  }

  override settle(): void {
    super.settle();
    this.varensView.visible = true;
    this.grow(1);
  }

  private lookAt(who: 'varen' | 'lira'): void {
    const isVaren = who === 'varen';
    const change = (): void => {
      this.varensView.visible = isVaren;
    };
    GameTools.change(this, fade, change, () => {
      this.grow(isVaren ? 1 : 0);
      if (isVaren) BaseSoundPlay.instance.playYuYinSound(voice(8));
    });
  }

  private grow(scale: number): void {
    tween.to(this.pop11, { scale }, 500);
  }
}

export class MainbgView3 extends comicPage(image({ skin: pack1('screen8.png') })) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 3,
    at: 209,
    strip: { end: 213, leadsTo: 214, freezes: true },
  };
}

export class MainbgView4 extends comicPage(image({ skin: pack1('mainbg2.png') })) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 4,
    at: 215,
    strip: { end: 218, leadsTo: 300 },
  };
}
