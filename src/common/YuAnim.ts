/** Rain in front of a scene. It falls unseen from the start, so that it shows at full strength. */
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
      this.parentSprite.addChild(drop);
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

  /** For good, as when the scene goes; the drops in the air still fall. */
  stop(): void {
    timer.clear(this.parentSprite, this.rain);
  }
}
