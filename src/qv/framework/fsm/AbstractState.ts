/** A state of a module; open while it, or a state below it, is the current one. */
import { Debug } from '#game/base/Debug';
import { Node } from '../data/Node';

export abstract class AbstractState extends Node {
  open(): void {
    Debug.log(`open:${this.path}`);
  }

  close(): void {
    Debug.log(`close:${this.path}`);
  }
}
