/** What happens to a reader who is quicker than the pictures, or leaves in the middle of something. */
import { expect, test } from 'vitest';
import { comeBack, type Demo, positionOf, reload } from './reader';

/** Where the panel that is being read stands on the screen. */
const panelOf = (game: Demo): number => {
  const { step } = game.inside.UserData.userCmd;
  return game.find(`long${step - 201}`).localToGlobal({ x: 0, y: 0 }).y;
};

const tapUntil = async (game: Demo, isThere: () => boolean): Promise<void> => {
  for (let i = 0; i < 20 && !isThere(); i++) {
    await game.tap(375, 1000);
    await game.advance(100);
  }
};

test('a strip stands where it stood when the page was closed', async () => {
  let game = await comeBack(1, 202);
  for (const way of [300, 500, 350, -200, 450, -350]) {
    await game.swipe([375, 900], [375, 900 - way], 250);
    await game.advance(1500);
    const [position, place] = [positionOf(game), panelOf(game)];
    game = await reload(game);
    expect(positionOf(game)).toBe(position);
    expect(Math.abs(panelOf(game) - place)).toBeLessThan(3);
  }
});

test('a strip that has just opened waits below the screen when the page is opened again', async () => {
  let game = await comeBack(1, 201);
  // Here the strip before it has ended.
  game.inside.UserData.itemPos = -1836;
  while (positionOf(game) !== '1.202') await game.swipe([375, 900], [375, 600]);
  game = await reload(game);
  await game.swipe([375, 900], [375, 600]);
  expect(panelOf(game)).toBeGreaterThan(1000);
});

test('a strip can be read on, whatever place was stored', async () => {
  let game = await comeBack(1, 203);
  game.inside.UserData.itemPos = -5000;
  game = await reload(game);
  expect(panelOf(game)).toBeGreaterThan(-1624);
});

test('a change that had to give way to another comes with the next tap', async () => {
  const game = await comeBack(1, 110);
  const { GameTools, fade } = game.inside;
  const { Box, Image } = game.engine;
  GameTools.change(Object.assign(new Box(), { maskbg: new Image() }), fade);
  await tapUntil(game, () => positionOf(game) === '1.111');
  await game.advance(1500);
  expect(GameTools.isChange).toBe(false);
  await game.tap(375, 1000);
  expect(GameTools.isChange).toBe(true);
  await tapUntil(game, () => positionOf(game) === '1.113');
  expect(positionOf(game)).toBe('1.113');
});

test('a scene that goes in the middle of a change holds up no other', async () => {
  const game = await comeBack(1, 110);
  const { ChapterCmd, openChapter, GameTools } = game.inside;
  await tapUntil(game, () => GameTools.isChange);
  openChapter(new ChapterCmd({ chapter: 10020, epsiode: 1, index: 9 }));
  await game.advance(2000);
  expect([positionOf(game), GameTools.isChange]).toEqual(['1.110', false]);
  await tapUntil(game, () => GameTools.isChange);
  expect(positionOf(game)).toBe('1.111');
});

test('a finger that is lifted while the pages change has swiped nothing', async () => {
  const game = await comeBack(1, 203);
  const { EventCenter } = game.inside;
  const stop = (isStopped: boolean): void =>
    EventCenter.instance.event(EventCenter.CHANGEFINGERSTATE, isStopped);
  game.press(375, 900);
  game.move(375, 800);
  await game.advance(100);
  const before = panelOf(game);
  stop(true);
  game.move(375, 500);
  game.release();
  stop(false);
  game.move(375, 100);
  await game.advance(500);
  expect(panelOf(game)).toBe(before);
});

test('a strip glides on as fast as it was swiped, also when the finger goes between two frames', async () => {
  const glide = async (rest: number): Promise<number> => {
    const game = await comeBack(1, 203);
    game.press(375, 1200);
    for (const y of [1170, 1140, 1110, 1080]) {
      game.move(375, y);
      await game.advance(35);
    }
    game.move(375, 1080 - rest);
    game.release();
    const start = panelOf(game);
    await game.advance(2500);
    return Math.round(start - panelOf(game));
  };
  expect(await glide(3)).toBe(await glide(0));
});

test('a press that is cut short moves nothing any more', async () => {
  const game = await comeBack(1, 203);
  const { EventCenter } = game.inside;
  game.press(375, 1200);
  game.move(375, 1100);
  await game.advance(100);
  const before = panelOf(game);
  EventCenter.instance.event(EventCenter.ISSTOPBUFFER, true);
  game.move(375, 900);
  await game.advance(100);
  game.release();
  await game.advance(500);
  expect(panelOf(game)).toBe(before);
});

test('a swipe to the side does not move a strip', async () => {
  const game = await comeBack(1, 203);
  const before = panelOf(game);
  await game.swipe([700, 900], [50, 880]);
  await game.advance(500);
  expect(panelOf(game)).toBe(before);
});

test('whoever swipes through a scene comes out of it, too', async () => {
  const game = await comeBack(1, 117);
  const { EventCenter } = game.inside;
  // As after every change of pictures.
  EventCenter.instance.event(EventCenter.CHANGEFINGERSTATE, false);
  for (let i = 0; i < 8 && positionOf(game) !== '1.201'; i++) {
    await game.swipe([375, 1000], [375, 700], 200);
    await game.advance(1500);
  }
  expect(positionOf(game)).toBe('1.201');
});
