import { afterEach, expect, test } from 'vitest';
import { measure } from '#art/pack';
import { startGame } from '../../tests/headless/game';

afterEach(() => {
  globalThis.velmoraShell = undefined;
});

test.each([
  [1000, { code: 1 }, 'Tavo分享成功'],
  ['1001', { code: '-1' }, 'Pelio分享失败'],
  ['1001', {}, '取消Pelio分享'],
  [1000, undefined, undefined],
  [77, { code: 1 }, undefined],
  ['__proto__', { code: 1 }, undefined],
])('the host reports %s with %j, and the reader reads %s', async (event, result, said) => {
  const game = await startGame();
  globalThis.onEventNotify?.(event, result);
  const find = (): unknown => game.find('txt_context');
  if (said) expect(find()).toMatchObject({ text: said });
  else expect(find).toThrow();
});

test('what the host says is heard, even if it cannot be written down', async () => {
  const game = await startGame();
  await game.advance(4500);
  const circle: Record<string, unknown> = {};
  circle.circle = circle;
  game.inside.UserData.itemPos = -77;
  globalThis.onEventNotify?.(5, circle);
  expect(game.storage.get('_saveStr')).toContain('"itemPos":-77');
});

const whole = { networkType: () => 0, call() {}, openWebView() {}, closeWebView() {} };
const fail = (): never => {
  throw new Error('closed');
};

test.each([
  ['has no message channel', whole],
  ['has a broken one', { ...whole, send: fail }],
  ['has nothing to offer', {}],
  ['fails at everything', { networkType: fail, call: fail, send: fail }],
])('the title opens in a native shell that %s', async (_, shell) => {
  globalThis.velmoraShell = shell as typeof globalThis.velmoraShell;
  const game = await startGame();
  await game.advance(200);
  expect(game.find('phoneInput').visible).toBe(true);
});

/** Asks for a code that cannot come, and starts to read. */
async function startWithoutCode() {
  const game = await startGame({ measure });
  await game.advance(6000);
  Object.assign(game.find('phoneInput'), { text: '13800138000' });
  await game.tapOn(game.find('seedBtn'));
  await game.tapOn(game.find('btn_start'));
  await game.advance(1000);
  return game;
}

test('a shell that cannot send the code to a phone locks nobody out, and its film can be closed', async () => {
  globalThis.velmoraShell = { openWebView() {} } as unknown as typeof globalThis.velmoraShell;
  const game = await startWithoutCode();
  const { EventCenter } = game.inside;
  EventCenter.instance.event(EventCenter.FINISH_CHAPTER, 10004);
  await game.advance(17_000);
  await game.tapOn(game.find('videCloseBanner'));
  expect(game.shown('finishBannerGroup')).toBeUndefined();
});

test('without a network no code can come, and the reader gets in without one', async () => {
  globalThis.velmoraShell = whole;
  const game = await startWithoutCode();
  expect(game.find('box_click').visible).toBe(true);
});

test('a banner server that never answers keeps nobody from the title', async () => {
  globalThis.velmoraShell = { networkType: () => 1, call() {}, openWebView() {}, closeWebView() {} };
  const line = (path: string): Promise<void> =>
    path.includes('bannerGroup') ? new Promise(() => {}) : Promise.resolve();
  const game = await startGame({ line });
  await game.advance(2200);
  expect(game.find('phoneInput').visible).toBe(true);
});

test('a native shell is asked for the device once, its answer never reaches the console, and it may fail', async () => {
  const sent: string[] = [];
  globalThis.velmoraShell = {
    networkType: () => 0,
    call() {
      throw new Error('no such method');
    },
    send(message, answer) {
      sent.push(message);
      answer(JSON.stringify({ cmdid: 1, data: JSON.stringify({ ver: '2.0', duid: 'device-7' }) }));
    },
    openWebView() {},
    closeWebView() {},
  };
  const game = await startGame();
  await game.advance(200);
  expect(sent).toEqual(['{"cmd":9,"cmdid":1,"body":""}']);
  expect(game.console.join()).not.toContain('device-7');
  expect(game.inside.UserData.getBeginChapterTimer()).toMatch(/ : /);
});
