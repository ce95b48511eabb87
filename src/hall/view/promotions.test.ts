/*
 * Plays the game headless and checks when promotions may cover the story: the banner above the
 * buttons, and the panel at the end of a chapter. Each test starts a game of its own through
 * openChapter, which resumes from a saved position. Time is then moved on by hand, and the tests
 * look at which named parts are shown. Some send events over the bus themselves instead of reading
 * up to the place where the story would.
 */
import { afterEach, expect, test } from 'vitest';
import { measure } from '#art/pack';
import { leftAt, remembers } from '../../../tests/headless/device';
import { type Game, startGame } from '../../../tests/headless/game';
import type * as inside from '../../../tests/headless/inside';

/** Somewhere in the story, with three banners to show. */
async function openChapter(chapter = 10005, episode = 1, step = 101): Promise<Game<typeof inside>> {
  const game = await startGame({ storage: remembers({ _saveStr: leftAt(chapter, episode, step) }), measure });
  const imgArr = [1, 2, 3].map(i => `pack/banners/reading${i}.png`);
  // Has to precede the tap on btn_start, because the banner group collects its pictures when the
  // player opens.
  game.inside.BannerType.initConfig({ implantation: { hall: { imgArr, touchUrl: ['a', 'b', 'c'] } } });
  await game.advance(4500);
  await game.tapOn(game.find('btn_start'));
  await game.advance(100);
  return game;
}

const isShown = (game: Game<typeof inside>, name: string): boolean => game.shown(name) !== undefined;

test('a banner shows twice for five seconds, and no more once it was closed', async () => {
  const game = await openChapter();
  const seen: boolean[] = [];
  for (let second = 0; second < 24; second += 3) {
    seen.push(isShown(game, 'bannerGroup'));
    await game.advance(3000);
  }
  // Samples at 0, 3, 6 and so on up to 21 seconds. The first showing covers 0 and 3, the second
  // covers 12, and nothing follows it.
  expect(seen).toEqual([true, true, false, false, true, false, false, false]);

  const other = await openChapter();
  await other.tapOn(other.find('bCloseImg'));
  await other.advance(11_000);
  expect(isShown(other, 'bannerGroup')).toBe(false);
});

test('no banner lies over the answers, and it is back when one has been chosen', async () => {
  // This step opens on a choice. The banner is due but has to give way, so it appears as soon as
  // the answer is tapped.
  const game = await openChapter(10005, 1, 466);
  await game.advance(1000);
  expect(isShown(game, 'bannerGroup')).toBe(false);
  await game.tapOn(game.find('btn_1'));
  expect(isShown(game, 'bannerGroup')).toBe(true);
});

test.each([
  [1, false],
  [2, true],
])(
  'chapter 1 shows its first banner when the reader has met Varen: episode %i, %s',
  async (episode, shows) => {
    // Both episodes start at step 29, so the episode alone decides whether the tap brings the
    // banner.
    const game = await openChapter(10001, episode, 29);
    await game.tap(375, 900);
    expect(isShown(game, 'bannerGroup')).toBe(shows);
  },
);

// The shell is a global and would otherwise leak into the next test.
afterEach(() => {
  globalThis.velmoraShell = undefined;
});

const nativeShell = { networkType: () => 1, call() {}, openWebView() {}, closeWebView() {} };

test.each([
  // chapter, whether a film can run, how long it has to be looked at, what closes it
  [10003, true, 0, 'closeBanner'],
  [10004, true, 17, 'videCloseBanner'],
  [10004, false, 0, 'closeBanner'],
])(
  'the panel at the end of chapter %i, with a shell: %s, covers the story until it is closed',
  async (chapter, hasShell, seconds, close) => {
    const game = await openChapter();
    if (hasShell) globalThis.velmoraShell = nativeShell;
    const { EventCenter } = game.inside;
    EventCenter.instance.event(EventCenter.FINISH_CHAPTER, chapter);
    // For 17 seconds this stops at 16.5, where the button must still be missing. The 600 ms below
    // lead to 17.1, just past the limit.
    await game.advance(Math.max(0, seconds * 1000 - 500));
    if (seconds > 0) expect(isShown(game, close)).toBe(false);
    await game.advance(600);
    // The tap aims at the menu under the panel. If it got through, btn_zhang would be shown.
    await game.tapOn(game.find('btn_menu'));
    expect(isShown(game, 'btn_zhang')).toBe(false);
    await game.tapOn(game.find(close));
    expect(isShown(game, 'finishBannerGroup')).toBe(false);
  },
);

test.each([10011, 10012])('nothing covers the last words of chapter %i', async chapter => {
  const game = await openChapter();
  const { EventCenter } = game.inside;
  EventCenter.instance.event(EventCenter.FINISH_CHAPTER, chapter);
  expect(isShown(game, 'finishBannerGroup')).toBe(false);
});

test('a banner that was still due in another chapter stays there', async () => {
  const game = await openChapter();
  const { EventCenter, UserData } = game.inside;
  // Stands in for the loading overlay: the position is changed first, then the event is sent. The
  // banner timers of chapter 10005 must not fire in chapter 1.
  UserData.userCmd.chapterId = 10001;
  UserData.setStep(120);
  EventCenter.instance.event(EventCenter.ChangeChapter);
  const seen: boolean[] = [];
  for (let second = 0; second < 24; second += 3) {
    seen.push(isShown(game, 'bannerGroup'));
    await game.advance(3000);
  }
  expect(seen).not.toContain(true);
});
