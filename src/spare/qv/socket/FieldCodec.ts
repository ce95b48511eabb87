/** Messages by field numbers in place of names, for the routes whose fields the server has announced. */
import { ByteReader, ByteWriter } from './Bytes';

export interface Field {
  /**
   * Only 'repeated' changes how a field is written and read; the other two are treated alike, and
   * a field that is absent stays absent.
   */
  option: 'optional' | 'required' | 'repeated';
  /** One of the names below, or that of a nested message. */
  type: string;
  tag: number;
}

/** Field names with their fields, and how to find them back. */
type Definition = Record<string, Field | Record<string, unknown>> & {
  __tags?: Record<number, string>;
  __messages?: Record<string, Definition>;
};

/** By route, or by "message " and a type name that several routes share. */
export type Definitions = Record<string, Definition>;

type Fields = Record<string, unknown>;

interface Plain {
  wire: number;
  write: (to: ByteWriter, value: never) => void;
  read: (from: ByteReader) => unknown;
}

const signed: Plain = {
  wire: 0,
  // Folds the sign into the lowest bit, so that small negative values stay short: 3 becomes 6 and
  // -3 becomes 5. Reading turns the odd 5 back into -(5 + 1) / 2 = -3.
  write: (to, value: number) => void to.number(value < 0 ? -2 * value - 1 : 2 * value),
  read: from => {
    const value = from.number();
    return value % 2 === 1 ? -(value + 1) / 2 : value / 2;
  },
};

const real = (wire: number, size: 4 | 8): Plain => ({
  wire,
  write(to, value: number) {
    const view = new DataView(new ArrayBuffer(size));
    if (size === 4) view.setFloat32(0, value, true);
    else view.setFloat64(0, value, true);
    to.all(new Uint8Array(view.buffer));
  },
  read(from) {
    // `take` gives a view whose `buffer` is that of the whole message; the copy made by `slice`
    // has a buffer of just these bytes, so offset 0 is right.
    const view = new DataView(from.take(size).slice().buffer);
    return size === 4 ? view.getFloat32(0, true) : view.getFloat64(0, true);
  },
});

const NUMBERS = new Map<string, Plain>([
  ['uInt32', { wire: 0, write: (to, value: number) => void to.number(value), read: from => from.number() }],
  ['sInt32', signed],
  ['int32', signed],
  ['float', real(5, 4)],
  ['double', real(1, 8)],
]);

const TEXT: Plain = { wire: 2, write: (to, value: string) => void to.text(value), read: from => from.text() };

export class FieldCodec {
  /** The client's set writes what is sent, the server's reads what comes. */
  constructor(
    private readonly client: Definitions = {},
    private readonly server: Definitions = {},
  ) {}

  /** Nothing for a route without a definition. */
  encode(route: string, message: Fields): Uint8Array | undefined {
    const definition = own(this.client, route);
    return definition && write(message, definition, this.client);
  }

  decode(route: string, bytes: Uint8Array): Fields | undefined {
    const definition = own(this.server, route);
    return definition && read(new ByteReader(bytes), definition, this.server);
  }
}

/** The names come from the server: only what is really there may be found. */
function own<Value>(
  from: Record<string | number, Value> | undefined,
  name: string | number,
): Value | undefined {
  return from && Object.hasOwn(from, name) ? from[name] : undefined;
}

function write(message: Fields, definition: Definition, shared: Definitions): Uint8Array {
  const to = new ByteWriter();
  for (const [name, value] of Object.entries(message)) {
    // Names with `__` in front are the definition's own tables, not fields. They and names without
    // a field are left out without an error.
    const field = name.startsWith('__') ? undefined : (own(definition, name) as Field | undefined);
    if (!field) continue;
    const { wire, write: one } = typeOf(field, definition, shared);
    // The wire number takes the three lowest bits and the tag sits above them: a string with tag 2
    // gives 2 * 8 + 2 = 18. Reading divides by 8 and takes the type from its own definition.
    const key = field.tag * 8 + wire;
    const values = (field.option === 'repeated' ? value : [value]) as never[];
    const isCounted = field.option === 'repeated' && NUMBERS.has(field.type);
    // Repeated numbers share one key and a count of items: [5, 6] as uInt32 with tag 3 goes as 24,
    // 2, 5, 6. Other repeated types have the key before each item. An empty list writes nothing,
    // so the reader gets no such field.
    if (isCounted && values.length > 0) to.number(key).number(values.length);
    for (const item of values) {
      if (!isCounted) to.number(key);
      one(to, item);
    }
  }
  return to.done();
}

function read(from: ByteReader, definition: Definition, shared: Definitions): Fields {
  const found = new Map<string, unknown>();
  while (!from.isDone) {
    const tag = Math.floor(from.number() / 8);
    const name = own(definition.__tags, tag);
    const field = name === undefined ? undefined : (own(definition, name) as Field | undefined);
    if (name === undefined || !field) throw new Error(`a field has the unknown number ${tag}`);
    const { read: one } = typeOf(field, definition, shared);
    if (field.option !== 'repeated') {
      found.set(name, one(from));
      continue;
    }
    const list = (found.get(name) ?? []) as unknown[];
    // A list of numbers brings its count, any other has one item behind each key; a key that comes
    // again adds to the list found so far.
    for (let left = NUMBERS.has(field.type) ? from.number() : 1; left > 0; left--) list.push(one(from));
    found.set(name, list);
  }
  return Object.fromEntries(found);
}

function typeOf({ type }: Field, definition: Definition, shared: Definitions): Plain {
  const plain = type === 'string' ? TEXT : NUMBERS.get(type);
  if (plain) return plain;
  // A type nested in this definition wins over a shared one of the same name. The lookup happens
  // only when a value is written or read, so a type may contain itself.
  const nested = own(definition.__messages, type) ?? own(shared, `message ${type}`);
  if (!nested) throw new Error(`a field has the unknown type ${type}`);
  return {
    wire: 2,
    write: (to, value: Fields) => void to.block(write(value, nested, shared)),
    read(from) {
      const bytes = from.block();
      // An empty block reads as `false`, not as an empty object.
      return bytes.length > 0 && read(new ByteReader(bytes), nested, shared);
    },
  };
}
