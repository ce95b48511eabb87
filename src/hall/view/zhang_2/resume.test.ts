import { expect, test } from 'vitest';
import { answer, readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10002);

test.each([
  [1, 9, 10, 'way'],
  [1, 13, 12, 'iconbg'],
  [1, 15, 32, 'street'],
  [1, 19, 18, 'iconbg'],
  [1, 51, 52, 'txt_context'],
  [2, 5, 4, 'iconbg'],
  [2, 6, 7, 'pop1'],
  [2, 12, 13, 'txt1'],
  [2, 17, 16, 'iconbg'],
  [2, 129, 1000, 'mainbg'],
  [3, 27, 27, 'app1'],
  [4, 11, 10, 'iconbg'],
  [4, 14, 13, 'iconbg'],
  [4, 190, 192, 'txt_context'],
  [4, 200, 199, 'txt_context'],
])('episode %i: whoever has left at step %i comes back at %i', async (episode, left, step, sight) => {
  const { game, isShown } = await comeBack(episode, left);
  expect([game.inside.UserData.userCmd.step, isShown(sight)]).toEqual([step, true]);
});

test.each([
  [1, 80, 'btn_1', 82, { vr: 1 }],
  [1, 80, 'btn_2', 100, {}],
  [2, 191, 'btn_1', 193, { hd: 1 }],
  [2, 191, 'btn_2', 200, {}],
  [4, 146, 'btn_1', 161, { tqr: 1 }],
  [4, 146, 'btn_2', 181, {}],
])(
  'episode %i, step %i: %s leads to %i and is remembered with %j',
  async (episodeId, step, button, next, points) => {
    const selectid = Number(button.at(-1));
    const record = { chapterId: 10002, episodeId, step, selectid, vr: 0, hd: 0, tqr: 0, ...points };
    expect(await answer(comeBack, episodeId, step, button)).toEqual({ next, records: [record] });
  },
);

test('the finger takes the curtain along, and nobody remembers who has looked', async () => {
  const { game, stored } = await comeBack(2, 131);
  await game.advance(1000);
  await game.tapOn(game.find('btn_1'));
  await game.advance(1500);
  await game.swipe([150, 900], [600, 900], 300);
  await game.advance(6000);
  expect(game.inside.UserData.userCmd.step).toBe(133);
  expect(stored('_haoganStr').haogan ?? []).toEqual([]);
});

test.each([
  ['btn_1', false],
  ['btn_2', true],
])('only who has given her own tea away asks for it: %s', async (button, asks) => {
  const { game } = await comeBack(2, 191);
  await game.advance(1000);
  await game.tapOn(game.find(button));
  const { userCmd } = game.inside.UserData;
  while (userCmd.episodeId === 2 && userCmd.step < 251) {
    await game.tap(600, 1400);
    await game.advance(500);
  }
  expect(userCmd.episodeId === 2).toBe(asks);
});
