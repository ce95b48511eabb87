import { expect, test } from 'vitest';
import { startGame } from '../../../../tests/headless/game';
import type * as widgets from '../../../../tests/headless/widgets';

test('a call is answered by a knob that has been slid to its end, and then a clock counts', async () => {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });
  const { stage, create } = game.engine;
  const call = stage.addChild(create(game.inside.PhoneCall, { phone: 'phone.png', begins: 'slide' }));
  let rows = 0;
  call.play(() => {
    rows += 1;
  });
  await game.swipe([230, 1190], [430, 1190]);
  await game.advance(3000);
  expect([rows, game.find('btn_iphone').x]).toEqual([0, 10]);
  await game.swipe([230, 1190], [600, 1190]);
  await game.advance(1900);
  expect([rows, call.txt_mm.visible]).toEqual([0, false]);
  await game.advance(200);
  expect([rows, call.txt_mm.text]).toEqual([1, '00:00']);
  await game.advance(61_000);
  expect([rows, call.txt_mm.text]).toEqual([1, '01:01']);
});

test('the clock of a call that goes on already does not begin again with the first words', async () => {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });
  const { stage, create } = game.engine;
  const call = stage.addChild(create(game.inside.PhoneCall, { phone: 'phone.png', begins: 'talk' }));
  call.play(() => {});
  await game.advance(4100);
  expect(call.txt_mm.text).toBe('00:04');
});
