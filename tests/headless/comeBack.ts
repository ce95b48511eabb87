import { leftAt, remembers } from './device';
import { type GameOptions, startGame } from './game';

/** Readers of a chapter who open the game again where they left it; `known` is what else the device remembers. */
export const readersOf =
  (chapterId: number, screen?: GameOptions['screen']) =>
  async (episodeId: number, step: number, known: object = {}) => {
    const storage = remembers({ _saveStr: leftAt(chapterId, episodeId, step), ...known });
    const game = await startGame({ screen, storage });
    const isShown = (name: string): boolean => game.shown(name) !== undefined;
    for (let i = 0; i < 60 && !isShown('btn_start'); i++) await game.advance(500);
    await game.tapOn(game.find('btn_start'));
    for (let i = 0; i < 60 && !isShown('box_click'); i++) await game.advance(100);
    await game.advance(100);
    return { game, isShown, stored: (key: string) => JSON.parse(game.storage.get(key) ?? '{}') };
  };

/** Somebody comes back to a choice and touches a button: the row to which it leads, and what the game remembers. */
export const answer = async (
  comeBack: ReturnType<typeof readersOf>,
  episodeId: number,
  step: number,
  button: string,
) => {
  const { game, stored } = await comeBack(episodeId, step);
  await game.advance(1000);
  await game.tapOn(game.find(button));
  return { next: game.inside.UserData.userCmd.step, records: stored('_haoganStr').haogan };
};
