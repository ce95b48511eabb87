/** What a comic does when the reader turns back, stops halfway or does not know how to go on. */
import { expect, test } from 'vitest';
import { comeBack, type Demo, positionOf, reload } from './reader';

/**
 * A flick of 300 units in 200 ms, then a pause for the strip to settle before the position is
 * read.
 */
const swipe = async (game: Demo, way: 'up' | 'down', pause = 2500): Promise<string> => {
  const [from, to] = way === 'up' ? [1000, 700] : [700, 1000];
  await game.swipe([375, from], [377, to], 200);
  await game.advance(pause);
  return positionOf(game);
};

/**
 * Stops after 40 swipes, so that a comic that never gets there fails with the position it reached
 * instead of running on.
 */
const swipeTo = async (game: Demo, way: 'up' | 'down', position: string): Promise<void> => {
  for (let i = 0; i < 40 && positionOf(game) !== position; i++) await swipe(game, way);
  expect(positionOf(game)).toBe(position);
};

/**
 * A control may exist while it is faded out or shrunk, so it counts as seen above half alpha and
 * half scale.
 */
const isSeen = (game: Demo, name: string): boolean => {
  const control = game.shown(name);
  return control !== undefined && control.alpha > 0.5 && control.scale > 0.5;
};

test('whoever turns back at a fork chooses again, and finds the other road', async () => {
  const game = await comeBack(3, 20);
  await game.advance(2000);
  await game.tapOn(game.find('lift'));
  await game.advance(2500);
  expect(positionOf(game)).toBe('3.61');
  await swipe(game, 'down');
  expect(positionOf(game)).toBe('3.20');
  // Nobody touches the screen for these 7 seconds, so the fork at 3.20 takes the road without the
  // lift, to 3.41.
  await game.advance(7000);
  expect(positionOf(game)).toBe('3.41');
});

test('what comes one a swipe is taken back by a swipe down, and is there again after a reload', async () => {
  let game = await comeBack(3, 45);
  await game.advance(1500);
  const seen = (): boolean[] => ['pop14', 'pop15', 'pop16'].map(pop => isSeen(game, pop));
  expect(seen()).toEqual([true, false, false]);
  await swipe(game, 'up');
  await swipe(game, 'up');
  expect(seen()).toEqual([true, true, true]);
  await swipe(game, 'down');
  expect(seen()).toEqual([true, true, false]);
  // This reader starts at 3.31 from a save, without the swipes that would have brought pop11 in,
  // and must still find it.
  game = await comeBack(3, 31);
  expect(isSeen(game, 'pop11')).toBe(true);
});

test('a house leaves with its panel, and stands where it stood after a reload', async () => {
  let game = await comeBack(3, 16);
  // It looks the house up in whatever game holds at the moment, so after the reload it measures
  // the new one.
  const roof = (): number => game.find('house').y;
  expect(roof()).toBe(368);
  while (roof() > 100) await swipe(game, 'up');
  const place = roof();
  game = await reload(game);
  // The place may differ by less than 3 units; turning back to 3.31 must then give exactly 368
  // again.
  expect(Math.abs(roof() - place)).toBeLessThan(3);
  await swipeTo(game, 'down', '3.31');
  expect(roof()).toBe(368);
});

test('where one more swipe is wanted, somebody shows it, and that swipe leads out of the comic', async () => {
  const game = await comeBack(3, 63);
  await swipeTo(game, 'up', '3.64');
  // The swipe that ends the strip is only a warning, unless the finger had left it before.
  if (!isSeen(game, 'upSlideIcon')) await swipe(game, 'up');
  expect([positionOf(game), isSeen(game, 'upSlideIcon')]).toEqual(['3.64', true]);
  expect(await swipe(game, 'up')).toBe('2.100');
});

test('the swipe that brings a strip to its end does not turn the page', async () => {
  const game = await comeBack(3, 42);
  const places: string[] = [];
  for (let i = 0; i < 5; i++) {
    // Each swipe is 1300 units long, far enough to reach the end of a strip. Even so 3.42 is left
    // by the fourth swipe, not by the one that arrives at its end.
    await game.swipe([375, 1500], [377, 200], 900);
    await game.advance(2500);
    places.push(positionOf(game));
  }
  expect(places).toEqual(['3.42', '3.42', '3.42', '3.43', '3.45']);
});

test('a slow swipe brings the edge of the strip into sight', async () => {
  const game = await comeBack(3, 41);
  await game.swipe([375, 1000], [375, 960], 900);
  await game.advance(2500);
  expect(positionOf(game)).toBe('3.42');
  // 0.95 × 1624 is 1542.8, so the strip must have come more than a twentieth of a screen into view
  // after a finger moved just 40 units.
  expect(game.inside.UserData.itemPos).toBeLessThan(0.95 * 1624);
});
