/*
 * Runs the native commands, the voice recorder, the device facts, the hall servers and the
 * distance formula against a fake shell. Before each test a new `World` starts the engine and
 * `velmoraShell` is replaced by an object that records what it is sent. A command goes out through
 * `send`, lands parsed in `sent`, and is answered from `answer` within the same call. What callers
 * get back is gathered by `tell` in `told`, so a test sets `answer` first, then asks, then
 * compares the two lists.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { clock, ENGINE_FRAME, startEngine } from '#engine';
import { BaseConfig } from '#game/baseClass/BaseConfig';
import { DeviceConfig } from '#game/spare/baseClass/DeviceConfig';
import { HallServers } from '#game/spare/baseClass/HallServers';
import { World } from '../../../../tests/headless/world';
import { Distance } from './distance';
import { NativeCommands } from './NativeCommands';
import { VoiceRecorder } from './VoiceRecorder';

let world: World;
let sent: { cmd: number; cmdid: number; body: unknown }[] = [];
/** What the shell says to the next command. */
let answer = '';
const told: unknown[] = [];
const tell = (data: unknown): void => void told.push(data);

beforeEach(() => {
  world = new World({ userAgent: 'Mozilla (Linux; Android 9) AppleWebKit/5 Mobile Safari/5' });
  startEngine(world.platform(() => {}));
  sent = [];
  // `tell` is bound to this one array, so it is emptied in place.
  told.length = 0;
  answer = '';
  globalThis.velmoraShell = {
    networkType: () => 1,
    call() {},
    send(message, answered) {
      sent.push(JSON.parse(message));
      // An empty `answer` leaves the command open, which lets a test answer later through
      // `onCallBack`.
      if (answer) answered(answer);
    },
    openWebView() {},
    closeWebView() {},
    desktop: (_message, answered) => answered('wifi'),
  };
});

afterEach(() => {
  globalThis.velmoraShell = undefined;
});

test.each<[string, () => void, [number, unknown][]]>([
  ['an address', () => NativeCommands.OpenURL('a://b'), [[13, { url: 'a://b' }]]],
  ['a frame rate', () => NativeCommands.SetFrameRate(60), [[15, 60]]],
  ['a shake', () => NativeCommands.vibrate(), [[18, { du: 500 }]]],
  [
    'a copy',
    () => NativeCommands.setPasteBoardAndOpenJX2('x'),
    [
      [21, { title: 'x' }],
      [13, { url: 'tavo://' }],
    ],
  ],
  ['a secret', () => NativeCommands.encrypt('x', 'k', tell), [[28, { content: 'x', key: 'k' }]]],
  ['no newer game without an address', () => NativeCommands.hotUpdate(), []],
])('the shell is asked for %s', (_name, ask, commands) => {
  ask();
  // `cmdid` is left out of the comparison; a row fixes just the command number, the body and the
  // order, as in the copy that sends 21 before 13.
  expect(sent.map(({ cmd, body }) => [cmd, body])).toEqual(commands);
});

test('answers find those who asked', () => {
  answer = 'not json';
  NativeCommands.getCopyContest(tell);
  answer = JSON.stringify([
    { appurl: 'a://', isInstalled: 0 },
    { appurl: 'b://', isInstalled: 1 },
  ]);
  NativeCommands.checkInstalls(['a://', 'b://'], tell);
  // Without this the shell would answer `callAlways` at once and add an entry to `told`.
  answer = '';
  const id = NativeCommands.callAlways(19, '', tell);
  for (const news of ['on', 'off']) NativeCommands.onCallBack(id, news);
  NativeCommands.OnRemoveCallBack(id);
  // The id was removed a line earlier, so this second 'on' must not reach `tell`.
  NativeCommands.onCallBack(id, 'on');
  NativeCommands.startMonActive(() => tell('front'));
  NativeCommands.onCallBack(sent[sent.length - 1].cmdid, undefined);
  // 'front' is expected twice although the shell reports just once after `startMonActive`.
  expect(told).toEqual([{ paste: 'not json' }, ['b://'], 'on', 'off', 'front', 'front']);
});

test('a voice is recorded when it lasts, and played to its end', () => {
  answer = 'x'.repeat(2000);
  const record = (ms: number): boolean => {
    const isStarted = VoiceRecorder.startRecord();
    world.advance(ms);
    VoiceRecorder.stopRecord(data => tell(data.length));
    return isStarted;
  };
  // The 400 ms recording starts but hands over nothing, and the next one, tried straight after it,
  // is refused. Only after three more seconds does a 600 ms recording start and give its 2000
  // characters.
  expect([record(400), record(600)]).toEqual([true, false]);
  world.advance(3000);
  expect([record(600), told]).toEqual([true, [2000]]);
  answer = '0.1';
  VoiceRecorder.playFile('voice', () => tell('heard'));
  // The body is itself a JSON text inside the JSON message, hence the second parse. Had nothing
  // been sent, `String` would give 'undefined' and the parse would throw.
  expect(JSON.parse(String(sent.at(-1)?.body))).toEqual({ vol: 0.7, buf: 'voice', data: 'voice' });
  for (let frame = 0; frame < 5; frame += 1) clock.advance(ENGINE_FRAME);
  expect(told.at(-1)).toBe('heard');
});

test('the device is known once the shell has told of it', () => {
  const facts = (): unknown[] => {
    const { bundleVersion, isAndroid, isIPad, isIOS, isJxInstalled } = DeviceConfig;
    return [bundleVersion, isAndroid, isIPad, isIOS, isJxInstalled];
  };
  // The user agent already names Android, yet `isAndroid` stays false until app info has been
  // taken.
  expect(facts()).toEqual(['1.0.0', false, false, false, false]);
  NativeCommands.GetNetworkStatus(tell);
  BaseConfig.takeAppInfo({ ver: '2.1' });
  expect(facts()).toEqual(['2.1.0', true, false, false, true]);
  NativeCommands.GetNetworkStatus(tell);
  BaseConfig.takeAppInfo({ deviceModel: 'iPad7,1', jxinstall: 0 });
  // The second info has no `ver`, so 2.1.0 stays, while the device model turns Android off and
  // iPad and iOS on.
  expect(facts()).toEqual(['2.1.0', false, true, true, false]);
  // The network was asked about twice, but just the first question went to `desktop`, the one
  // source of 'wifi'.
  expect([told, sent.length]).toEqual([['wifi'], 1]);
  const { onMobile, onAndriod, onIPhone, onPC, isNativeMobileApp } = DeviceConfig;
  expect([onMobile, onAndriod, onIPhone, onPC, isNativeMobileApp]).toEqual([true, true, false, false, true]);
});

test('readers are spread over the servers', () => {
  for (const port of [1, 2, 3]) {
    HallServers.HallServiceIp = `10.0.0.${port}`;
    HallServers.HallServicePort = port;
  }
  let last: string | undefined;
  for (let times = 0; times < 9; times += 1) {
    // Read once and kept, since each further read of the address moves on to another server. The
    // port read afterwards must belong to the address just given, as 2 does to 10.0.0.2.
    const next = HallServers.HallServiceIp;
    expect(next).not.toBe(last);
    expect(next).toBe(`10.0.0.${HallServers.HallServicePort}`);
    last = next;
  }
});

test('a degree along the equator is a hundred and eleven kilometres', () => {
  // In metres: 111,319.49 × 360 is about 40,075 km, once round the equator. The precision of 1
  // allows a difference below 0.05.
  expect(Distance(10, 0, 11, 0)).toBeCloseTo(111_319.49, 1);
});
