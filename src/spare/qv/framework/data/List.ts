/** A collection whose items are reached by their places, which must lie within it. */
import { DependencyCollectionChangeEvent as ChangeEvent } from '#game/spare/qv/framework/events/DependencyCollectionChangeEvent';
import { Collection } from './Collection';

export class List<Item> extends Collection<Item> {
  get(index: number): Item {
    return this.items[index];
  }

  set(index: number, item: Item, noEvent = false): void {
    const oldValue = this.items[index];
    if (oldValue === item) return;
    this.items[index] = item;
    this.tell(noEvent, ChangeEvent.CHANGE, index, oldValue);
  }

  /** −1 when it is not held. */
  indexOf(item: Item, fromIndex = 0): number {
    return this.items.indexOf(item, fromIndex);
  }

  /** Before the item at this place; at the count, it becomes the last one. */
  insert(index: number, item: Item, noEvent = false): Item {
    this.items.splice(index, 0, item);
    this.tell(noEvent, ChangeEvent.ADD, index);
    return item;
  }

  removeAt(index: number, noEvent = false): Item {
    const [item] = this.items.splice(index, 1);
    this.tell(noEvent, ChangeEvent.REMOVE, index, item);
    return item;
  }

  override clone(): List<Item> {
    return new List(this.items);
  }
}
