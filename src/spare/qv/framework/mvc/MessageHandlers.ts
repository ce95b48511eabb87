/** Which layers listen for which messages, in all modules. */
import type { Message } from './Message';

interface Listening {
  execute(message: Message): void;
}

export class MessageHandlers {
  private static readonly handlerSort = new Map<string, Listening[]>();

  static getHandlers(name: string): readonly Listening[] {
    return MessageHandlers.handlerSort.get(name) ?? [];
  }

  /** A layer counts once for a name. */
  static addHandler(name: string, layer: Listening): void {
    const layers = MessageHandlers.getHandlers(name);
    if (!layers.includes(layer)) MessageHandlers.handlerSort.set(name, [...layers, layer]);
  }

  static removeHandler(name: string, layer: Listening): void {
    const others = MessageHandlers.getHandlers(name).filter(one => one !== layer);
    MessageHandlers.handlerSort.set(name, others);
  }
}
