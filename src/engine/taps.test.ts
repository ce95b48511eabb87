import { beforeEach, describe, expect, test } from 'vitest';
import { clock, ENGINE_FRAME } from './clock';
import { Box, type Control, type Touch } from './control';
import { Panel } from './panel';
import { pointer } from './pointer';

/** A stage with a picture, a button on it, and whatever the case puts above them; everything writes down what it hears. */
let log: string[] = [];
let stage: Box;
let picture: Box;
let button: Box;

const sized = (name: string, x: number, y: number, width: number, height: number): Box =>
  Object.assign(new Box(), { name, x, y, width, height });
const hear = (control: Control, ...touches: Touch[]): void => {
  for (const touch of touches) control.on(touch, {}, () => void log.push(`${control.name} ${touch}`));
};
const tap = (x: number, y: number): void => {
  pointer.down(x, y);
  pointer.up(x, y);
};

beforeEach(() => {
  log = [];
  stage = sized('stage', 0, 0, 750, 1624);
  stage.mouseEnabled = true;
  picture = stage.addChild(sized('picture', 0, 0, 750, 800));
  button = picture.addChild(sized('button', 100, 100, 100, 100));
  hear(picture, 'click');
  hear(button, 'click');
  pointer.watch(stage);
});

describe('a tap on a button is heard by it and by what holds it, unless', () => {
  const both = ['button click', 'picture click'];
  test.each<{ what: string; heard: string[]; change: () => void }>([
    { what: 'nothing is in the way', heard: both, change: () => {} },
    {
      what: 'it is invisible',
      heard: ['picture click'],
      change: () => Object.assign(button, { visible: false }),
    },
    {
      what: 'its taps are off',
      heard: ['picture click'],
      change: () => Object.assign(button, { mouseEnabled: false }),
    },
    {
      what: 'the taps of what holds it are off',
      heard: [],
      change: () => Object.assign(picture, { mouseEnabled: false }),
    },
    { what: 'it is only transparent', heard: both, change: () => Object.assign(button, { alpha: 0 }) },
    {
      what: 'a cover without listeners lies over it',
      heard: both,
      change: () => stage.addChild(sized('cover', 0, 0, 750, 1624)),
    },
    {
      what: 'a cover that was told to take taps lies over it',
      heard: [],
      change: () => Object.assign(stage.addChild(sized('cover', 0, 0, 750, 1624)), { mouseEnabled: true }),
    },
    {
      what: 'a box with listeners lets taps through its empty parts',
      heard: both,
      change: () => {
        const layer = stage.addChild(sized('layer', 0, 0, 750, 1624));
        hear(layer, 'click');
        layer.mouseThrough = true;
      },
    },
    {
      what: 'its area for taps is elsewhere',
      heard: ['picture click'],
      change: () => Object.assign(button, { hitArea: { x: 200, y: 0, width: 9, height: 9 } }),
    },
    {
      what: 'it is turned and scaled about its middle',
      heard: both,
      change: () =>
        Object.assign(button, { x: 150, y: 150, anchorX: 0.5, anchorY: 0.5, rotation: 90, scale: 1.2 }),
    },
  ])('$what', ({ heard, change }) => {
    change();
    tap(110, 180);
    expect(log).toEqual(heard);
  });
});

test('the same method of the same owner hears a tap once, however often it was added', () => {
  const screen = { count: 0, more: () => void screen.count++ };
  button.on('click', screen, screen.more);
  button.on('click', screen, screen.more);
  tap(150, 150);
  expect(screen.count).toBe(1);
});

test('a swipe gives no click, except where sloppy taps are welcome', () => {
  const swipe = (): void => {
    pointer.down(110, 110);
    pointer.markSwipe();
    pointer.up(190, 190);
  };
  swipe();
  expect(log).toEqual([]);
  button.sloppyTaps = true;
  swipe();
  expect(log).toEqual(['button click', 'picture click']);
});

test('moving and leaving are for the control under a press, and never for a finger that hovers', () => {
  hear(button, 'press', 'move', 'leave', 'release');
  hear(stage, 'press', 'move', 'leave', 'release');
  pointer.move(150, 150);
  pointer.move(400, 400);
  expect(log).toEqual([]);
  pointer.down(150, 150);
  pointer.move(160, 150);
  pointer.move(400, 400);
  pointer.up(400, 400);
  pointer.move(150, 150);
  expect(log).toEqual([
    'button press',
    'stage press',
    'button move',
    'button move',
    'button leave',
    'stage release',
  ]);
});

test('a finger that leaves the canvas ends the press without a click', () => {
  hear(stage, 'leave', 'release');
  pointer.down(150, 150);
  pointer.cancel();
  pointer.up(150, 150);
  expect(log).toEqual(['stage leave']);
});

test('a drag scrolls a panel, taps no row, glides on and springs back from an end', () => {
  const panel = stage.addChild(
    Object.assign(new Panel(), { y: 800, width: 750, height: 300, scrolls: true }),
  );
  for (let i = 0; i < 10; i++) hear(panel.addChild(sized(`row ${i}`, 0, i * 100, 750, 100)), 'click');
  const drag = (from: number, to: number): void => {
    pointer.down(300, from);
    for (let i = 1; i <= 5; i++) {
      pointer.move(300, from + ((to - from) * i) / 5);
      clock.advance(ENGINE_FRAME);
    }
    pointer.up(300, to);
  };
  drag(1050, 850);
  expect(panel.scrollY).toBe(200);
  for (let i = 0; i < 30; i++) clock.advance(ENGINE_FRAME);
  expect(panel.scrollY).toBeGreaterThan(220);
  expect(log).toEqual([]);
  tap(300, 850);
  expect(log).toEqual([`row ${Math.floor((panel.scrollY + 50) / 100)} click`]);

  panel.scrollY = 0;
  drag(850, 1050);
  expect(panel.scrollY).toBe(-200);
  for (let i = 0; i < 5; i++) clock.advance(ENGINE_FRAME);
  expect(panel.scrollY).toBe(0);
});
