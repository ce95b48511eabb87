/** A raindrop. When it has fallen it hides, and can fall again. */
import { easing, image, layout, random, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

export class YuItem extends layout(image({ skin: 'pack/common/yu.png' })) {
  override isGuest = true;

  delayAni(ms: number): void {
    this.x = random.next() * LayerManager.FitScreenShort;
    this.y = -100 - random.next() * 200;
    this.alpha = 0.1 + random.next() * 0.4;
    timer.once(ms, this, this.fall);
  }

  private fall(): void {
    const ended = (): void => {
      this.visible = false;
    };
    tween.to(this, { y: LayerManager.FitScreenLong }, 1000, { ease: easing.strongIn, ended });
  }
}
