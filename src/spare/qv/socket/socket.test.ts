import { expect, test, vi } from 'vitest';
import { clock, startEngine } from '#engine';
import { spareSettings } from '#game/spare/base/spareSettings';
import { GameBaseModule } from '#game/spare/baseClass/fsm/GameBaseModule';
import { MsgNames, MsgTypes } from '#game/spare/baseClass/socket/MsgNames';
import { MessageContext } from '#game/spare/qv/framework/mvc/MessageContext';
import { World } from '../../../../tests/headless/world';
import { bytesOf, textOf } from './Bytes';
import { type Definitions, FieldCodec } from './FieldCodec';
import { Message } from './Message';
import { Package } from './Package';
import { type Socket, SocketClient } from './SocketClient';
import { SocketController } from './SocketController';

startEngine(new World({}).platform(() => {}));

const play: Definitions = {
  'room.play': {
    cards: { option: 'repeated', type: 'uInt32', tag: 1 },
    shift: { option: 'required', type: 'sInt32', tag: 2 },
    names: { option: 'repeated', type: 'string', tag: 3 },
    share: { option: 'optional', type: 'double', tag: 4 },
    seat: { option: 'optional', type: 'Seat', tag: 5 },
    __tags: { 1: 'cards', 2: 'shift', 3: 'names', 4: 'share', 5: 'seat' },
  },
  'message Seat': { warm: { option: 'optional', type: 'float', tag: 1 }, __tags: { 1: 'warm' } },
};

test('fields go by number, and lists of numbers with their count', () => {
  const codec = new FieldCodec(play, play);
  const encode = (message: object): number[] => [...(codec.encode('room.play', { ...message }) ?? [])];
  expect(encode({ cards: [1, 300, 2] })).toEqual([8, 3, 1, 0xac, 0x02, 2]);
  expect([-1, -2, 2].map(shift => encode({ shift })[1])).toEqual([1, 3, 4]);
  const message = { cards: [7], shift: -300, names: ['丽拉', ''], share: 0.1, seat: { warm: 0.5 } };
  expect(codec.decode('room.play', Uint8Array.from(encode(message)))).toEqual(message);
  expect(codec.encode('constructor', {})).toBeUndefined();
});

test('a request carries its id and its route, as a code where there is one', () => {
  const message = new Message(new Map([['room.play', 258]]));
  expect([...message.encode(300, 'room.play', {})]).toEqual([1, 0xac, 0x02, 1, 2, ...bytesOf('{}')]);
  expect([...message.encode(0, 'hi', {})]).toEqual([2, 2, ...bytesOf('hi{}')]);
});

/** A server that records what it hears. */
class Server implements Socket {
  static all: Server[] = [];
  binaryType: BinaryType = 'blob';
  readyState = 0;
  heard: { type: number; body: Uint8Array }[] = [];
  onopen: Socket['onopen'] = null;
  onclose: Socket['onclose'] = null;
  onerror: Socket['onerror'] = null;
  onmessage: Socket['onmessage'] = null;

  constructor() {
    Server.all.push(this);
  }

  accept(): void {
    this.readyState = 1;
    this.onopen?.();
    this.say(Package.encode(1, bytesOf('{"code":200,"sys":{"heartbeat":3}}')));
  }

  say(...packages: Uint8Array[]): void {
    const bytes = Uint8Array.from(packages.flatMap(one => [...one]));
    this.onmessage?.({ data: bytes.buffer });
  }

  send(data: unknown): void {
    const found = Package.decode(data as Uint8Array);
    if (found) this.heard.push(found);
  }

  close(): void {
    this.readyState = 3;
  }
}

const pass = (seconds: number): void => {
  for (let frame = 0; frame < seconds * 30 + 1; frame++) clock.advance(1000 / 30);
};

test('messages arrive whole, whether they come together or in pieces', () => {
  const client = new SocketClient(() => new Server());
  const heard: unknown[] = [];
  const owner = { hear: (body: unknown) => void heard.push(body) };
  client.init('wss://game.example');
  const server = Server.all.at(-1) as Server;
  server.accept();
  client.on('news', owner, owner.hear);
  client.request('room.ask', { of: 1 }, owner, owner.hear);
  expect(textOf(server.heard.at(-1)?.body ?? new Uint8Array())).toContain('room.ask{"of":1}');

  const news = Package.encode(4, Uint8Array.of(6, 4, ...bytesOf('news"fresh"')));
  const answer = Package.encode(4, Uint8Array.of(4, 1, ...bytesOf('"yes"')));
  server.say(answer, Package.encode(3), news.slice(0, 7));
  expect(heard).toEqual(['yes']);
  server.say(news.slice(7));
  expect(heard).toEqual(['yes', 'fresh']);
  client.notify('photo', { data: 'x'.repeat(300_000) });
  expect(server.heard.at(-1)?.body.length).toBeGreaterThan(300_000);
  client.disconnect();
});

test('a silent server is left and asked again; after three refusals there is peace', () => {
  Server.all = [];
  vi.stubGlobal('WebSocket', Server);
  Object.assign(spareSettings, { socketUrl: 'wss://game.example' });
  const module = new (class extends GameBaseModule {})();
  const context = new MessageContext('net', module);
  const { instance } = SocketController;
  context.addController(instance);
  const say = (name: string, ...params: unknown[]): unknown =>
    module.strategy.notifyCreate(name, MsgTypes.BASE_QUEUE, ...params).handled;

  expect(say(MsgNames.SOCKET_CONNECT, 'game.example', 443)).toBe(true);
  Server.all[0].accept();
  say(MsgNames.SOCKET_SEND, 'room.leave', { of: 1 });
  expect(textOf(Server.all[0].heard.at(-1)?.body ?? new Uint8Array())).toContain('room.leave{"of":1}');
  pass(12);
  expect(Server.all).toHaveLength(1);
  pass(1.5);
  expect(Server.all).toHaveLength(2);
  pass(60);
  expect(Server.all).toHaveLength(5);
  vi.unstubAllGlobals();
});
