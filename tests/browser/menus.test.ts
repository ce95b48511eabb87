/*
 * Plays the title's menus by tapping fixed places of the design, then reads the records in
 * localStorage to see what each tap did. Every test opens a phone whose storage was cleared and
 * filled with just the records it names, so no test leans on another. The title must be ready
 * before the first tap, because until then there is nothing to answer it. The later tests seed a
 * save slot or a read chapter, and the reload test keeps its storage on purpose.
 */
import { expect, test } from 'vitest';
import { phones } from './phone';

const open = phones();

const MENU = [670, 90] as const;
const [NOTES, CHAPTERS, SOUND] = [
  [208, 733],
  [377, 733],
  [377, 1208],
] as const;
const SLOTS_TAB = [652, 1410] as const;
/**
 * ROWS[1] is the second row, which belongs to cunlist[1] when the slots are shown; the first slot
 * is the one the game fills by itself.
 */
const ROWS = [
  [420, 410],
  [420, 595],
] as const;
const CONFIRM = [547, 906] as const;

test('on a new phone the title prepares the records; sound, locks and the autosave answer as they say', async () => {
  const phone = await open('index.html');
  await phone.titleIsReady();
  const { cunlist } = await phone.stored('_saveStr');
  expect(cunlist.map(({ isCun }: { isCun: number }) => isCun)).toEqual([1, 0, 0, 0, 0, 0, 0, 0, 0]);
  expect((await phone.stored('_cgHeartStr')).cgheart).toHaveLength(43);
  expect(await phone.stored('_fanHotStr')).toEqual({ fanhot: { chapterId: 10012 } });
  expect(await phone.stored('isAuto')).toBe(0);

  await phone.tap(...MENU);
  await phone.tap(...SOUND);
  expect(await phone.stored('totalSoundVol')).toBe(0);
  await phone.tap(...SOUND);
  expect(await phone.stored('totalSoundVol')).toBe(1);

  await phone.tap(...CHAPTERS);
  await phone.tap(...ROWS[1]);
  // The toast lies over everything until it is tapped away, so the tab answers only to the second tap.
  await phone.tap(...SLOTS_TAB);
  await phone.tap(...SLOTS_TAB);
  await phone.tap(...ROWS[1]);
  await phone.tap(...CONFIRM);
  expect((await phone.stored('_saveStr')).cunlist[1]).toMatchObject({ isCun: 1, chapterId: 10001 });
  expect(phone.errors).toEqual([]);
});

test('the hand that holds the phone may rest on the glass while a finger taps', async () => {
  const phone = await open('index.html');
  await phone.titleIsReady();
  await phone.tap(...MENU);
  const glass = await phone.page.context().newCDPSession(phone.page);
  // Raw touch events bypass Phone.tap, so the design has to be scaled here: 90 / 750 = 0.12 puts
  // the sound button at about [45, 145].
  const scale = (phone.page.viewportSize()?.width ?? 0) / 750;
  // The index becomes the touch id, thumb 0 and finger 1, which lets the browser tell the two
  // points apart.
  const [thumb, finger] = [[80, 1000] as const, SOUND].map(([x, y], id) => ({
    id,
    x: x * scale,
    y: y * scale,
  }));
  const touch = async (type: 'touchStart' | 'touchEnd', ...touchPoints: (typeof thumb)[]) => {
    await glass.send('Input.dispatchTouchEvent', { type, touchPoints });
    await phone.frames(5);
  };
  await touch('touchStart', thumb);
  await touch('touchStart', thumb, finger);
  await touch('touchEnd', finger);
  expect(await phone.stored('totalSoundVol')).toBe(0);
});

test('a place in a strip is saved, and found again at the same height after a reload', async () => {
  const slot = {
    txtTime: '',
    headbg: '',
    isCun: 0,
    chapterId: 10005,
    episodeId: 1,
    step: 211,
    index: 0,
    itemPos: 0,
  };
  // isCun stands after the spread so that it overrides the 0 in slot: the first entry is taken,
  // the other eight are empty.
  const cunlist = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, ...slot, isCun: i === 0 ? 1 : 0 }));
  const phone = await open('index.html', { remembers: { _saveStr: { cunlist }, _huiguStr: { huigu: [] } } });
  await phone.titleIsReady();
  await phone.tap(375, 1250);
  await phone.frames(60);
  await phone.swipeUp(300);
  await phone.tap(671, 180);
  await phone.tap(...ROWS[1]);
  await phone.tap(...CONFIRM);
  const saved = (await phone.stored('_saveStr')).cunlist[1];
  expect(saved).toMatchObject({ isCun: 1, chapterId: 10005 });
  // A height of 0 would also be found by a game that forgot it, so the comparison after the reload
  // needs another value.
  expect(saved.itemPos).not.toBe(0);

  // This reloads the page instead of calling open, which would clear localStorage and the saved
  // place with it. A fresh document also has its drawing calls back, and titleIsReady needs them
  // to find the golden button.
  await phone.page.reload();
  await phone.titleIsReady();
  await phone.tap(...MENU);
  await phone.tap(...CHAPTERS);
  await phone.tap(...SLOTS_TAB);
  await phone.tap(62, 695);
  await phone.tap(...ROWS[1]);
  await phone.tap(...CONFIRM);
  await phone.frames(200);
  expect(await phone.stored('Step')).toBe(saved.step);
  expect(await phone.stored('_itemPos')).toBe(saved.itemPos);
  expect(phone.errors).toEqual([]);
});

test('a chapter that was read leaves five notes, and looking at one clears its point', async () => {
  const phone = await open('index.html', { remembers: { _noteStr: { note: [{ chapterId: 10001 }] } } });
  await phone.titleIsReady();
  await phone.tap(...MENU);
  // The wait begins before the tap, or a quick response could pass unnoticed.
  const notes = phone.page.waitForResponse(/notes/);
  await phone.tap(...NOTES);
  // Importing the same address gives the module the game is loading, so this returns once its code
  // has run and the list can be tapped.
  await phone.page.evaluate(`import('${(await notes).url()}')`);
  await phone.tap(420, 380);
  const { bijihot } = await phone.stored('_bijiHotStr');
  // Sorting leaves the order of the notes out of it: one of the five has hot 1, the other four 0.
  expect(bijihot.map(({ hot }: { hot: number }) => hot).sort()).toEqual([0, 0, 0, 0, 1]);
  await phone.tap(500, 1410);
  await phone.tap(120, 600);
  const { cgheart } = await phone.stored('_cgHeartStr');
  expect(cgheart[0]).toMatchObject({ shareid: 1, state: 0, hot: 1 });
  expect(phone.errors).toEqual([]);
});
