/** A pool into which things that were made elsewhere can be put, and which can be emptied. */
import type { Control } from '#engine';
import { CachePool } from '#game/baseClass/CachePool';

export class SharedPool<Item extends Control> extends CachePool<Item> {
  getSize(): number {
    return this.items.length;
  }

  putCacheItem(item: Item): void {
    this.items.push(item);
  }

  /** Takes everything off the screen as well. */
  clearAllItems(): void {
    for (const item of this.items.splice(0).reverse()) item.removeSelf();
  }
}
