/** What a reader sees and hears where one scene ends and the next begins, and after coming back. */
import { expect, test } from 'vitest';
import { comeBack, type Demo, positionOf } from './reader';

const tapTo = async (game: Demo, position: string): Promise<void> => {
  for (let i = 0; i < 40 && positionOf(game) !== position; i++) {
    await game.tap(375, 1300);
    await game.advance(1000);
  }
  expect(positionOf(game)).toBe(position);
};

test('the sound of a place ends with it, and the music goes on', async () => {
  const game = await comeBack(1, 117);
  await game.advance(2000);
  const heard = (): string[] =>
    ['music_02', 'amb_city'].filter(one => game.world.sounding.join().includes(one));
  expect(heard()).toEqual(['music_02', 'amb_city']);
  await tapTo(game, '1.201');
  expect(heard()).toEqual(['music_02']);
});

test('the camera moves under the caption, and whoever comes back finds the picture where it has stopped', async () => {
  const game = await comeBack(1, 100);
  expect(game.find('mainbg').x).toBe(0);
  for (let i = 0; i < 40 && positionOf(game) !== '1.101'; i++) await game.advance(500);
  expect(game.find('mainbg').x).toBe(-600);
  expect((await comeBack(1, 101)).find('mainbg').x).toBe(-600);
});

test.each([975, 664])('the room that shines through somebody lies over the room, %i high', async height => {
  const game = await comeBack(1, 102, { width: 390, height });
  const corners = (name: string): number[] =>
    [0, 750]
      .map(far => game.find(name).localToGlobal({ x: far, y: far }))
      .flatMap(({ x, y }) => [Math.round(x), Math.round(y)]);
  expect(corners('alphaImage')).toEqual(corners('mainbg'));
});

test('a drawn moment shows for its rows, also to whoever comes back to them', async () => {
  const game = await comeBack(1, 107);
  expect(game.find('moment')).toHaveProperty('skin', 'pack/demo/bell_rings.png');
  await tapTo(game, '1.110');
  expect(game.shown('moment')).toBeUndefined();
});

test('a short phone cuts 175 of a drawn moment above, and less where it sits lower', async () => {
  const game = await comeBack(1, 107, { width: 390, height: 664 });
  expect(game.find('moment').localToGlobal({ x: 0, y: 0 }).y).toBeGreaterThan(-100);
});
