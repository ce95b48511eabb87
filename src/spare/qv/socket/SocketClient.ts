/**
 * Talks to a game server over a web socket. Nothing in the game starts it. It tells its listeners of "handshake",
 * "close", "error" and "kicked", and of every message of the server by its route.
 */
import { Dispatcher, type Listener, timer } from '#engine';
import { bytesOf, joined, textOf } from './Bytes';
import { type Definitions, FieldCodec } from './FieldCodec';
import { Message } from './Message';
import { Package } from './Package';

/** As much of a web socket as is needed. */
export type Socket = Pick<WebSocket, 'binaryType' | 'send' | 'close'> & {
  readonly readyState: number;
  onopen: (() => void) | null;
  onclose: ((event: { code: number }) => void) | null;
  onerror: ((event: unknown) => void) | null;
  onmessage: ((event: { data: ArrayBuffer }) => void) | null;
};

interface Handshake {
  /** 200 means accepted. */
  code: number;
  sys?: {
    /** Seconds between two heartbeats. */
    heartbeat?: number;
    dict?: Record<string, number>;
    protos?: { client?: Definitions; server?: Definitions };
  };
}

/**
 * Kept until the answer comes, which brings only the id: `route` tells how to decode it, and
 * `owner` becomes `this` for the listener.
 */
interface Request {
  route: string;
  owner: object;
  answered: Listener<never>;
}

const OPEN = 1;
/**
 * In milliseconds, whereas the heartbeat below is in seconds.
 */
const CONNECT_TIME = 8000;
const USUAL_HEARTBEAT = 30;

export class SocketClient extends Dispatcher {
  private socket: Socket | undefined;
  /**
   * Until the first handshake it has no codes or definitions, so routes go as text and bodies as
   * JSON.
   */
  private message = new Message();
  /** What has arrived of a package that is not complete. */
  private received = new Uint8Array();
  private readonly requests = new Map<number, Request>();
  /**
   * Counts on across connections, so that no id is used twice. The first one is 1, because 0 means
   * that no answer is wanted.
   */
  private lastId = 0;
  private heartbeat = 0;

  constructor(
    private readonly open: (address: string) => Socket = address => new WebSocket(address) as Socket,
  ) {
    super();
  }

  get isConnected(): boolean {
    return this.socket?.readyState === OPEN;
  }

  /** `kind` tells the server what sort of client this is. */
  init(address: string, kind = 'web'): void {
    // Comes first, since it clears the timers and lets go of the old socket; done later, it would
    // close the new one.
    this.disconnect();
    this.received = new Uint8Array();
    const socket = this.open(address);
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => {
      timer.clear(this, this.dropped);
      this.send(Package.TYPE_HANDSHAKE, bytesOf(JSON.stringify({ sys: { version: '0.1', type: kind } })));
      this.beat();
    };
    socket.onmessage = ({ data }) => this.onData(new Uint8Array(data));
    socket.onerror = event => this.event('error', event);
    socket.onclose = ({ code }) => {
      console.log(`[SocketClient] connect close ... ${code}`);
      this.dropped();
    };
    // Gives up unless `onopen` stops this within 8 seconds.
    timer.once(CONNECT_TIME, this, this.dropped);
  }

  request<Answer>(route: string, message: object, owner: object, answered: Listener<Answer>): void {
    this.lastId += 1;
    this.requests.set(this.lastId, { route, owner, answered });
    this.say(this.lastId, route, message);
  }

  notify(route: string, message: object): void {
    this.say(0, route, message);
  }

  /** Quietly: whoever closes the connection knows it. */
  disconnect(): void {
    timer.clearAll(this);
    const { socket } = this;
    this.socket = undefined;
    if (!socket) return;
    // Taken off before `close`, so that the socket's own close event does not come back as
    // `dropped`.
    socket.onopen = socket.onmessage = socket.onerror = socket.onclose = null;
    socket.close();
  }

  beat(): void {
    this.send(Package.TYPE_HEARTBEAT);
  }

  private dropped(): void {
    // Comes before the event, because a listener may call `init` at once; the other way round, its
    // new socket would be closed here.
    this.disconnect();
    this.event('close');
  }

  private say(id: number, route: string, message: object): void {
    if (this.isConnected) this.send(Package.TYPE_DATA, this.message.encode(id, route, { ...message }));
  }

  private send(type: number, body?: Uint8Array): void {
    if (this.isConnected) this.socket?.send(Package.encode(type, body));
  }

  private onData(data: Uint8Array): void {
    this.received = joined(this.received, data);
    for (let next = Package.decode(this.received); next; next = Package.decode(this.received)) {
      // Cut off before it is handled, so that a package that fails is not read again and those
      // behind it still get their turn. Of 10 bytes whose first body length is 3, 7 are taken and
      // 3 wait for more data.
      this.received = this.received.slice(next.size);
      try {
        this.onPackage(next.type, next.body);
      } catch (error) {
        console.warn('decode message error:', error);
      }
    }
  }

  private onPackage(type: number, body: Uint8Array): void {
    if (type === Package.TYPE_HANDSHAKE) this.onHandshake(JSON.parse(textOf(body)) as Handshake);
    else if (type === Package.TYPE_HEARTBEAT) this.onHeartbeat();
    else if (type === Package.TYPE_DATA) this.onMessage(body);
    else if (type === Package.TYPE_KICK) this.event('kicked');
  }

  private onHandshake(answer: Handshake): void {
    if (answer.code !== 200) {
      console.warn(`The server refuses the connection: ${answer.code}`);
      return;
    }
    const { dict = {}, protos = {}, heartbeat = 0 } = answer.sys ?? {};
    // Replaced before the event, so that listeners of "handshake" already send with the server's
    // codes and definitions.
    this.message = new Message(new Map(Object.entries(dict)), new FieldCodec(protos.client, protos.server));
    this.heartbeat = heartbeat;
    this.send(Package.TYPE_HANDSHAKE_ACK);
    this.onHeartbeat();
    this.event('handshake', answer);
  }

  /** A server that stays silent for longer than its heartbeat is gone. */
  private onHeartbeat(): void {
    if (this.heartbeat > 0) timer.once(this.heartbeat * 1000, this, this.beat);
    // Ten seconds of grace: with a heartbeat of 30 the next beat goes after 30 seconds and the
    // connection is dropped after 40. With 0 no beat is planned, but the limit of 30 + 10 seconds
    // still holds.
    timer.once(((this.heartbeat || USUAL_HEARTBEAT) + 10) * 1000, this, this.dropped);
  }

  private onMessage(bytes: Uint8Array): void {
    const { id, route, body } = this.message.decode(bytes, asked => this.requests.get(asked)?.route);
    const request = this.requests.get(id);
    // Removed before the listener runs, so the request is gone even if the listener throws. A push
    // has the id 0, which no request has, and goes out as an event named after its route.
    this.requests.delete(id);
    if (request) request.answered.call(request.owner, body as never);
    else this.event(route, body);
  }
}
