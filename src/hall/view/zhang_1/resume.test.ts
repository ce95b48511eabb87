import { expect, test } from 'vitest';
import { startGame } from '../../../../tests/headless/game';

/** Opens the game at a stored step, and says where the reader stands and which scene is there. */
async function openAt(step: number, ms = 100) {
  const slot = {
    id: 1,
    txtTime: '',
    headbg: '',
    isCun: 1,
    chapterId: 10001,
    episodeId: 1,
    step,
    index: 0,
    itemPos: 0,
  };
  const game = await startGame({ storage: new Map([['_saveStr', JSON.stringify({ cunlist: [slot] })]]) });
  const isShown = (name: string): boolean => {
    try {
      return game.find(name).visible;
    } catch {
      return false;
    }
  };
  for (let i = 0; i < 60 && !isShown('btn_start'); i++) await game.advance(500);
  await game.tapOn(game.find('btn_start'));
  for (let i = 0; i < 60 && !isShown('box_click'); i++) await game.advance(100);
  await game.advance(ms);
  return { game, isShown, at: game.inside.UserData.userCmd.step };
}

test.each([
  [121, 121, 'chengdu'],
  [122, 200, 'street'],
  [200, 200, 'street'],
  [205, 205, 'cafe'],
  [210, 211, 'startbtn'],
  [14, 13, 'caption'],
  [19, 19, 'news'],
  [38, 1, 'houses'],
  [11, 11, 'cry'],
  [40, 39, 'front'],
  [51, 51, 'hallway'],
  [56, 58, 'clinic'],
  [79, 74, 'clinic'],
  [101, 82, 'caption'],
  [84, 84, 'offer'],
])('episode 1: whoever has left at step %i comes back at %i', async (saved, step, scene) => {
  const { at, isShown } = await openAt(saved);
  expect([at, isShown(scene)]).toEqual([step, true]);
});

test('at the end of episode 1 nothing shows, and the next tap goes on', async () => {
  const { game, at } = await openAt(89, 1000);
  expect(at).toBe(89);
  await game.tap(375, 900);
  await game.advance(3000);
  expect(game.inside.UserData.userCmd).toMatchObject({ episodeId: 2, step: 1 });
});

test('the hero whom Lira picks is remembered, and Varen comes closer', async () => {
  const { game } = await openAt(84, 1000);
  await game.tapOn(game.find('hero2'));
  await game.tapOn(game.find('btn_toTa'));
  expect(game.inside.UserData.userCmd.step).toBe(85);
  expect(JSON.parse(game.storage.get('_haoganStr') ?? '{}')).toMatchObject({
    haogan: [{ chapterId: 10001, episodeId: 1, step: 84, selectid: 2, vr: 1 }],
  });
});
