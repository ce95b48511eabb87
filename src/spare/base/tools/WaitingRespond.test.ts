/*
 * Runs waits against a clock that the test moves by hand, so that ten seconds pass at once. Each
 * case starts a wait, starts it again, and looks at the panel shortly before and shortly after its
 * limit. The pool at the end needs no clock.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, clock, ENGINE_FRAME, startEngine } from '#engine';
import { SharedPool } from '#game/spare/baseClass/SharedPool';
import { World } from '../../../../tests/headless/world';
import { WaitingRespond } from './WaitingRespond';

const { instance } = WaitingRespond;
/**
 * Goes frame by frame, so a time that is no multiple of a frame is rounded up.
 */
const pass = (ms: number): void => {
  for (let passed = 0; passed < ms; passed += ENGINE_FRAME) clock.advance(ENGINE_FRAME);
};

beforeEach(() => startEngine(new World({}).platform(() => {})));

// Type 7 has no text of its own and falls back to the first one; a limit of 0 sets no timer.
test.each([
  { type: 1, limit: undefined, says: '登录中...', until: 10_000 },
  { type: 5, limit: 3000, says: '连接服务器中...', until: 3000 },
  { type: 7, limit: 0, says: '登录中...', until: Number.POSITIVE_INFINITY },
])('a wait of type $type says "$says" until $until', ({ type, limit, says, until }) => {
  instance.showWaitingView(type, limit);
  pass(2000);
  // The second wait counts from its own start.
  instance.showWaitingView(type, limit);
  // A timer left over from the first wait would show below: with a limit of 3000 it would hide the
  // panel 1000 ms from here, long before the check at 2800.
  const { gui } = WaitingRespond;
  expect([gui.txt_context.text, WaitingRespond.loadinObj]).toEqual([says, { title: says }]);
  const { rotation } = gui.zhuanq;
  // An endless wait is followed for 20 seconds only, and must still be visible after them.
  pass(Math.min(until, 20_000) - 200);
  expect([gui.visible, gui.zhuanq.rotation > rotation]).toEqual([true, true]);
  pass(400);
  expect(gui.visible).toBe(until > 20_000);
  instance.hideWaitingView();
  expect([gui.visible, WaitingRespond.loadinObj]).toEqual([false, undefined]);
});

test('a shared pool gives the first hidden thing, and takes all off the screen at once', () => {
  const layer = new Box();
  const pool = new SharedPool(() => new Box());
  const things = [new Box(), new Box(), new Box()];
  for (const thing of things) pool.putCacheItem(layer.addChild(thing));
  things[1].visible = false;
  expect([pool.getCacheItem(), pool.getSize()]).toEqual([things[1], 3]);
  pool.clearAllItems();
  expect([pool.getSize(), layer.children]).toEqual([0, []]);
});
