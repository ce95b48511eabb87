/** Walks through any of the framework's containers. */

/** Stands at one item after another. */
export interface Enumerator<Item> {
  /** Whether it has passed the last item; until then there is a current one. */
  readonly isEnd: boolean;
  readonly current: Item;
  moveNext(): void;
  reset(): void;
}

export function forEach<Item>(
  container: { getEnumerator(): Enumerator<Item> },
  handler: (item: Item) => void,
): void {
  for (const at = container.getEnumerator(); !at.isEnd; at.moveNext()) handler(at.current);
}
