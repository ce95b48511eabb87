import { expect, test } from 'vitest';
import { readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10010);

test('after the last words of an episode the picture is as it was, and a tap leads on', async () => {
  const { game, isShown } = await comeBack(1, 360);
  expect(isShown('moment')).toBe(true);
  await game.advance(10_000);
  expect(game.world.sounding).toEqual(['res/music/common/music_12.mp3']);
  expect(isShown('tapHint')).toBe(true);
  await game.tap(600, 1400);
  expect(game.inside.UserData.userCmd.episodeId).toBe(2);
});

test('she types whole sentences, and the last two messages come by themselves, the second with a click', async () => {
  const { game } = await comeBack(1, 220);
  const typed: string[] = [];
  for (let i = 0; i < 4; i++) {
    await game.tapOn(game.find('btn_input'));
    await game.advance(1500);
    typed.push((game.find('txt_context') as unknown as { text: string }).text);
    await game.tapOn(game.find('btn_send'));
    await game.advance(1000);
  }
  expect(typed.at(-1)).toBe('你又不在里面，我一个人怎么赢！');
  const before = game.world.heard.length;
  await game.advance(1100);
  expect(game.world.heard).toHaveLength(before + 1);
});

test('the affection card leaves the first message free', async () => {
  const { game } = await comeBack(3, 206);
  await game.advance(1000);
  await game.tapOn(game.find('btn_3'));
  await game.advance(700);
  const [card, message] = ['box_haogan', 'bubble'].map(name => {
    const part = game.find(name);
    const { y } = part.localToGlobal({ x: 0, y: 0 });
    return { y, end: y + part.height };
  });
  expect(card?.end).toBeLessThanOrEqual(message?.y ?? 0);
});
