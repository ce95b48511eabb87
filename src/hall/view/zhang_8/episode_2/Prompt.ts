/** A ring that shows where to tap, and a word beside it that says what for. */
import { component, image, layout } from '#engine';
import type { Living } from '#game/common/dialogue/DialogStage';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';

export class Prompt extends layout(image('tip'), component('ring', FiingerAnimUI)) implements Living {
  constructor(private readonly look: { skin: string; x: number; y: number }) {
    super();
  }

  onAdd(): void {
    Object.assign(this.tip, this.look);
  }

  appear(): void {
    this.visible = true;
    this.ring.appear();
  }

  leave(): void {
    this.visible = false;
    this.ring.leave();
  }
}
