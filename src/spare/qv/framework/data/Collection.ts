/** Items in their order, whose listeners hear of every change unless it is made with `noEvent`. */
import { DependencyCollectionChangeEvent as ChangeEvent } from '#game/spare/qv/framework/events/DependencyCollectionChangeEvent';
import { Items } from './Items';

export class Collection<Item> extends Items<Item> {
  add(item: Item, noEvent = false): Item {
    this.items.push(item);
    this.tell(noEvent, ChangeEvent.ADD, this.count - 1);
    return item;
  }

  /** Nothing, when it is not held. */
  remove(item: Item, noEvent = false): Item | undefined {
    const index = this.items.indexOf(item);
    if (index < 0) return undefined;
    this.items.splice(index, 1);
    this.tell(noEvent, ChangeEvent.REMOVE, index, item);
    return item;
  }

  /** Gives back what was in it. Listeners hear of it while everything is still there. */
  clear(noEvent = false): Item[] {
    this.tell(noEvent, ChangeEvent.CLEAR, 0);
    return this.items.splice(0);
  }

  override clone(): Collection<Item> {
    return new Collection(this.items);
  }

  protected tell(noEvent: boolean, type: string, index: number, oldValue?: Item): void {
    if (!noEvent) this.dispatchEvent(new ChangeEvent(type, this, index, oldValue));
  }
}
