/** Rain in front of a scene. It begins to fall before it is shown, so that it is dense at once. */
import { type Control, create, timer } from '#engine';
import { CachePool } from '#game/baseClass/CachePool';
import { YuItem } from './YuItem';

const DROPS = 50;

export class YuAnim {
  private static readonly pool = new CachePool(() => create(YuItem));

  private readonly rain = (): void => {
    for (let i = 0; i < DROPS; i++) {
      const drop = YuAnim.pool.getCacheItem();
      drop.visible = true;
      if (drop.parent !== this.parentSprite) this.parentSprite.addChild(drop);
      drop.delayAni(i * 2);
    }
  };

  constructor(private readonly parentSprite: Control) {
    parentSprite.visible = false;
    timer.loop(200, parentSprite, this.rain);
  }

  loopAnim(): void {
    this.parentSprite.visible = true;
  }

  /** No new drops begin; those in the air still fall. */
  stop(): void {
    timer.clear(this.parentSprite, this.rain);
  }
}
