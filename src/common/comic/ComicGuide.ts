/** Shows what the finger may do to a reader who does not know how to go on: swipe once more, or tap. */
import { component, dispose, layout, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { bobs, swipeGuide } from '#game/common/kit/swipeGuide';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';

/** So long a reader may look at the last picture before a finger shows that it wants a tap. */
const PATIENCE = 3000;
const LOOK = 500;

export class ComicGuide extends layout(
  swipeGuide,
  component('tap', FiingerAnimUI, { x: 310, y: 1060, alpha: 0 }),
  bobs,
) {
  private shown: 'swipe' | 'tap' | undefined;
  private waited = 0;

  constructor(private readonly wantsTap: () => boolean) {
    super();
  }

  resize(): void {
    for (const sign of [this.upSlideIcon, this.tap]) sign.y += LayerManager.bOffset;
  }

  onAdd(): void {
    this.mouseEnabled = false;
    this.tap.finger.visible = true;
    timer.loop(LOOK, this, this.look);
  }

  show(sign?: 'swipe' | 'tap'): void {
    if (sign === this.shown) return;
    this.shown = sign;
    tween.to(this.upSlideIcon, { alpha: sign === 'swipe' ? 1 : 0 }, 500);
    tween.to(this.tap, { alpha: sign === 'tap' ? 1 : 0 }, 500);
    if (sign === 'swipe') this.ani1.play({ loop: true });
    if (sign === 'tap') this.tap.ani1.play({ loop: true });
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private look(): void {
    this.waited = this.wantsTap() ? this.waited + LOOK : 0;
    if (this.waited >= PATIENCE) this.show('tap');
    else if (this.waited === 0 && this.shown === 'tap') this.show();
  }
}
