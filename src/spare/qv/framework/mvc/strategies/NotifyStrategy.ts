/** Brings messages to the layers that listen for them, at once. Named queues stand ready for those that must wait. */
import { Dict } from '#game/spare/qv/framework/data/Dict';
import { Queue } from '#game/spare/qv/framework/data/Queue';
import { Message } from '#game/spare/qv/framework/mvc/Message';
import { MessageHandlers } from '#game/spare/qv/framework/mvc/MessageHandlers';
import { StrategyRules } from './StrategyRules';

export class NotifyStrategy {
  /** All modules share them. */
  static readonly queues = new Dict<string, Queue<Message>>();
  /** Which layers may talk to each other. The strategy itself lets all messages through. */
  rule = StrategyRules.ALL;

  notify(message: Message): void {
    this.notifyHandle(message);
  }

  /** Says something that no layer says. */
  notifyCreate(name: string, type: string, ...params: unknown[]): Message {
    const message = new Message(name, type, undefined, params);
    this.notify(message);
    return message;
  }

  notifyHandle(message: Message, queue?: Queue<Message>): void {
    const layers = MessageHandlers.getHandlers(message.name);
    if (layers.length === 0) return;
    message.completeCaller = this;
    message.completeHandler = this.onMessageComplete;
    message.queue = queue;
    for (const layer of layers) layer.execute(message);
  }

  createQueue(type: string): void {
    if (!NotifyStrategy.queues.containsKey(type)) NotifyStrategy.queues.set(type, new Queue());
  }

  deleteQueue(type: string): void {
    NotifyStrategy.queues.remove(type);
  }

  /** Removes all queues. */
  clearQueue(): void {
    NotifyStrategy.queues.clear();
  }

  clearQueueMessages(type: string): void {
    NotifyStrategy.queues.get(type)?.clear();
  }

  /** For a strategy that lets messages wait. */
  continueQueue(_type: string): void {}

  /** The same. */
  protected onMessageComplete(_message: Message, _queue?: Queue<Message>): void {}
}
