import { expect, test } from 'vitest';
import { answer, readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10004);

test.each([
  [1, 106, 106, 'shouters'],
  [1, 125, 142, 'house'],
  [1, 145, 144, 'iconbg'],
  [1, 146, 160, 'pop7'],
  [1, 211, 212, 'hisHand'],
  [1, 216, 217, 'hands'],
  [1, 235, 235, 'eyes'],
  [1, 247, 261, 'eyes'],
  [1, 270, 301, 'mainbg'],
  [1, 322, 323, 'room'],
  [1, 337, 350, 'mainbg'],
  [2, 103, 103, 'letters'],
  [2, 121, 121, 'panel_chat'],
  [2, 129, 130, 'photo'],
  [2, 154, 154, 'crack'],
  [2, 300, 301, 'upSlideIcon'],
  [2, 305, 304, 'hand'],
  [2, 306, 307, 'fire'],
  [2, 450, 452, 'mainbg'],
  [2, 504, 505, 'contract'],
  [3, 100, 101, 'friend'],
  [3, 113, 112, 'listener'],
  [3, 116, 117, 'accused'],
  [3, 122, 121, 'dog'],
  [3, 124, 200, 'mainbg'],
  [3, 207, 230, 'torn'],
  [4, 254, 253, 'he'],
  [4, 259, 258, 'safe'],
  [4, 265, 264, 'pop16'],
  [4, 400, 401, 'mainbg'],
  [4, 422, 420, 'mainbg'],
])('episode %i: whoever has left at step %i comes back at %i', async (episode, left, step, sight) => {
  const { game, isShown } = await comeBack(episode, left);
  expect([game.inside.UserData.userCmd.step, isShown(sight)]).toEqual([step, true]);
});

test.each([
  [201, 'btn_1', 202, {}],
  [201, 'btn_2', 210, {}],
  [218, 'btn_1', 219, {}],
  [218, 'btn_2', 231, { vr: 1 }],
  [218, 'btn_3', 271, {}],
])('step %i: %s leads to %i and is remembered with %j', async (step, button, next, points) => {
  const selectid = Number(button.at(-1));
  const record = { chapterId: 10004, episodeId: 1, step, selectid, vr: 0, hd: 0, tqr: 0, ...points };
  expect(await answer(comeBack, 1, step, button)).toEqual({ next, records: [record] });
});
