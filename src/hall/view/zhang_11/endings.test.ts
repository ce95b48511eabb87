import { expect, test } from 'vitest';
import { readersOf } from '../../../../tests/headless/comeBack';

const comeBack = readersOf(10011);

/** What was said in chapter 10 decides on the route, and everything that was ever said on its ending. */
const said = (selectid: number, points: object) => ({
  _haoganStr: { haogan: [{ chapterId: 10010, episodeId: 3, step: 206, selectid, ...points }] },
});

test.each([
  ['Varen, two hearts', 1, { vr: 12, hd: 8 }, 300],
  ['Varen, three', 1, { vr: 13 }, 100],
  ['Varen, four', 1, { vr: 19 }, 500],
  ['Varen, and points to spare', 1, { vr: 25 }, 500],
  ['Halden, two hearts', 2, { hd: 5, vr: 19 }, 900],
  ['Halden, three', 2, { hd: 6 }, 700],
  ['Halden, four', 2, { hd: 8 }, 1100],
  ['Teoric, two hearts', 3, { tqr: 12 }, 1500],
  ['Teoric, three', 3, { tqr: 13 }, 1300],
  ['Teoric, four', 3, { tqr: 19 }, 1700],
])(
  '%s: the right ending, also for whoever closes the page while the screen darkens',
  async (_, route, points, step) => {
    const { game } = await comeBack(4, 148, said(route, points));
    game.inside.UserData.setStep(149);
    await game.tap(600, 1400);
    const { userCmd } = (await game.reload()).inside.UserData;
    expect([userCmd.episodeId, userCmd.step]).toEqual([5, step]);
  },
);

test('another day has its own music from the wipe on, not only from the first words', async () => {
  const { game } = await comeBack(5, 952);
  for (let i = 0; game.inside.UserData.userCmd.step === 952 && i < 9; i++) {
    await game.advance(3000);
    await game.tap(600, 1400);
  }
  await game.advance(2500);
  expect(game.world.sounding.filter(path => path.includes('/music_'))).toEqual([
    'res/music/common/music_02.mp3',
  ]);
});

test('nothing lies on the town from above while the camera moves over it', async () => {
  const { game, isShown } = await comeBack(5, 1635);
  await game.advance(700);
  const meanwhile = isShown('btn_menu');
  await game.advance(3000);
  expect([meanwhile, isShown('btn_menu')]).toEqual([false, true]);
});
