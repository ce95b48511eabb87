/** What everything that holds a row of items has in common. */
import { CollectionEnumerator } from './CollectionEnumerator';
import { DependencyObject } from './DependencyObject';

export abstract class Items<Item> extends DependencyObject {
  protected readonly items: Item[] = [];

  constructor(initial: readonly Item[] = []) {
    super();
    this.fill(initial);
  }

  /** The live list. Do not modify it. */
  get list(): readonly Item[] {
    return this.items;
  }

  get count(): number {
    return this.items.length;
  }

  abstract add(item: Item, noEvent?: boolean): unknown;

  fill(items: readonly Item[], noEvent = false): void {
    for (const item of items) this.add(item, noEvent);
  }

  /** Empties it without a word to anybody. */
  init(): void {
    this.items.length = 0;
  }

  contains(item: Item): boolean {
    return this.items.includes(item);
  }

  /** Writes the items over those of another list, from a place on, and says how many. */
  copyTo(target: Item[], start = 0): number {
    for (const [place, item] of this.items.entries()) target[start + place] = item;
    return this.count;
  }

  getEnumerator(): CollectionEnumerator<Item> {
    return new CollectionEnumerator(this.items);
  }

  override toValueString(): string {
    return this.items.join();
  }
}
