import { expect, test } from 'vitest';
import { answer, readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10005);

test.each([
  [1, 103, 103, 'kuaidi1'],
  [1, 112, 201, 'upSlideIcon'],
  [1, 204, 203, 'iconbg'],
  [1, 205, 206, 'pop10'],
  [1, 207, 207, 'varensView'],
  [1, 213, 212, 'iconbg'],
  [1, 218, 217, 'iconbg'],
  [1, 309, 320, 'mainbg'],
  [1, 344, 360, 'mainbg'],
  [1, 385, 400, 'mainbg'],
  [1, 412, 412, 'box_time'],
  [1, 420, 420, 'subbg2'],
  [1, 430, 430, 'box_sub'],
  [1, 421, 450, 'mainbg'],
  [1, 497, 497, 'closeShare'],
  [1, 498, 510, 'mainbg'],
  [2, 170, 170, 'subbg2'],
  [2, 249, 251, 'upSlideIcon'],
  [2, 259, 258, 'iconbg'],
  [2, 260, 261, 'pop28'],
  [2, 263, 262, 'baozou'],
  [2, 401, 401, 'closeShare'],
  [2, 499, 500, 'mainbg'],
  [2, 576, 576, 'gaibg'],
  [2, 599, 578, 'txt_context'],
  [2, 600, 578, 'txt_context'],
])('episode %i: whoever has left at step %i comes back at %i', async (episode, left, step, sight) => {
  const { game, isShown } = await comeBack(episode, left);
  expect([game.inside.UserData.userCmd.step, isShown(sight)]).toEqual([step, true]);
});

test.each([
  [1, 365, 'btn_1', 371, {}],
  [1, 365, 'btn_2', 381, {}],
  [1, 466, 'btn_1', 471, {}],
  [1, 466, 'btn_2', 478, {}],
  [1, 466, 'btn_3', 485, { vr: 1 }],
  [2, 125, 'btn_1', 127, {}],
  [2, 125, 'btn_2', 151, { tqr: 1 }],
  [2, 419, 'btn_1', 431, {}],
  [2, 419, 'btn_2', 441, {}],
  [2, 507, 'btn_1', 521, {}],
  [2, 507, 'btn_2', 541, {}],
  [2, 507, 'btn_3', 561, { vr: 1 }],
])(
  'episode %i, step %i: %s leads to %i and is remembered with %j',
  async (episodeId, step, button, next, points) => {
    const selectid = Number(button.at(-1));
    const record = { chapterId: 10005, episodeId, step, selectid, vr: 0, hd: 0, tqr: 0, ...points };
    expect(await answer(comeBack, episodeId, step, button)).toEqual({ next, records: [record] });
  },
);

test.each([
  ['btn_1', 171],
  ['btn_2', 181],
])('he asks for her name only if she has not told him: %s', async (button, asked) => {
  const { game } = await comeBack(2, 125);
  await game.advance(1000);
  await game.tapOn(game.find(button));
  const { userCmd } = game.inside.UserData;
  while (userCmd.step < 171) {
    await game.tap(600, 1400);
    await game.advance(500);
  }
  expect(userCmd.step).toBe(asked);
});

test('a page that was turning when the reader left is not heard over the title', async () => {
  const { game } = await comeBack(1, 203);
  const turnPage = (): Promise<void> => game.swipe([375, 1200], [375, 300], 150);
  while (game.inside.UserData.userCmd.step < 205) {
    await turnPage();
    await game.advance(700);
  }
  await turnPage();
  await game.tapOn(game.find('btn_back'));
  await game.tapOn(game.find('btn_quit'));
  await game.advance(3000);
  expect(game.world.sounding).toEqual(['res/music/common/music_zhujiemian.mp3']);
});
