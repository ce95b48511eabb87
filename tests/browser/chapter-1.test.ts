/** Chapter 1 in a real page: a new reader's first evening, from the title card to the power cut. */
import { expect, test } from 'vitest';
import { phones } from './phone';

const open = phones();

const START_MATCH = [374, 982] as const;
const CLOSE_NEWS = [699, 264] as const;
const LEAVE = [450, 1225] as const;
const VAREN = [375, 890] as const;
const CONFIRM = [547, 1207] as const;

test('a new game is read by hand to the end of episode 1', async () => {
  const phone = await open('index.html');
  await phone.titleIsReady();
  await phone.tap(375, 1250);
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

  await phone.tapTo(74);
  await phone.frames(60);
  await phone.tap(...LEAVE);
  expect(await phone.stored('Step')).toBe(76);
  expect(await phone.stored('_haoganStr')).toBeNull();

  await phone.tapTo(84);
  await phone.frames(60);
  await phone.tap(...VAREN);
  await phone.tap(...CONFIRM);
  expect((await phone.stored('_haoganStr')).haogan).toMatchObject([{ step: 84, selectid: 2, vr: 1 }]);

  await phone.tapTo(1);
  expect(await phone.stored('episodeId')).toBe(2);
  expect(phone.errors).toEqual([]);
});
