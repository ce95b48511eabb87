/** Things on screen that are used again: a hidden one is free. */
import type { Control } from '#engine';

export class CachePool<Item extends Control> {
  protected readonly items: Item[] = [];
  /** Index after the object given out last. The search for a free one starts here. */
  private at = 0;

  constructor(private readonly make: () => Item) {}

  /** Make it visible to take it, and hide it to give it back. */
  getCacheItem(): Item {
    for (let i = 0; i < this.items.length; i++) {
      this.at = (this.at + 1) % this.items.length;
      if (!this.items[this.at].visible) return this.items[this.at];
    }
    const item = this.make();
    this.items.push(item);
    return item;
  }
}
