/** The envelope of everything that goes over the socket: a type, the length of the body in three bytes, the body. */
import { joined } from './Bytes';

export class Package {
  static readonly TYPE_HANDSHAKE = 1;
  static readonly TYPE_HANDSHAKE_ACK = 2;
  static readonly TYPE_HEARTBEAT = 3;
  static readonly TYPE_DATA = 4;
  static readonly TYPE_KICK = 5;

  static encode(type: number, body: Uint8Array = new Uint8Array()): Uint8Array<ArrayBuffer> {
    const { length } = body;
    return joined(Uint8Array.of(type, (length >> 16) & 255, (length >> 8) & 255, length & 255), body);
  }

  /** The first package of these bytes, and how many it takes; nothing while it has not arrived in full. */
  static decode(bytes: Uint8Array): { type: number; body: Uint8Array; size: number } | undefined {
    if (bytes.length < 4) return undefined;
    const [type, high, middle, low] = bytes;
    const size = 4 + (high << 16) + (middle << 8) + low;
    return bytes.length < size ? undefined : { type, body: bytes.slice(4, size), size };
  }
}
