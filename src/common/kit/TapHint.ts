/** A tapping finger. It appears after a while, for readers who do not know that a tap leads on. */
import { timer } from '#engine';
import { FiingerAnimUI, PATIENCE } from '../ui/FiingerAnimUI';

export class TapHint extends FiingerAnimUI {
  onAdd(): void {
    this.hide();
  }

  wait(ms = PATIENCE): void {
    timer.once(ms, this, this.show);
  }

  show(): void {
    this.visible = true;
    this.appear();
    this.point();
  }

  hide(): void {
    timer.clear(this, this.show);
    this.visible = false;
    this.leave();
  }
}
