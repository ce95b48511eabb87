/** The content of a container has changed, or is about to be cleared. */
import type { Collection } from '#game/spare/qv/framework/data/Collection';

const NAME = 'qv.framework.events::DependencyCollectionChangeEvent::';

export class DependencyCollectionChangeEvent<Item> {
  static readonly ADD = `${NAME}ADD`;
  static readonly REMOVE = `${NAME}REMOVE`;
  static readonly CLEAR = `${NAME}CLEAR`;
  static readonly CHANGE = `${NAME}CHANGE`;

  constructor(
    readonly type: string,
    readonly collection: Collection<Item>,
    readonly index: number,
    readonly oldValue?: Item,
  ) {}
}
