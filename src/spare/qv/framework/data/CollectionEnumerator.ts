/** Walks through a list as it is at every step, whatever happens to it meanwhile. */
import type { Enumerator } from '#game/spare/qv/framework/utils/forEach';

export class CollectionEnumerator<Item> implements Enumerator<Item> {
  private cursor = 0;

  constructor(private readonly itemsList: readonly Item[]) {}

  get isEnd(): boolean {
    return this.cursor >= this.itemsList.length;
  }

  get current(): Item {
    return this.itemsList[this.cursor];
  }

  moveNext(): void {
    this.cursor += 1;
  }

  reset(): void {
    this.cursor = 0;
  }
}
