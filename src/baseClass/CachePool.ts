/** Things on screen that are used again: a hidden one is free. */
import type { Control } from '#engine';

export class CachePool<Item extends Control> {
  protected readonly items: Item[] = [];

  constructor(private readonly make: () => Item) {}

  /** Make it visible to take it, and hide it to give it back. */
  getCacheItem(): Item {
    const free = this.items.find(item => !item.visible);
    if (free) return free;
    const item = this.make();
    this.items.push(item);
    return item;
  }
}
