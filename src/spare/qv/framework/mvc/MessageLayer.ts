/** A layer that says messages and listens for those of others. */
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import type { Module } from '#game/qv/framework/mvc/Module';
import { Message } from './Message';
import { MessageContext } from './MessageContext';
import { MessageHandlers } from './MessageHandlers';

type Handler = (message: Message) => void;

export abstract class MessageLayer extends AbstractLayer {
  private readonly handlers = new Map<string, Handler[]>();

  get actived(): boolean {
    return this.context !== undefined;
  }

  get module(): Module | undefined {
    return this.context?.module;
  }

  override onRemove(): void {
    super.onRemove();
    this.clearHandlers();
  }

  /** Outside a context nobody hears it. */
  notify(name: string, type: string, ...params: unknown[]): Message {
    const message = new Message(name, type, this, params);
    if (this.context instanceof MessageContext) this.context.notify(message);
    return message;
  }

  /** Pass the method itself: it counts once. */
  addHandler(name: string, handler: Handler): void {
    const handlers = this.handlers.get(name) ?? [];
    if (handlers.includes(handler)) return;
    this.handlers.set(name, [...handlers, handler]);
    MessageHandlers.addHandler(name, this);
  }

  /** One, or all of a name. Either way the layer hears the name again only after its next `addHandler`. */
  removeHandler(name: string, handler?: Handler): void {
    const others = handler ? (this.handlers.get(name) ?? []).filter(one => one !== handler) : [];
    if (others.length > 0) this.handlers.set(name, others);
    else this.handlers.delete(name);
    MessageHandlers.removeHandler(name, this);
  }

  /** The layer keeps its place among the listeners, for when it comes back. */
  clearHandlers(): void {
    this.handlers.clear();
  }

  execute(message: Message): void {
    for (const handler of this.handlers.get(message.name) ?? []) handler.call(this, message);
  }
}
