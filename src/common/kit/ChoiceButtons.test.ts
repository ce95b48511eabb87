import { expect, test } from 'vitest';
import { startGame } from '../../../tests/headless/game';
import type * as widgets from '../../../tests/headless/widgets';

test('a choice that follows another at once can be answered', async () => {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });
  const { create, stage } = game.engine;
  const buttons = stage.addChild(create(game.inside.ChoiceButtons));
  buttons.x = 800;
  const picked: number[] = [];
  buttons.show(['吃', '不吃'], answer => {
    picked.push(answer);
    buttons.hide();
    buttons.show(['喝', '不喝', '都要'], next => picked.push(next));
  });
  await game.advance(1000);
  await game.tapOn(buttons.btn_2);
  await game.advance(1000);
  await game.tapOn(buttons.btn_3);
  expect(picked).toEqual([2, 3]);
});
