/** Chapter 5 in a real page, read by hand from the title card to the end card. */
import { expect, test } from 'vitest';
import { type Phone, phones } from './phone';

const open = phones();

const PARCEL = [375, 600] as const;
const COMPUTER = [375, 650] as const;
const CLOSE_CARD = [650, 214] as const;

/** Takes up the story where the first save slot has it. */
async function comeBack(episodeId: number, step: number): Promise<Phone> {
  const slot = { txtTime: '', headbg: '', chapterId: 10005, episodeId, step, index: 0, itemPos: 0 };
  const cunlist = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, isCun: i === 0 ? 1 : 0, ...slot }));
  const phone = await open('index.html', page =>
    page.addInitScript(slots => localStorage.setItem('_saveStr', slots), JSON.stringify({ cunlist })),
  );
  await phone.titleIsReady();
  await phone.tap(375, 1250);
  return phone;
}

/** Taps beneath the words until the story has come to a step. */
async function tapTo(phone: Phone, step: number): Promise<void> {
  while ((await phone.stored('Step')) !== step) await phone.tap(100, 1500, 6);
}

async function swipeTo(phone: Phone, step: number): Promise<void> {
  while ((await phone.stored('Step')) !== step) await phone.swipeUp(700);
}

async function answer(phone: Phone, at: number, number: number): Promise<object> {
  await tapTo(phone, at);
  await phone.frames(60);
  await phone.tap(450, 1125 + number * 100);
  return (await phone.stored('_haoganStr')).haogan.at(-1);
}

async function cards(phone: Phone): Promise<number[]> {
  const { cgheart } = await phone.stored('_cgHeartStr');
  return cgheart.flatMap(({ shareid, state }: { shareid: number; state: number }) =>
    state === 1 ? shareid : [],
  );
}

test('a parcel, a duel and a blush: episode 1', async () => {
  const phone = await comeBack(1, 100);
  await tapTo(phone, 103);
  await phone.tap(100, 1500);
  expect(await phone.stored('Step')).toBe(103);
  await phone.tap(...PARCEL);

  await tapTo(phone, 201);
  await swipeTo(phone, 202);
  await phone.swipeUp(700);
  expect(await phone.stored('_dialogStep')).toBe(202);
  await swipeTo(phone, 300);

  expect(await answer(phone, 365, 2)).toMatchObject({ step: 365, selectid: 2, vr: 0 });
  await tapTo(phone, 430);
  await phone.tap(...COMPUTER);
  expect(await answer(phone, 466, 3)).toMatchObject({ step: 466, selectid: 3, vr: 1 });
  await tapTo(phone, 497);
  await phone.frames(120);
  expect(await cards(phone)).toEqual([7]);
  await phone.tap(...CLOSE_CARD);
  expect(await phone.stored('Step')).toBe(510);

  await tapTo(phone, 519);
  await tapTo(phone, 101);
  expect(await phone.stored('episodeId')).toBe(2);
  expect(phone.errors).toEqual([]);
});

test('a chair, a stream and a name: episode 2', async () => {
  const phone = await comeBack(2, 100);
  expect(await answer(phone, 125, 2)).toMatchObject({ selectid: 2, tqr: 1 });
  // Only her second answer leads here.
  await tapTo(phone, 181);

  await tapTo(phone, 251);
  await swipeTo(phone, 400);
  await tapTo(phone, 401);
  await phone.frames(120);
  expect(await cards(phone)).toEqual([8]);
  await phone.tap(...CLOSE_CARD);
  expect(await answer(phone, 419, 2)).toMatchObject({ selectid: 2 });
  expect(await answer(phone, 507, 3)).toMatchObject({ selectid: 3, vr: 1 });
  await tapTo(phone, 600);
  expect(await phone.stored('_noteStr')).toEqual({ note: [{ chapterId: 10005 }] });
  expect(phone.errors).toEqual([]);
});

test.each([
  [1, 204, 203],
  [1, 309, 320],
  [2, 600, 578],
])('whoever left episode %i at step %i finds it again at %i', async (episode, left, found) => {
  const phone = await comeBack(episode, left);
  await phone.until(() => document.querySelector('canvas') !== null);
  expect(await phone.stored('Step')).toBe(found);
});
