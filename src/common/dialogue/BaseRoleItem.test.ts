import { expect, test } from 'vitest';
import { startGame } from '../../../tests/headless/game';
import type * as widgets from '../../../tests/headless/widgets';
import type { StepInfoRow } from '../chapter/StepTable';

const row = (step: number, roleType: number, dialogArr: string[], more: Partial<StepInfoRow> = {}) =>
  ({
    step,
    roleType,
    dialogArr,
    rolePos: 2,
    roleNum: 1,
    nickname: '',
    roleUrl: 'pack/combg/role14.png',
    roleUrl1: '',
    dialogUrl1: 'pack/combg/dialog1.png',
    keelSk1: '',
    keelSk2: '',
    yuyinUrl: [],
    yuqiUrl: [],
    ...more,
  }) as StepInfoRow;

async function open(script: InstanceType<typeof widgets.BaseRoleItem>['box'] = {}) {
  const game = await startGame<typeof widgets>({ entry: 'tests/headless/widgets.ts' });
  const { BaseRoleItem, EventCenter, UserData } = game.inside;
  const box = game.engine.stage.addChild(game.engine.create(BaseRoleItem));
  const scene = {
    box_finger: new game.engine.Box(),
    mainbg: new game.engine.Box(),
    isDrawn: false,
    isLiraDrawn: false,
    tableHere: '',
    isHeld: false,
  };
  box.setSKin(scene, script);
  const auto: boolean[] = [];
  EventCenter.instance.on(EventCenter.STOPAUTO, auto, (isStopped: boolean) => auto.push(isStopped));
  /** What a scene does with a tap. Returns what auto-play was told. */
  const tap = (shown: StepInfoRow): boolean[] => {
    UserData.userCmd.step = shown.step;
    auto.length = 0;
    box.upData(shown);
    return auto;
  };
  const text = async (ms: number): Promise<string> => {
    await game.advance(ms);
    return box.txt_context.text;
  };
  return { game, box, scene, tap, text };
}

test('a tap types a line, the next one finishes it, and after the last line the row has been read', async () => {
  const { game, box, tap, text } = await open();
  const speech = row(7, 14, ['今天很亮。', '不是灯的缘故。']);
  expect(tap(speech)).toEqual([true]);
  expect(await text(200)).toBe('今天很');
  expect(tap(speech)).toEqual([true, false]);
  expect(await text(70)).toBe('今天很亮。');
  tap(speech);
  expect([box.flag, box.isFinsih]).toEqual([1, false]);
  expect(await text(600)).toBe('不是灯的缘故。');
  expect([box.flag, box.isFinsih]).toEqual([0, true]);
  expect(JSON.parse(game.inside.UserData.huiguStr ?? '').huigu).toMatchObject([{ step: 7, flag: 1 }]);
});

test('auto-play waits for the line and its voice, but never for a voice that is over', async () => {
  const { game, tap } = await open();
  const spoken = row(7, 14, ['一二三四五六七八九十一二三四五六七八九十'], { yuyinUrl: ['voice.ogg'] });
  const auto = tap(spoken);
  await game.advance(500);
  expect(tap(spoken)).toEqual([true]);
  await game.advance(600);
  expect(auto).toEqual([true, false]);

  const next = row(8, 14, ['十九八七六五四三二一十九八七六五四三二一'], { yuyinUrl: ['voice.ogg'] });
  tap(next);
  await game.advance(1100);
  expect(tap(next)).toEqual([true, false]);
  expect(tap(row(9, 14, ['嗯。'], { yuqiUrl: ['tone.ogg'] }))).toEqual([true]);
  await game.advance(200);
  expect(auto).toEqual([true, false]);
});

test('a row without lines holds neither auto-play nor the reader, and is never read', async () => {
  const { box, scene, tap } = await open();
  scene.box_finger.mouseEnabled = false;
  expect(tap(row(7, 0, []))).toEqual([true, false]);
  expect([box.isFinsih, scene.box_finger.mouseEnabled]).toEqual([false, true]);
  scene.isHeld = true;
  scene.box_finger.mouseEnabled = false;
  tap(row(8, 14, ['嗯。']));
  expect(scene.box_finger.mouseEnabled).toBe(false);
});

test('a reset forgets the line that is being typed, and the row after it begins at its start', async () => {
  const { box, tap, text } = await open();
  tap(row(7, 1, ['……哦。', '好。']));
  await text(400);
  const auto = tap(row(7, 1, ['……哦。', '好。']));
  box.reset();
  expect(auto).toEqual([true, false]);
  expect(await text(1000)).toBe('');
  expect([box.flag, box.isFinsih]).toEqual([0, false]);
  tap(row(8, 1, ['好。']));
  expect(await text(300)).toBe('好。');
});

test('the same words from the same speaker are complete at once', async () => {
  const { box, tap, text } = await open();
  tap(row(7, 14, ['嗯。']));
  await text(300);
  tap(row(8, 14, ['嗯。']));
  expect(box.isFinsih).toBe(true);
});

test('somebody appears before the first line, once, and taps wait for it', async () => {
  const cue = 'cue.mp3';
  const { game, box, tap, text } = await open({ blackSteps: [8], cues: { 7: { 0: cue } } });
  const { tremble } = game.inside;
  Object.assign(box.box, { entrances: { 7: tremble({ sound: 'light.mp3', blur: [10, 3] }) } });
  const speech = row(7, 1, ['谁？', '是你。']);
  tap(speech);
  tap(speech);
  expect(await text(600)).toBe('');
  expect(await text(400)).toBe('谁？');
  tap(speech);
  expect(await text(300)).toBe('是你。');
  expect(game.world.heard).toEqual(['light.mp3', cue]);
  expect(box.txt_context.color).toBe('#383838');
  tap(row(8, 1, ['……']));
  expect(box.txt_context.color).toBe('#000000');
});

test('somebody who writes is a small picture, and whoever speaks next takes its place', async () => {
  const { game, box, tap } = await open();
  const look = () => [box.otherbg.alpha, box.rolebg1.alpha, box.txt_context.width, box.arrowbg.scaleX];
  tap(row(7, -1, ['在吗？']));
  await game.advance(400);
  expect(look()).toEqual([1, 0, 365, -1]);
  tap(row(8, 14, ['在。']));
  expect(look()).toEqual([0, 1, 597, 1]);
});

test('where Lira is in the drawing, her words take the place of her small picture', async () => {
  const { game, box, scene, tap } = await open();
  const look = () => [box.box_self.alpha, box.txt_context.x, box.txt_context.width];
  tap(row(7, 1, ['谁？']));
  await game.advance(400);
  expect(look()).toEqual([1, 269, 365]);
  scene.isLiraDrawn = true;
  tap(row(8, 1, ['你？']));
  expect(look()).toEqual([0, 57, 597]);
  scene.isLiraDrawn = false;
  tap(row(9, 1, ['哦。']));
  await game.advance(400);
  expect(look()).toEqual([1, 269, 365]);
});

test('one sees through somebody whose light runs out, until the next row or until nobody is there', async () => {
  const { game, box, tap } = await open();
  const alphaOf = async (shown: StepInfoRow): Promise<number> => {
    tap(shown);
    await game.advance(1000);
    return box.rolebg1.alpha;
  };
  expect(await alphaOf(row(7, 14, ['我在省电。'], { isFading1: true }))).toBeLessThan(0.8);
  expect(await alphaOf(row(8, 14, ['好了。']))).toBe(1);
  await alphaOf(row(9, 14, ['……'], { isFading1: true }));
  box.reset();
  await game.advance(1000);
  expect(box.rolebg1.alpha).toBe(0);
});
