/**
 * Joins the messages of the game's layers to its server: connects when asked, tries three times more when that fails,
 * and always when a connection breaks. It works within a context; nothing in the game adds it to one.
 */
import { create, type Listener, timer } from '#engine';
import { spareSettings } from '#game/spare/base/spareSettings';
import { HallServers } from '#game/spare/baseClass/HallServers';
import { NativeCommands } from '#game/spare/baseClass/native/NativeCommands';
import { MsgNames, MsgTypes } from '#game/spare/baseClass/socket/MsgNames';
import type { Message } from '#game/spare/qv/framework/mvc/Message';
import { MessageLayer } from '#game/spare/qv/framework/mvc/MessageLayer';
import { NotifyStrategy } from '#game/spare/qv/framework/mvc/strategies/NotifyStrategy';
import { SocketClient } from './SocketClient';

const MOST_RETRIES = 3;

type Answered = Listener<never>;

export class SocketController extends MessageLayer {
  static connecting = false;
  static retrytimes = 0;
  private static made: SocketController | undefined;
  readonly client = new SocketClient();

  static get instance(): SocketController {
    SocketController.made ??= create(SocketController);
    return SocketController.made;
  }

  override init(): void {
    super.init();
    this.client.on('handshake', this, this.onHandshake);
    this.client.on('close', this, this.onClosed);
  }

  override onAdd(): void {
    super.onAdd();
    this.addHandler(MsgNames.SOCKET_CONNECT, this.connect);
    this.addHandler(MsgNames.SOCKET_LISTEN, this.listen);
    this.addHandler(MsgNames.SOCKET_UNLISTEN, this.unlisten);
    this.addHandler(MsgNames.SOCKET_SEND, this.send);
    this.addHandler(MsgNames.SOCKET_CLOSE, this.close);
    this.addHandler(MsgNames.SOCKET_RECONNECT, this.reconnect);
  }

  /** Tells the layers what the server says of a game. */
  game(data: unknown): void {
    this.notify(MsgNames.SOCKET_GAME_MSG, MsgTypes.GAME_QUEUE, data);
  }

  /** (host, port) The native shell watches how far away the host is; the connection has an address of its own. */
  private connect(message: Message): void {
    message.complete();
    const [host] = message.params as [host?: string, port?: number];
    const { socketUrl } = spareSettings;
    if (!socketUrl) return;
    forgetMessages();
    SocketController.connecting = true;
    this.client.init(socketUrl);
    if (host) NativeCommands.SetPingUrl(host);
    timer.once(Math.min(5000, (SocketController.retrytimes + 1) * 1000), this, this.onClosed);
  }

  /** (route, listener) Whoever sends the message listens. */
  private listen(message: Message): void {
    message.complete();
    const [route, listener] = message.params as [string, Answered];
    this.client.on(route, message.notifier ?? this, listener);
  }

  private unlisten(message: Message): void {
    message.complete();
    const [route, listener] = message.params as [string, Answered];
    this.client.off(route, message.notifier ?? this, listener);
  }

  /** (route, what is said, and who hears the answer, if anybody) */
  private send(message: Message): void {
    message.complete();
    const [route, said, answered] = message.params as [string, object, Answered?];
    if (answered) this.client.request(route, said, message.notifier ?? this, answered);
    else this.client.notify(route, said);
  }

  private close(message: Message): void {
    message.complete();
    this.rest();
  }

  private reconnect(message: Message): void {
    message.complete();
    this.onClosed();
  }

  private onHandshake(answer: object): void {
    timer.clearAll(this);
    SocketController.connecting = false;
    SocketController.retrytimes = 0;
    this.notify(MsgNames.SOCKET_CONNECT_SUCCESS, MsgTypes.LOGIN_QUEUE, answer);
  }

  private onClosed(): void {
    const { connecting, retrytimes } = SocketController;
    this.rest();
    SocketController.retrytimes = connecting ? (retrytimes + 1) % (MOST_RETRIES + 1) : retrytimes;
    if (connecting && retrytimes === MOST_RETRIES) return;
    const { HallServiceIp, HallServicePort } = HallServers;
    this.notify(MsgNames.SOCKET_CONNECT, MsgTypes.BASE_QUEUE, HallServiceIp, HallServicePort);
  }

  private rest(): void {
    timer.clearAll(this);
    SocketController.connecting = false;
    this.client.disconnect();
  }
}

/** What waited for the last connection is of no use to the next one. */
function forgetMessages(): void {
  for (const type of Object.values(MsgTypes)) NotifyStrategy.queues.get(type)?.clear();
}
