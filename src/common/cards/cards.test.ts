import { expect, test } from 'vitest';
import { type Game, startGame } from '../../../tests/headless/game';
import type * as widgets from '../../../tests/headless/widgets';

const open = (): Promise<Game<typeof widgets>> =>
  startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });

/** What the bus says under these names. */
function listen({ inside }: Game<typeof widgets>, ...names: string[]): unknown[][] {
  const told: unknown[][] = [];
  for (const name of names)
    inside.EventCenter.instance.on(name, told, (fact: unknown) => told.push([name, fact]));
  return told;
}

test('the title card names the chapter, fades after two seconds and lets taps through', async () => {
  const game = await open();
  const { UserData, StartGameView } = game.inside;
  const { stage, create, Box } = game.engine;
  const below = stage.addChild(new Box());
  Object.assign(below, { width: 750, height: 1624 });
  const told: string[] = [];
  below.on('click', told, () => told.push('tap'));
  UserData.userCmd.chapterId = 10007;
  const card = stage.addChild(create(StartGameView));
  card.setData(told, () => told.push('begin'));
  expect([card.txt_title.text, card.txt_context.text]).toEqual(['第七章', 'Mirela的谎言']);
  await game.advance(1900);
  await game.tap(375, 800);
  expect(told).toEqual([]);
  await game.advance(100);
  await game.tap(375, 800);
  expect(told).toEqual(['begin', 'tap']);
});

test.each([
  [10001, '未完待续......', 10002],
  [10010, '未完待续......', 10011],
  [10011, '完......', undefined],
  [10014, '', undefined],
])('the end card of chapter %i says "%s" and leads to %s', async (chapterId, words, next) => {
  const game = await open();
  const { UserData, EGameEvent, GameStateManger, GameStateType, CommFinishView } = game.inside;
  const { instance } = GameStateManger;
  UserData.userCmd.chapterId = chapterId;
  if (next) game.engine.registry.declare(`ChapterManger_${next - 10000}`, class {});
  const card = game.engine.stage.addChild(game.engine.create(CommFinishView));
  const asked = listen(game, EGameEvent.loadData, EGameEvent.ChapterData);
  card.setData('完');
  await game.advance(1500);
  expect([card.txt_context.alpha, card.txt_context1.text]).toEqual([1, words]);
  expect(UserData.noteStr).toContain(`${chapterId}`);
  expect(UserData.isNewGame).toBe(chapterId === 10011);
  await game.tap(375, 800);
  await game.tap(375, 800);
  expect(instance.isOpen(GameStateType.GS_loading)).toBe(next !== undefined);
  if (next) {
    const request = [EGameEvent.loadData, { chapter: next, epsiode: 1, step: 0, index: 0 }];
    expect(asked).toMatchObject([request]);
    expect(game.storage.get('chapterKey')).toBe(`${next}`);
    // The next chapter could not be loaded, and the reader tries again.
    instance.changeGameStateTo(GameStateType.GS_loading);
    await game.tap(375, 800);
    expect(asked).toMatchObject([request, request]);
  }
  // The reader has opened the chapter list before the card does.
  if (chapterId > 10011) instance.changeGameStateTo(GameStateType.GS_chapter);
  await game.advance(1000);
  expect(instance.isOpen(GameStateType.GS_chapter)).toBe(chapterId > 10011);
  expect(game.shown('tapHint') !== undefined).toBe(next !== undefined);
});

test('the picture card unlocks its picture and can be closed when it has swung in', async () => {
  const game = await open();
  const { UserData, EventCenter, ShareView } = game.inside;
  const picture = { name: '', state: 0, hot: 0, roletype: 1 };
  UserData.initCGAllHeart([
    { ...picture, id: 1, shareid: 1 },
    { ...picture, id: 2, shareid: 3 },
  ]);
  const card = game.engine.stage.addChild(game.engine.create(ShareView));
  const told = listen(game, EventCenter.HIDEHALLBTN, EventCenter.OPENAUTOMASK);
  card.closeShare.on('click', card, card.close);
  card.setData('pack/share/share3.png', 3, 1);
  card.play();
  expect(JSON.parse(UserData.cgHeartStr ?? '').cgheart.map(({ state }: typeof picture) => state)).toEqual([
    0, 1,
  ]);
  await game.advance(1600);
  await game.tap(650, 214);
  expect(card.visible).toBe(true);
  await game.advance(100);
  await game.tap(650, 214);
  expect(card.visible).toBe(false);
  expect(told).toEqual([
    [EventCenter.HIDEHALLBTN, true],
    [EventCenter.OPENAUTOMASK, false],
    [EventCenter.HIDEHALLBTN, false],
    [EventCenter.OPENAUTOMASK, true],
  ]);
});

test.each([
  [[1, 1, 1], 3],
  [[1, 1, 0], 1],
  [[0, 1, 1], 4],
  [[0, 0, 1], 2],
  [[0, 0, 0], 1],
] as const)('an answer that pleases %j shows affection card %i', async ([varen, halden, teoric], number) => {
  const game = await open();
  const card = game.engine.stage.addChild(game.engine.create(game.inside.HaoGanItem));
  card.setBackbg(varen, halden, teoric);
  expect(card.box_haogan.skin).toBe(`pack/common/hao_bg${number}.png`);
});

test('a second affection card stays as long as the first', async () => {
  const game = await open();
  const card = game.engine.stage.addChild(game.engine.create(game.inside.HaoGanItem));
  card.playAnim();
  await game.advance(1500);
  card.playAnim();
  await game.advance(2000);
  expect(card.alpha).toBe(1);
  await game.advance(1500);
  expect(card.alpha).toBe(0);
});
