/** A reader of the demo who leaves the game and comes back. */
import { measure } from '#art/pack';
import { leftAt, remembers } from '../headless/device';
import { type Game, type GameOptions, startGame } from '../headless/game';
import type * as demo from './game';

export type Demo = Game<typeof demo>;

export const entry = 'tests/demo/game.ts';

/** Opens the game where it was left. */
export async function comeBack(
  episodeId: number,
  step: number,
  screen?: GameOptions['screen'],
): Promise<Demo> {
  const storage = remembers({ _saveStr: leftAt(10020, episodeId, step) });
  return openBook(await startGame<typeof demo>({ entry, storage, screen, measure }));
}

/** Opens the game again, after a page that simply ended: nobody has told it. */
export const reload = async (game: Demo): Promise<Demo> => openBook(await game.reload());

export const positionOf = ({ inside }: Demo): string => {
  const { episodeId, step } = inside.UserData.userCmd;
  return `${episodeId}.${step}`;
};

async function openBook(game: Demo): Promise<Demo> {
  await game.advance(4000);
  await game.tapOn(game.find('btn_start'));
  await game.advance(1000);
  return game;
}
