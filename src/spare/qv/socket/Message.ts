/** What is said to the server and by it: a request and its answer, a notice, a push. */
import { ByteReader, ByteWriter, bytesOf, textOf } from './Bytes';
import { FieldCodec } from './FieldCodec';

enum MessageType {
  REQUEST = 0,
  NOTIFY = 1,
  RESPONSE = 2,
  PUSH = 3,
}

interface Received {
  /** Of the request that it answers; 0 for a push. */
  id: number;
  route: string;
  body: unknown;
}

export class Message {
  private readonly names: Map<number, string>;

  /** Routes that have a code go as two bytes, and those with field definitions without names. */
  constructor(
    private readonly codes = new Map<string, number>(),
    private readonly fields = new FieldCodec(),
  ) {
    this.names = new Map([...codes].map(([name, code]) => [code, name]));
  }

  /** An id of 0 wants no answer. */
  encode(id: number, route: string, message: Record<string, unknown>): Uint8Array {
    const code = this.codes.get(route);
    const to = new ByteWriter();
    to.byte(((id ? MessageType.REQUEST : MessageType.NOTIFY) << 1) | (code ? 1 : 0));
    if (id) to.number(id);
    if (code) to.byte(code >> 8, code & 255);
    else to.byte(bytesOf(route).length).all(bytesOf(route));
    return to.all(this.fields.encode(route, message) ?? bytesOf(JSON.stringify(message))).done();
  }

  /** An answer names no route: it is that of its request. */
  decode(bytes: Uint8Array, routeOf: (id: number) => string | undefined): Received {
    const from = new ByteReader(bytes);
    const flag = from.byte();
    const type: MessageType = (flag >> 1) & 7;
    const id = type === MessageType.REQUEST || type === MessageType.RESPONSE ? from.number() : 0;
    const route = type === MessageType.RESPONSE ? routeOf(id) : this.routeFrom(from, (flag & 1) === 1);
    if (route === undefined) throw new Error(`nobody knows the route of message ${id}`);
    const body = from.rest();
    return { id, route, body: this.fields.decode(route, body) ?? JSON.parse(textOf(body)) };
  }

  private routeFrom(from: ByteReader, isCode: boolean): string | undefined {
    return isCode ? this.names.get(from.byte() * 256 + from.byte()) : textOf(from.take(from.byte()));
  }
}
