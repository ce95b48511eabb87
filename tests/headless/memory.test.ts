import { expect, test } from 'vitest';
import type { Control } from '#engine';
import { startGame } from './game';

const size = (control: Control): number => control.children.reduce((sum, child) => sum + size(child), 1);

test('a chapter that is opened again takes no more memory than the first time', async () => {
  const game = await startGame();
  await game.advance(6000);
  const { EventCenter, EGameEvent, GameStateManger, GameStateType } = game.inside;
  const open = async (chapter: number): Promise<object> => {
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_loading);
    EventCenter.instance.event(EGameEvent.loadData, { chapter, epsiode: 1, step: 0, index: 0 });
    await game.advance(8000);
    return { pictures: game.world.pictures, controls: size(game.engine.stage) };
  };
  await open(10001);
  const first = await open(10005);
  for (let i = 0; i < 3; i++) await open(10001);
  expect(await open(10005)).toEqual(first);
});
