/** First in, first out. It tells nobody. */
import { Items } from './Items';

export class Queue<Item> extends Items<Item> {
  get front(): Item | undefined {
    return this.items[0];
  }

  /** How many there are now. */
  add(item: Item): number {
    return this.items.push(item);
  }

  /** Takes the front item off. */
  remove(): Item | undefined {
    return this.items.shift();
  }

  clear(): Item[] {
    return this.items.splice(0);
  }

  override clone(): Queue<Item> {
    return new Queue(this.items);
  }
}
