/** A heart that rises through an area again and again. */
import { dispose, image, layout, type Point, random, tween } from '#engine';
import { centred } from '#game/common/kit/parts';

export interface HeartCmd {
  /** The corner from which the area is measured: hearts start along it and rise above it. */
  sPos: Point;
  witdh: number;
  height: number;
}

export class HeartItem extends layout(image('heartbg', { x: 33, y: 35, ...centred })) {
  private heartCmd: HeartCmd = { sPos: { x: 0, y: 0 }, witdh: 0, height: 0 };

  setData(area: HeartCmd): void {
    this.heartCmd = area;
  }

  playAnim(): void {
    const { sPos, witdh, height } = this.heartCmd;
    this.heartbg.skin = `pack/common/heart${random.below(6) + 1}.png`;
    this.x = sPos.x + random.next() * witdh;
    this.y = sPos.y;
    this.alpha = Math.min(random.next() * 4, 1);
    const ms = 2000 + random.next() * 4000;
    tween.to(this, { y: sPos.y - height - random.next() * height }, ms, { ended: () => this.playAnim() });
    tween.to(this, { alpha: 1 }, ms / 2, { ended: () => tween.to(this, { alpha: 0 }, ms / 2) });
  }

  stopAnim(): void {
    tween.clear(this);
    this.heartbg.skin = '';
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }
}
