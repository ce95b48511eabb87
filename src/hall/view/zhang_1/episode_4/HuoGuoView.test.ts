import { expect, test } from 'vitest';
import { measure } from '#art/pack';
import { startGame } from '../../../../../tests/headless/game';
import type * as widgets from '../../../../../tests/headless/widgets';

const POT: [number, number] = [441, 543];
/** From plate to plate: the dishes of the first one, then those of the second. */
const PLACES: Record<string, [plate: number, x: number]> = {
  beef: [1, 203],
  greens: [1, 550],
  cabbage: [2, 203],
  tripe: [2, 550],
};

async function open() {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts', measure });
  const table = game.engine.stage.addChild(game.engine.create(game.inside.HuoGuoView));
  // The pictures arrive.
  await game.advance(100);
  return { game, table };
}

/** Up to the boiling pot. */
async function cook(soup: 1 | 2 | 3) {
  const { game, table } = await open();
  let tasted = 0;
  table.play(() => {
    tasted += 1;
  });
  await game.tapOn(table[`tangwan${soup}`]);
  await game.tapOn(table.btnsure);
  await game.tapOn(table.btn_open);
  await game.advance(1100);
  let plate = 1;
  const carry = async (dish: string, to = POT): Promise<void> => {
    const [place, x] = PLACES[dish];
    if (place > plate) {
      await game.tapOn(table.btn_l);
      await game.advance(600);
      plate = place;
    }
    await game.swipe([x, 1248], to);
  };
  return { game, table, carry, tasted: () => tasted };
}

test.each([
  ['a spicy pot', 3, ['beef', 'greens'], 'darenTip'],
  ['a spicy pot with tripe', 3, ['beef', 'tripe'], 'darenTip'],
  ['a spicy pot with cabbage', 3, ['beef', 'cabbage'], 'guaiTip'],
  ['a coconut pot', 2, ['beef', 'greens'], 'guaiTip'],
] as const)('%s gets its verdict, and dinner is ready', async (_pot, soup, dishes, verdict) => {
  const { game, table, carry, tasted } = await cook(soup);
  for (const dish of dishes) await carry(dish);
  await game.advance(400);
  await game.tapOn(table.btn_pin);
  await game.advance(700);
  const shown = (['darenTip', 'guaiTip'] as const).filter(name => table[name].visible);
  expect([shown, tasted()]).toEqual([[verdict], 1]);
});

test('only what is carried into the pot is cooked', async () => {
  const { game, table, carry } = await cook(1);
  const onPlate = (): boolean[] => [table.item1.cai1.visible, table.item1.cai2.visible];
  await carry('beef', [100, 700]);
  await carry('greens', [90, 1240]);
  await game.tapOn(table.item1.cai1);
  expect(onPlate()).toEqual([true, true]);
  await carry('beef');
  // The beef is still falling when somebody touches the greens.
  await game.tapOn(table.item1.cai2);
  await game.advance(400);
  expect([...onPlate(), table.btn_pin.visible]).toEqual([false, true, false]);
});

test('a second look at a bowl takes the choice back', async () => {
  const { game, table } = await open();
  const look = (): boolean[] => [table.hot.visible, table.btnsure.visible, table.tangdiTip.visible];
  await game.tapOn(table.tangwan1);
  await game.tapOn(table.tangwan3);
  expect(look()).toEqual([true, true, false]);
  await game.tapOn(table.tangwan3);
  expect(look()).toEqual([false, false, true]);
});
