import { expect, test } from 'vitest';
import type { Control } from '#engine';
import { readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10001);
const comeBackOnTablet = readersOf(10001, { width: 768, height: 1024 });

test.each([
  [1, 121, 121, 'chengdu'],
  [1, 122, 200, 'street'],
  [1, 200, 200, 'street'],
  [1, 205, 205, 'cafe'],
  [1, 210, 211, 'startbtn'],
  [1, 14, 13, 'caption'],
  [1, 19, 19, 'news'],
  [1, 38, 1, 'houses'],
  [1, 11, 11, 'cry'],
  [1, 40, 39, 'front'],
  [1, 51, 51, 'hallway'],
  [1, 56, 58, 'clinic'],
  [1, 79, 74, 'clinic'],
  [1, 101, 82, 'caption'],
  [1, 84, 84, 'offer'],
  [2, 5, 5, 'iconbg'],
  [2, 23, 22, 'content'],
  [2, 39, 40, 'txt_context'],
  [2, 74, 73, 'txt_context'],
  [3, 13, 151, 'upSlideIcon'],
  [3, 155, 153, 'steam'],
  [3, 156, 157, 'content'],
  [3, 159, 18, 'txt_context'],
  [3, 36, 37, 'txt_context'],
  [4, 7, 3, 'coat'],
  [4, 17, 18, 'mainbg'],
  [4, 28, 28, 'huoguoView'],
  [4, 50, 51, 'txt_context'],
  [4, 57, 68, 'txt_context'],
  [4, 75, 74, 'txt_context'],
])('episode %i: whoever has left at step %i comes back at %i', async (episode, left, step, scene) => {
  const { game, isShown } = await comeBack(episode, left);
  expect([game.inside.UserData.userCmd.step, isShown(scene)]).toEqual([step, true]);
});

test.each([
  [200, 'on the street', true],
  [205, 'over the cafe', false],
  [39, 'in front of the hospital', true],
  [58, 'in the clinic', false],
])('who comes back at step %i, %s, has rain: %s', async (step, _where, rains) => {
  const { game } = await comeBack(1, step);
  await game.advance(1000);
  const named = (name: string, within: Control): Control[] =>
    within.children.flatMap(child => [...(child.name === name ? [child] : []), ...named(name, child)]);
  const drops = named('rain', game.engine.stage).flatMap(rain => rain.children);
  expect(drops.length > 0).toBe(rains);
});

test('at the end of episode 1 nothing shows, and the next tap goes on', async () => {
  const { game } = await comeBack(1, 89);
  expect(game.inside.UserData.userCmd.step).toBe(89);
  await game.tap(375, 900);
  await game.advance(3000);
  expect(game.inside.UserData.userCmd).toMatchObject({ episodeId: 2, step: 1 });
});

test.each([
  [1, 74, ['btn_1'], 76, []],
  [1, 74, ['btn_2'], 80, []],
  [1, 84, ['btn_toTa'], 86, [{ selectid: 1, vr: 0 }]],
  [1, 84, ['hero2', 'btn_toTa'], 85, [{ selectid: 2, vr: 1 }]],
  [1, 84, ['hero3', 'btn_toTa'], 86, [{ selectid: 3, vr: 0 }]],
  [1, 84, ['hero2', 'btn_nolike'], 87, [{ selectid: 0, vr: 0 }]],
  [2, 38, ['btn_1'], 40, [{ selectid: 1, vr: 0 }]],
  [2, 38, ['btn_2'], 47, [{ selectid: 2, vr: 0 }]],
  [2, 38, ['btn_3'], 50, [{ selectid: 3, vr: 1 }]],
  [3, 38, ['btn_1'], 40, [{ selectid: 1, vr: 1 }]],
  [3, 38, ['btn_2'], 42, [{ selectid: 2, vr: 0 }]],
  [4, 49, ['btn_1'], 51, [{ selectid: 1, vr: 0 }]],
  [4, 49, ['btn_2'], 58, [{ selectid: 2, vr: 1 }]],
])(
  'episode %i, step %i: %j leads to %i and is remembered as %j',
  async (episodeId, step, taps, next, marks) => {
    const { game, stored } = await comeBack(episodeId, step);
    await game.advance(1000);
    for (const name of taps) await game.tapOn(game.find(name));
    expect(game.inside.UserData.userCmd.step).toBe(next);
    const records = marks.map(mark => ({ chapterId: 10001, episodeId, step, hd: 0, tqr: 0, ...mark }));
    expect(stored('_haoganStr').haogan ?? []).toEqual(records);
  },
);

test('the picture card of the first morning is kept in the gallery', async () => {
  const { game, stored } = await comeBack(2, 28);
  await game.advance(2000);
  const kept = stored('_cgHeartStr').cgheart.filter((card: { state: number }) => card.state === 1);
  expect(kept).toMatchObject([{ shareid: 1 }]);
});

test.each([
  [211, 'startbtn'],
  [19, 'btn_closeWeb'],
  [74, 'btn_2'],
  [84, 'btn_toTa'],
])('episode 1, step %i: on a tablet %s is within reach', async (step, name) => {
  const { game } = await comeBackOnTablet(1, step);
  await game.advance(1500);
  const button = game.find(name);
  const { y } = button.localToGlobal({ x: 0, y: 0 });
  expect(y).toBeGreaterThan(0);
  expect(y + button.height).toBeLessThan(1000);
});

test('whoever turns back from a page can scroll through the strip before it', async () => {
  const { game } = await comeBack(3, 157);
  const { userCmd } = game.inside.UserData;
  for (let i = 0; i < 8 && userCmd.step !== 153; i++) {
    await game.swipe([375, 600], [375, 1000]);
    await game.advance(2000);
  }
  expect(userCmd.step).toBe(153);
});

test('a tap takes a new reader on to the next place of the opening', async () => {
  const { game, isShown } = await comeBack(1, 121);
  const places: (string | undefined)[] = [];
  for (let i = 0; i < 4; i++) {
    await game.tap(375, 800);
    places.push(['door', 'street', 'chengdu', 'cafe'].find(isShown));
  }
  expect(places).toEqual(['chengdu', 'street', 'door', 'cafe']);
  await game.advance(600);
  await game.swipe([375, 1200], [375, 800]);
  expect(game.inside.UserData.userCmd.step).toBe(201);
});
