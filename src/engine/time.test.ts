/*
 * Drives the engine's one shared clock by hand and checks what timers, tweens, layout timelines
 * and `dispose` do frame by frame. Handlers write words into `log`, so one comparison covers who
 * ran, how often and in which order. Clock, timers and tweens are not reset between tests: time
 * runs on, and a loop left running would write into the next test's log.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { clock, ENGINE_FRAME } from './clock';
import { Box } from './control';
import { easing } from './easing';
import { Timeline } from './timeline';
import { timer } from './timer';
import { tween } from './tween';
import { create, dispose, View } from './view';

let log: string[] = [];
beforeEach(() => {
  log = [];
});
const frames = (count: number): void => {
  for (let i = 0; i < count; i++) clock.advance(ENGINE_FRAME);
};
/**
 * Makes a new function at each call, so the timers take two uses for two methods and keep both. It
 * looks up `log` when it runs, which is the current test's array.
 */
const say = (word: string) => (): void => void log.push(word);

test.each([
  { hertz: 25, frames: 25 },
  { hertz: 60, frames: 30 },
  { hertz: 90, frames: 30 },
  { hertz: 144, frames: 30 },
])('a display of $hertz Hz shows $frames engine frames a second', ({ hertz, frames }) => {
  const owner = {};
  timer.frameLoop(1, owner, say('frame'));
  // No display is exact: every other frame comes half a millisecond late.
  for (let i = 0; i < hertz; i++) clock.advance(1000 / hertz + (i % 2 === 0 ? 0.5 : -0.5));
  timer.clearAll(owner);
  expect(Math.abs(log.length - frames)).toBeLessThanOrEqual(1);
});

test('a sleeping tab wakes up one frame later', () => {
  const start = clock.now;
  clock.advance(60_000);
  expect(clock.now - start).toBeCloseTo(ENGINE_FRAME);
});

describe('timers', () => {
  class Owner {
    tick(): void {
      log.push('tick');
    }
  }

  // `owner.tick` is the same function both times, so the 200 ms request ends the 100 ms one. Three
  // frames make 100 ms, enough for a and b; tick follows after six.
  test('asking again for the same method replaces it; functions of their own run side by side', () => {
    const owner = new Owner();
    timer.once(100, owner, owner.tick);
    timer.once(200, owner, owner.tick);
    timer.once(100, owner, say('a'));
    timer.once(100, owner, say('b'));
    frames(3);
    expect(log).toEqual(['a', 'b']);
    frames(3);
    expect(log).toEqual(['a', 'b', 'tick']);
  });

  test.each([
    { what: 'shorter than a frame runs once a frame', ms: 1, runs: 30 },
    { what: 'of 50 ms keeps its pace', ms: 50, runs: 20 },
    { what: 'of 400 ms runs first after one period', ms: 400, runs: 2 },
  ])('a loop $what', ({ ms, runs }) => {
    const owner = new Owner();
    timer.loop(ms, owner, owner.tick);
    // Thirty frames are one second. The 50 ms loop is due at 50, 100 and 150 and runs at about 67,
    // 100 and 167 ms, because each due time counts from the one before; counted from the last run,
    // it would manage 15 runs, not 20.
    frames(30);
    timer.clearAll(owner);
    frames(30);
    expect(log).toHaveLength(runs);
  });

  test('an error in one handler costs nobody else their turn', () => {
    const owner = new Owner();
    timer.once(0, owner, () => {
      throw new Error('broken screen');
    });
    timer.once(0, owner, owner.tick);
    expect(() => frames(1)).toThrow('broken screen');
    expect(log).toEqual(['tick']);
  });
});

describe('tweens', () => {
  test('a tween of 0 ms ends and calls back in the next frame, not inside the call', () => {
    const target = { x: 5 };
    tween.to(target, { x: 9 }, 0, { ended: say('ended') });
    expect([target.x, log]).toEqual([5, []]);
    frames(1);
    expect([target.x, log]).toEqual([9, ['ended']]);
  });

  test('the later of two on one number takes it over, and the earlier one still calls back', () => {
    const target = { x: 0, y: 0 };
    tween.to(target, { x: 100, y: 100 }, 100, { ended: say('first') });
    frames(1);
    // `x` leaves the lists of the first tween, while `y` and the callback stay there.
    tween.to(target, { x: -10 }, 300, { ease: easing.backInOut, ended: say('second') });
    frames(3);
    expect(log).toEqual(['first']);
    expect(target.y).toBe(100);
    frames(9);
    expect([target.x, log]).toEqual([-10, ['first', 'second']]);
  });

  test('cleared by the callback of another one that ends in the same frame, it stays silent', () => {
    const [one, other] = [{ x: 0 }, { x: 0 }];
    // Both are over in the same step and `one` started first, so its callback marks the other dead
    // before that one's turn comes.
    tween.to(one, { x: 1 }, 100, { ended: () => tween.clear(other) });
    tween.to(other, { x: 1 }, 100, { ended: say('too late') });
    frames(5);
    expect(log).toEqual([]);
  });
});

describe('layout timelines', () => {
  const door = new Box();
  const keys = {
    door: {
      x: [
        [0, 10],
        [12, 34],
      ] as [number, number][],
      visible: [
        [0, false],
        [6, true],
      ] as [number, boolean][],
    },
    window: { x: [[0, 0]] as [number, number][] },
  };
  const view = Object.assign(create(View), { door });

  test('numbers glide, the rest switches, a missing control is left out', () => {
    const ani = new Timeline(view, keys);
    expect(door.x).toBe(0);
    ani.play({ ended: say('ended') });
    expect([door.x, door.visible]).toEqual([10, false]);
    // Three steps make 250 ms, which is frame 6: x is 10 + 24 * 6 / 12 = 22, and `visible` has
    // reached its second key. The whole lasts 13 frames, about 542 ms, since the last key is held
    // for one frame.
    clock.advance(250 / 3);
    clock.advance(250 / 3);
    clock.advance(250 / 3);
    expect([Math.round(door.x), door.visible, log]).toEqual([22, true, []]);
    frames(10);
    expect([door.x, log]).toEqual([34, ['ended']]);
  });
});

test('dispose silences a view, what lies in it and what it moves, but not a living owner', () => {
  const view = create(View);
  const picture = view.addChild(new Box());
  const guest = view.addChild(new Box());
  guest.isGuest = true;
  const director = {};
  timer.once(50, view, say('timer of the view'));
  timer.once(50, picture, say('timer of the picture'));
  tween.to(picture, { x: 9 }, 50, { ended: say('tween of the picture') });
  // Moves the picture but belongs to the director, so disposing of the picture leaves it running.
  tween.to(picture, { alpha: 0 }, 50, { owner: director, ended: say('transition of the director') });
  tween.to(guest, { y: 100 }, 50, { ended: say('raindrop') });
  dispose(view);
  view.destroy();
  frames(5);
  expect(log).toEqual(['transition of the director', 'raindrop']);
  expect([picture.x, guest.y, guest.parent]).toEqual([0, 100, undefined]);
});
