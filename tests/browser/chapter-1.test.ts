/** Chapter 1 in a real page: a new reader's first evening, from the title card to the power cut. */
import { expect, test } from 'vitest';
import { type Phone, phones } from './phone';

const open = phones();

const START_MATCH = [374, 982] as const;
const CLOSE_NEWS = [699, 264] as const;
const FAST = [190, 1551] as const;
const LEAVE = [450, 1225] as const;
const VAREN = [375, 890] as const;
const CONFIRM = [547, 1207] as const;

/** The story reads itself, and waits where the reader has to decide. */
async function readsItselfTo(phone: Phone, step: number): Promise<void> {
  while ((await phone.stored('Step')) !== step) await phone.frames(200);
  await phone.frames(60);
}

test('a new game is read to the end of episode 1, first by hand and then by itself', async () => {
  const phone = await open('index.html');
  await phone.titleIsReady();
  await phone.tap(375, 1250);
  // Chengdu, a street in the rain and a door play by themselves.
  await phone.frames(1700);
  await phone.swipeTo(210);
  await phone.tap(375, 900, 100);
  expect(await phone.stored('Step')).toBe(211);

  await phone.tap(...START_MATCH);
  await phone.tapTo(19);
  await phone.tap(375, 1500, 60);
  expect(await phone.stored('Step')).toBe(19);
  await phone.tap(...CLOSE_NEWS);
  expect(await phone.stored('Step')).toBe(20);

  await phone.tapTo(1);
  await phone.swipeTo(39);
  await phone.tap(375, 900, 100);

  await phone.tap(...FAST);
  await readsItselfTo(phone, 74);
  await phone.tap(...LEAVE);
  expect(await phone.stored('Step')).toBe(76);
  expect(await phone.stored('_haoganStr')).toBeNull();

  await readsItselfTo(phone, 84);
  await phone.tap(...VAREN);
  await phone.tap(...CONFIRM);
  expect((await phone.stored('_haoganStr')).haogan).toMatchObject([{ step: 84, selectid: 2, vr: 1 }]);

  await readsItselfTo(phone, 1);
  expect(await phone.stored('episodeId')).toBe(2);
  expect(phone.errors).toEqual([]);
});
