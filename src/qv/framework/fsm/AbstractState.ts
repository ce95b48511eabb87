/** A state of a module; open while it, or a state below it, is the current one. */
import { Debug } from '#game/tool/Debug';
import { checkKey, getPath } from '../utils/NodeUtils';

export abstract class AbstractState {
  parent: AbstractState | undefined;

  constructor(readonly key: string) {
    checkKey(key);
  }

  get path(): string {
    return getPath<AbstractState>(this, '/');
  }

  add(child: AbstractState): void {
    child.parent = this;
  }

  open(): void {
    Debug.log(`open:${this.path}`);
  }

  close(): void {
    Debug.log(`close:${this.path}`);
  }
}
