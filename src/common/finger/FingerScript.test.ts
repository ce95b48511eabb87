import { beforeEach, expect, test } from 'vitest';
import { Box, clock, ENGINE_FRAME, openStage, pointer, stage, startEngine } from '#engine';
import { World } from '../../../tests/headless/world';
import { FingerScript } from './FingerScript';

startEngine(new World({}).platform(() => {}));
openStage(750, 1624);

/** What the finger was heard to do: the travel pixel by pixel, each slow move, the direction at the end. */
let travel: number[] = [];
let slow: number[] = [];
let ends: string[] = [];
let finger: FingerScript;

beforeEach(() => {
  finger?.onRemove();
  [travel, slow, ends] = [[], [], []];
  const screen = stage.addChild(Object.assign(new Box(), { width: 750, height: 1624, mouseEnabled: true }));
  finger = new FingerScript(screen, {
    mouseMove: offset => void travel.push(offset),
    slowMouseMove: offset => void slow.push(offset),
    mouseUp: fingerDir => void ends.push(fingerDir),
  });
});

/** From place to place, one an engine frame, or as often as the display draws. */
function swipe(places: readonly (readonly [x: number, y: number])[], ms = ENGINE_FRAME): void {
  pointer.down(300, 800);
  for (const [x, y] of places) {
    pointer.move(300 + x, 800 + y);
    clock.advance(ms);
  }
  pointer.up(pointer.x, pointer.y);
}

const sum = (offsets: readonly number[]): number => offsets.reduce((all, one) => all + one, 0);

test.each([
  ['20 pixels up', [[0, -20]], 0, []],
  ['21 pixels up', [[0, -21]], -21, ['UP']],
  ['up, and half as far to the side', [[15, -30]], -30, ['UP']],
  ['askew', [[20, -30]], 0, []],
  [
    'up, then to the side',
    [
      [0, -40],
      [200, -40],
    ],
    -40,
    ['UP'],
  ],
  ['to the right', [[50, 10]], 50, ['RIGHT']],
] as const)('a finger that goes %s', (_way, places, moved, heard) => {
  swipe(places);
  expect([sum(travel), ends]).toEqual([moved, heard]);
  expect(travel.every(pixel => Math.abs(pixel) === 1)).toBe(true);
  expect(sum(slow)).toBeCloseTo(moved * 0.7);
});

test.each([30, 60, 120])('a slow finger is followed as far as it goes, at %i frames a second', rate => {
  const frames = 3 * rate;
  const places = Array.from({ length: frames }, (_, i) => [0, (-225 * (i + 1)) / frames] as const);
  swipe(places, 1000 / rate);
  expect(sum(travel)).toBe(-225);
});

const steady = Array.from({ length: 5 }, (_, i) => [0, -30 - i * 10] as const);

test('the content glides on, slower with every frame, and as far on a fast display', () => {
  swipe(steady);
  travel = [];
  for (let i = 0; i < 120; i++) clock.advance(ENGINE_FRAME);
  expect(travel.slice(0, 3).map(step => step.toFixed(2))).toEqual(['-5.94', '-5.82', '-5.65']);
  const way = sum(travel);
  expect(way).toBeCloseTo(-67.3, 0);

  swipe(steady);
  travel = [];
  for (let i = 0; i < 480; i++) clock.advance(ENGINE_FRAME / 4);
  expect(Math.abs(sum(travel) / way - 1)).toBeLessThan(0.1);
  expect(travel[0]).toBeGreaterThan(-2);
});

test('after a hiccup of the phone the glide is no leap', () => {
  swipe([[0, -1500]]);
  travel = [];
  clock.advance(ENGINE_FRAME);
  expect(travel.map(Math.round)).toEqual([-238]);
});
