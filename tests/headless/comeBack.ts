import { type GameOptions, startGame } from './game';

/** Readers of a chapter who open the game again where they left it. */
export const readersOf =
  (chapterId: number, screen?: GameOptions['screen']) => async (episodeId: number, step: number) => {
    const slot = { id: 1, txtTime: '', headbg: '', isCun: 1, chapterId, episodeId, step };
    const cunlist = [{ ...slot, index: 0, itemPos: 0 }];
    const game = await startGame({ screen, storage: new Map([['_saveStr', JSON.stringify({ cunlist })]]) });
    const isShown = (name: string): boolean => {
      try {
        return game.find(name).visible;
      } catch {
        return false;
      }
    };
    for (let i = 0; i < 60 && !isShown('btn_start'); i++) await game.advance(500);
    await game.tapOn(game.find('btn_start'));
    for (let i = 0; i < 60 && !isShown('box_click'); i++) await game.advance(100);
    await game.advance(100);
    return { game, isShown, stored: (key: string) => JSON.parse(game.storage.get(key) ?? '{}') };
  };
