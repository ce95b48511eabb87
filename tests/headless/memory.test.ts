/*
 * Watches for memory that chapters leave behind, by counting live textures and the controls on the
 * stage. Each test compares two counts taken after the same waits, so no fixed number has to be
 * kept up to date.
 */
import { expect, test } from 'vitest';
import type { Control } from '#engine';
import { type Game, startGame } from './game';
import type * as inside from './inside';

/**
 * A control counts itself and everything below it, hidden ones included.
 */
const size = (control: Control): number => control.children.reduce((sum, child) => sum + size(child), 1);

/** As the chapter list and the end cards do it. */
async function open(game: Game<typeof inside>, chapter: number): Promise<object> {
  const { ChapterCmd, openChapter } = game.inside;
  openChapter(new ChapterCmd({ chapter, epsiode: 1 }));
  await game.advance(8000);
  return { pictures: game.world.pictures, controls: size(game.engine.stage) };
}

test('a chapter that is opened again takes no more memory than the first time', async () => {
  const game = await startGame();
  await game.advance(6000);
  await open(game, 10001);
  // Chapter 10001 comes first here too, so both counts of 10005 are taken after the same
  // neighbour. Whatever a chapter leaves with each opening would have added up over the three
  // rounds between them.
  const first = await open(game, 10005);
  for (let i = 0; i < 3; i++) await open(game, 10001);
  expect(await open(game, 10005)).toEqual(first);
});

test('the new game after an ending keeps no picture of the old one', async () => {
  const begin = async (chapter?: number): Promise<number> => {
    const game = await startGame();
    await game.advance(6000);
    if (chapter) {
      await open(game, chapter);
      // Set by hand, which spares the test from playing to an ending.
      game.inside.UserData.isNewGame = true;
      for (const button of ['btn_back', 'btn_quit']) {
        await game.tapOn(game.find(button));
        await game.advance(2000);
      }
    }
    await game.tapOn(game.find('btn_start'));
    await game.advance(3000);
    return game.world.pictures;
  };
  // The second call opens no chapter and gives the measure; fewer than ten pictures more are
  // allowed.
  expect(await begin(10011)).toBeLessThan((await begin()) + 10);
});
