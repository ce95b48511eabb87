/*
 * Checks the small tools, most of them through one table of questions and answers, and those that
 * touch the screen on a real stage with a clock moved by hand. Pointer and frames are driven by
 * the test itself, so a drag or a turn of the stage shows its result only after the clock has
 * advanced.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, clock, ENGINE_FRAME, Label, openStage, pointer, stage, startEngine } from '#engine';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { LayerManager } from '#game/baseClass/LayerManager';
import { World } from '../../../../tests/headless/world';
import { BaseTool } from './BaseTool';
import { ColourTools } from './ColourTools';
import { GuiTools } from './GuiTools';
import { handler } from './handler';
import { pailie } from './pailie';
import { ScreenTurns } from './ScreenTurns';
import { TextTools } from './TextTools';

// Every test gets a new world and opens the stage again, since several of them add controls to it
// or turn it.
beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  openStage(750, 1624);
});

// The questions are functions, so they run inside the test, after the engine has started. The day
// is built from local parts, as `getTimeStr` reads it, and so holds in any time zone; month 2 is
// March. The cut name loses one character at a time until 'Li%E4%BD%A0' can be decoded. In the
// login case the first call stores the day that the second one finds.
test.each<[string, () => unknown, unknown]>([
  ['a small number', () => TextTools.formatNumber(999_999.9), '999999'],
  ['a large number', () => TextTools.formatNumber(12_345_678), '1234万'],
  ['a day', () => TextTools.getTimeStr(new Date(2024, 2, 5).getTime() / 1000), '2024/3/5'],
  ['a query', () => TextTools.buildQuery({ a: 'x&y', b: 1 }), 'a=x%26y&b=1'],
  ['a ready query', () => TextTools.buildQuery('a=x&y'), 'a=x&y'],
  ['a value of an address', () => TextTools.getUrlParam('b', 'http://x.y/?a=1&b=%E4%BD%A0'), '你'],
  ['no value of an address', () => TextTools.getUrlParam('b', 'http://x.y/b=1'), null],
  ['a name that was cut off', () => TextTools.decodeNickName('Li%E4%BD%A0%E4%BD'), 'Li你'],
  ['a name that ends in a sign', () => TextTools.decodeNickName('Li%'), 'Li'],
  ['no name', () => TextTools.decodeNickName(), ''],
  ['pairs, each once', () => pailie(['a', 'b', 'c'], 2, false).map(String), ['a,b', 'a,c', 'b,c']],
  ['pairs, also of one thing', () => pailie(['a', 'b'], 2).map(String), ['a,a', 'a,b', 'b,b']],
  ['a newer version', () => BaseTool.compareVersion('1.0.10', '1.0.2.9'), 1],
  ['no version', () => BaseTool.compareVersion(undefined, '1.0.2'), 0],
  ['keys in order', () => Object.keys(BaseTool.sortObjByKey({ b: 1, a: 2 })), ['a', 'b']],
  ['rows for a list', () => BaseTool.getKeyValue(['x']), [{ uid: '0', text: 'x' }]],
  ['pairs to send', () => BaseTool.hdSerialize({ 'a b': 'ü', c: true }), 'a%20b=%C3%BC&c=true'],
  ['today, then today again', () => [BaseTool.isSameLogin(), BaseTool.isSameLogin()], [false, true]],
  ['no digest without its library', () => BaseTool.md5('x'), undefined],
])('tools know %s', (_name, ask, answer) => {
  expect(ask()).toEqual(answer);
});

test('a place inside a scaled parent is found on the stage', () => {
  const parent = stage.addChild(new Box());
  Object.assign(parent, { x: 100, y: 200, width: 10, height: 10, anchorX: 0.5, anchorY: 0.5, scale: 2 });
  const thing = parent.addChild(new Box());
  Object.assign(thing, { x: 10, y: 20 });
  // The parent's anchor takes 0.5 × 10 off each coordinate, then its scale doubles the rest: 100 +
  // (10 − 5) × 2 = 110 and 200 + (20 − 5) × 2 = 230.
  expect(BaseTool.localToGlobal(thing)).toEqual({ x: 110, y: 230 });
  // The walk stops before the given container, here at once, so the control's own x and y remain.
  expect(BaseTool.localToGlobal(thing, parent)).toEqual({ x: 10, y: 20 });
  const point = { x: 1, y: 1 };
  // This variant leaves out scale and anchor: 1 + 100 and 1 + 200. The last argument asks for a
  // copy, so `point` is still (1, 1) afterwards.
  expect(GuiTools.localToGlobal(thing, point, true)).toEqual({ x: 101, y: 201 });
  // Without that argument `point` itself is moved, to (101, 201) and back again.
  expect(GuiTools.globalToLocal(thing, GuiTools.localToGlobal(thing, point))).toEqual({ x: 1, y: 1 });
});

test('a number is a row of pictures', () => {
  // The symbol takes the first place, which moves the digits of 15 to 20 and 40.
  const row = GuiTools.createNumberSprite('pack/', 'n', 20, 15, '+');
  expect(row.children).toMatchObject([
    { skin: 'pack/n+.png', x: 0 },
    { skin: 'pack/n1.png', x: 20 },
    { skin: 'pack/n5.png', x: 40 },
  ]);
});

test('a long text scrolls where it stood', () => {
  const text = Object.assign(new Label(), {
    x: 50,
    y: 60,
    width: 100,
    height: 40,
    fontSize: 20,
    wordWrap: true,
  });
  text.text = '很长的一段文字'.repeat(9);
  stage.addChild(text);
  const panel = GuiTools.AddTextScroll(text);
  // The panel takes over the label's place and its height of 40, while the label grows to its full
  // text; what sticks out is the way it can scroll.
  expect([panel.x, panel.height, panel.scrollEnd]).toEqual([50, 40, text.textHeight - 40]);
  // The finger goes down inside the panel, which spans 60 to 100 in height. From 90 to 60 it moves
  // up by 30, and the text follows by as much.
  pointer.down(60, 90);
  clock.advance(ENGINE_FRAME);
  for (const y of [70, 60]) {
    pointer.move(60, y);
    clock.advance(ENGINE_FRAME);
  }
  expect(panel.scrollY).toBe(30);
  pointer.up(60, 60);
});

test('a closed button is pale, and a look replaces the one before', () => {
  const thing = new Box();
  ColourTools.btnOpen(thing, false);
  expect([thing.alpha, thing.mouseEnabled]).toEqual([0.5, false]);
  ColourTools.addDark(thing);
  ColourTools.addDarkGrowFilterr(thing);
  // Two looks were set, but the second assignment replaced the first.
  expect(thing.filters).toHaveLength(1);
  ColourTools.removeDarkClor(thing);
  expect(thing.filters).toHaveLength(0);
});

test.each([
  { once: true, heard: ['a1'] },
  { once: false, heard: ['a1', 'a2'] },
])('a handler is called once: $once', ({ once, heard }) => {
  const told: string[] = [];
  const tell = (word: string, number: number): void => void told.push(word + number);
  // 'a' is preset and each call adds its number. With `once` the second call is ignored, so 'a2'
  // is missing.
  const later = handler<[string], [number]>(told, tell, ['a'], once);
  for (const number of [1, 2]) later(number);
  expect(told).toEqual(heard);
});

test('a stage that was laid on its side is upright again when the title opens', () => {
  const lies = (): number[] => [stage.width, stage.height, LayerManager.mainUI.x, LayerManager.mainUI.y];
  ScreenTurns.setScreenHorizontal();
  // The turn is put off by a frame, so the size is read only after the clock has moved on.
  clock.advance(2 * ENGINE_FRAME);
  expect(lies()).toEqual([1136, 640, 244, 0]);
  QuickUtils.setScreenVertical();
  clock.advance(2 * ENGINE_FRAME);
  expect(lies()).toEqual([640, 1136, 0, 244]);
});
