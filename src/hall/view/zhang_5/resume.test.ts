import { expect, test } from 'vitest';
import { readersOf } from '../../../../tests/headless/comeBack';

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
