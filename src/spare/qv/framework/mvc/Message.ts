/** Something that is said to every layer that listens for its name. */

import type { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { DispatcherObject } from '#game/spare/qv/framework/data/DispatcherObject';
import type { Queue } from '#game/spare/qv/framework/data/Queue';

type Completed = (message: Message, queue?: Queue<Message>) => void;

export class Message extends DispatcherObject {
  /** For whoever answers. */
  result: unknown;
  queue: Queue<Message> | undefined;
  completeHandler: Completed | undefined;
  completeCaller: object | undefined;
  private isHandled = false;

  constructor(
    readonly name: string,
    /** The name of a queue. */
    readonly type: string,
    /** The layer that says it, if it is one. */
    readonly notifier?: AbstractLayer,
    readonly params: readonly unknown[] = [],
  ) {
    super();
  }

  static setMessageComplete(message: Message): void {
    message.complete();
  }

  get handled(): boolean {
    return this.isHandled;
  }

  /** Counts once. */
  complete(): void {
    if (this.isHandled) return;
    this.isHandled = true;
    if (this.completeCaller) this.completeHandler?.call(this.completeCaller, this, this.queue);
    this.completeHandler = this.completeCaller = this.queue = undefined;
  }
}
