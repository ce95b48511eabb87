/** Chapter 1 in a real page, from the night flight over the fire and the hot pot to the end card. */
import { expect, test } from 'vitest';
import { readersOf } from './phone';

/**
 * readersOf sets up the shared browser through beforeAll and afterAll hooks, so it has to be
 * called here at the top of the file and not inside a test.
 */
const comeBack = readersOf(10001);

/**
 * Places are in the 750 × 1624 design. Phone.tap multiplies them by 90 / 750 = 0.12, so [610,
 * 1240] is touched at [73.2, 148.8] on the small screen.
 */
const SPICY = [610, 1240] as const;
const CONFIRM = [375, 1443] as const;
const STOVE = [100, 840] as const;
const BEEF = [203, 1248] as const;
const GREENS = [550, 1248] as const;
const POT = [441, 543] as const;
const CLOSE_PROMOTION = [700, 410] as const;

test('swipes carry him over the city, past everybody who wants something of him', async () => {
  const phone = await comeBack(2, 1);
  // Where people walk in, the strip waits until the finger has played them.
  for (const step of [4, 6, 8, 12, 14, 20, 24]) await phone.swipeTo(step);
  // She sits in the dark until somebody taps.
  await phone.tapTo(25);
  expect(phone.errors).toEqual([]);
});

test('she has a visitor: episode 2, from the picture card on', async () => {
  const phone = await comeBack(2, 27);
  await phone.tapTo(28);
  await phone.frames(120);
  expect(await phone.cards()).toEqual([1]);
  await phone.closeCard();
  expect(await phone.answer(38, 3)).toMatchObject({ episodeId: 2, step: 38, selectid: 3, vr: 1 });
  await phone.tapTo(2);
  // tapTo compares nothing but the step number, and those numbers belong to an episode. This line
  // proves that step 2 was reached in episode 3.
  expect(await phone.stored('episodeId')).toBe(3);
  expect(phone.errors).toEqual([]);
});

test('a curtain burns, and a swipe leads away from the vase: episode 3', async () => {
  const phone = await comeBack(3, 13);
  await phone.swipeTo(158);
  // One swipe, not swipeTo(18), which would go on swiping until the step came: the test wants this
  // single touch to lead from 158 to 18.
  await phone.swipeUp(700);
  expect(await phone.stored('Step')).toBe(18);
  expect(phone.errors).toEqual([]);
});

test('dinner is cooked by hand, and eaten: episode 4', async () => {
  const phone = await comeBack(4, 27);
  await phone.tapTo(28);
  await phone.frames(60);
  await phone.tap(...SPICY);
  await phone.tap(...CONFIRM);
  await phone.tap(...STOVE, 60);
  // The drag goes in five moves with frames between them, so the game sees the food travel: the
  // first stop is a fifth of the way, at about [251, 1107].
  await phone.drag(BEEF, POT);
  await phone.drag(GREENS, POT);
  await phone.tap(...CONFIRM, 60);
  expect(await phone.stored('Step')).toBe(29);
  await phone.tap(375, 900, 200);
  const { huigu } = await phone.stored('_huiguStr');
  expect(huigu.at(-1)).toMatchObject({ episodeId: 4, step: 29 });
  expect(phone.errors).toEqual([]);
});

test('after the last line the chapter is noted as read, and the next one is open', async () => {
  const phone = await comeBack(4, 74);
  await phone.tapTo(75);
  expect(await phone.stored('_noteStr')).toEqual({ note: [{ chapterId: 10001 }] });
  await phone.tap(...CLOSE_PROMOTION);
  await phone.tap(375, 900);
  expect(await phone.stored('chapterKey')).toBe(10002);
  expect(phone.errors).toEqual([]);
});
