import { expect, test } from 'vitest';
import { readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10010);

test('after the last words of an episode the room is as it was, and a tap leads on', async () => {
  const { game, isShown } = await comeBack(1, 360);
  expect(isShown('desk')).toBe(true);
  await game.advance(10_000);
  expect(game.world.sounding).toEqual(['res/music/common/music_12.mp3']);
  expect(isShown('tapHint')).toBe(true);
  await game.tap(600, 1400);
  expect(game.inside.UserData.userCmd.episodeId).toBe(2);
});
