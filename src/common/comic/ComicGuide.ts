/** Shows what the finger may do to a reader who does not know how to go on: swipe once more, or tap. */
import { component, dispose, layout, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { bobs, swipeGuide } from '#game/common/kit/swipeGuide';
import { TapHint } from '#game/common/kit/TapHint';

export class ComicGuide extends layout(swipeGuide, component('tapHint', TapHint, { x: 600 }), bobs) {
  private isWaiting = false;

  constructor(private readonly wantsTap: () => boolean) {
    super();
  }

  /** At the lower right, where it covers no speech bubble. */
  resize(): void {
    Object.assign(this.upSlideIcon, { x: 623, y: LayerManager.FitScreenLong - 170 });
    this.tapHint.y = LayerManager.FitScreenLong - 200;
  }

  onAdd(): void {
    this.mouseEnabled = false;
    timer.loop(500, this, this.look);
  }

  askForSwipe(isAsking: boolean): void {
    tween.to(this.upSlideIcon, { alpha: isAsking ? 1 : 0 }, 500);
    if (isAsking) this.ani1.play({ loop: true });
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private look(): void {
    const isWaiting = this.wantsTap();
    if (isWaiting === this.isWaiting) return;
    this.isWaiting = isWaiting;
    if (isWaiting) this.tapHint.wait();
    else this.tapHint.hide();
  }
}
