/** Chapter 5 in a real page: what has to be touched, swiped, answered and closed by hand. */
import { expect, test } from 'vitest';
import { readersOf } from './phone';

const comeBack = readersOf(10005);

const PARCEL = [375, 600] as const;
const COMPUTER = [375, 650] as const;

test('only the parcel opens the parcel, and balloons speak as the comic scrolls: episode 1', async () => {
  // A tap beside the parcel must leave the step at 103; without that check the tap on the parcel
  // would prove little.
  const phone = await comeBack(1, 103);
  await phone.tap(100, 1500);
  expect(await phone.stored('Step')).toBe(103);
  await phone.tap(...PARCEL);

  await phone.tapTo(201);
  await phone.swipeTo(202);
  await phone.swipeUp(700);
  // A single swipe is made here, because the balloons are followed by _dialogStep while the strip
  // scrolls, not by the Step that swipeTo watches.
  expect(await phone.stored('_dialogStep')).toBe(202);
  await phone.swipeTo(206);
  expect(phone.errors).toEqual([]);
});

test('a duel, a ghost and a blush: episode 1, from the match on', async () => {
  const phone = await comeBack(1, 364);
  // The second answer is tapped at 1125 + 2 × 100 = 1325 in the design, after 60 frames for the
  // choice to appear.
  expect(await phone.answer(365, 2)).toMatchObject({ step: 365, selectid: 2, vr: 0 });
  await phone.tapTo(430);
  await phone.tap(...COMPUTER);
  expect(await phone.answer(466, 3)).toMatchObject({ step: 466, selectid: 3, vr: 1 });
  await phone.tapTo(497);
  await phone.frames(120);
  expect(await phone.cards()).toEqual([7]);
  await phone.closeCard();
  // Closing the card is what moves the story on, from 497 to 510.
  expect(await phone.stored('Step')).toBe(510);

  await phone.tapTo(101);
  expect(await phone.stored('episodeId')).toBe(2);
  expect(phone.errors).toEqual([]);
});

test('a stream that one click ends, and a name: episode 2, from the end of the comic on', async () => {
  const phone = await comeBack(2, 257);
  await phone.swipeTo(400);
  await phone.tapTo(401);
  await phone.frames(120);
  // The list is [8] and not [7, 8], since each phone starts with empty storage and knows nothing
  // of the card won in the test before.
  expect(await phone.cards()).toEqual([8]);
  await phone.closeCard();
  expect(await phone.answer(419, 2)).toMatchObject({ selectid: 2 });
  expect(await phone.answer(507, 3)).toMatchObject({ selectid: 3, vr: 1 });
  await phone.tapTo(600);
  expect(await phone.stored('_noteStr')).toEqual({ note: [{ chapterId: 10005 }] });
  expect(phone.errors).toEqual([]);
});
