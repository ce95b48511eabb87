import { expect, test } from 'vitest';
import { startGame } from '../../../../tests/headless/game';
import type * as widgets from '../../../../tests/headless/widgets';

test('comments rise and come again below the lowest one', async () => {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });
  const { stage, create } = game.engine;
  stage.addChild(create(game.inside.LiveRoom)).appear();
  const placesAfter = async (ms: number): Promise<number[]> => {
    await game.advance(ms);
    return ['tiao1', 'tiao2', 'tiao13'].map(name => game.find(name).y);
  };
  expect(await placesAfter(900)).toEqual([-30, 5, 450]);
  expect(await placesAfter(300)).toEqual([464, -15, 430]);
  expect(await placesAfter(900)).toEqual([404, 439, 370]);
});
