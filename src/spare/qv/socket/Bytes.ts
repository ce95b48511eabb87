/** Writes and reads the bytes of messages. */

const utf8 = new TextEncoder();

export class ByteWriter {
  private readonly bytes: number[] = [];

  byte(...values: number[]): this {
    this.bytes.push(...values);
    return this;
  }

  all(bytes: Uint8Array): this {
    for (const byte of bytes) this.bytes.push(byte);
    return this;
  }

  /** 7 bits a byte, the lowest first; the high bit says that more follow. */
  number(value: number): this {
    // Division in place of shifts, which would cut the value to 32 bits. 300 goes as 172 (300 %
    // 128 = 44, with the high bit 128) and then 2. The value must be whole and not negative.
    let rest = value;
    for (; rest >= 128; rest = Math.floor(rest / 128)) this.bytes.push((rest % 128) | 128);
    return this.byte(rest);
  }

  /** With its length in front. */
  block(bytes: Uint8Array): this {
    return this.number(bytes.length).all(bytes);
  }

  text(text: string): this {
    return this.block(utf8.encode(text));
  }

  done(): Uint8Array {
    return Uint8Array.from(this.bytes);
  }
}

export class ByteReader {
  private at = 0;

  constructor(private readonly bytes: Uint8Array) {}

  get isDone(): boolean {
    return this.at >= this.bytes.length;
  }

  byte(): number {
    return this.take(1)[0];
  }

  take(length: number): Uint8Array {
    // Checked before the place moves, because `subarray` would quietly give fewer bytes past the
    // end. The result is a view into the message and not a copy, so a change to one shows in the
    // other.
    if (this.at + length > this.bytes.length) throw new Error('the message ends too early');
    this.at += length;
    return this.bytes.subarray(this.at - length, this.at);
  }

  rest(): Uint8Array {
    return this.take(this.bytes.length - this.at);
  }

  number(): number {
    let value = 0;
    // Undoes `ByteWriter.number`: 172 and 2 give 44 * 1 + 2 * 128 = 300. The first byte below 128
    // ends the number; if none comes, `take` throws at the end of the bytes.
    for (let unit = 1; ; unit *= 128) {
      const byte = this.byte();
      value += (byte % 128) * unit;
      if (byte < 128) return value;
    }
  }

  block(): Uint8Array {
    return this.take(this.number());
  }

  text(): string {
    return textOf(this.block());
  }
}

/** One after another; a message may be larger than a call can have arguments. */
export function joined(...parts: Uint8Array[]): Uint8Array<ArrayBuffer> {
  const all = new Uint8Array(parts.reduce((size, part) => size + part.length, 0));
  let at = 0;
  for (const part of parts) {
    all.set(part, at);
    at += part.length;
  }
  return all;
}

export const bytesOf = (text: string): Uint8Array => utf8.encode(text);

export const textOf = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);
