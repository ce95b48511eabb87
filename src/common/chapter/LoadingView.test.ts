import { beforeEach, expect, test, vi } from 'vitest';
import { clock, ENGINE_FRAME, loader, registry, startEngine } from '#engine';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import { WindowManger } from '#game/login/WindowManger';
import { World } from '../../../tests/headless/world';
import type { LoadingView } from './LoadingView';
import { type StepInfoRow, StepTable } from './StepTable';

// The stories are not what is tested here.
vi.mock('./chapters', () => ({ whenChapterIsHere: (_: number, ready: () => void) => ready() }));

const rows = Array.from({ length: 300 }, (_, step) => ({ step }) as StepInfoRow);

/** A chapter whose steps are numbered like its rows. */
class Table extends StepTable {
  static override get setpArr(): StepInfoRow[] {
    return rows;
  }
}

const { GS_loading, GS_mainSystem, GS_chapter } = GameStateType;

/** Nothing arrives before a test says so. */
let arrive: (share: number) => void = () => {};
vi.spyOn(loader, 'load').mockImplementation((_, { progress } = {}) => {
  if (progress) arrive = progress;
});

startEngine(new World({}).platform(() => {}));
new WindowManger();
for (const name of ['StepInfo', 'StepInfo4', 'StepInfo11']) registry.declare(name, Table);

beforeEach(() => {
  GameStateManger.instance.reset();
  EventCenter.instance.offAll(listener);
  UserData.isInLogin = false;
});

const listener = {};

const ask = (request: Partial<ChapterCmd>): void => {
  GameStateManger.instance.changeGameStateTo(GS_loading);
  EventCenter.instance.event(EGameEvent.loadData, new ChapterCmd(request));
};
const overlay = (): LoadingView | undefined => LayerManager.mainUI.normal.children.at(-1) as LoadingView;
const frames = (count: number): void => {
  for (let i = 0; i < count; i++) clock.advance(ENGINE_FRAME);
};

test.each([
  // chapter, episode, step, index → step
  [10001, 1, 0, 0, 120],
  [10001, 1, 130, 0, 130],
  [10001, 2, 0, 0, 1],
  [10004, 1, 250, 12, 12],
  [10011, 5, 40, 7, 40],
  [10011, 5, 0, 7, 7],
])('chapter %i, episode %i, step %i, index %i opens at step %i', (chapter, epsiode, step, index, opened) => {
  ask({ chapter, epsiode, step, index });
  expect(UserData.userCmd).toMatchObject({ chapterId: chapter, episodeId: epsiode, step: opened });
});

test('the bar waits for the files, then the chapter changes and the menus close', () => {
  const told: string[] = [];
  const { instance } = GameStateManger;
  EventCenter.instance.on(EventCenter.ChangeChapter, listener, () =>
    told.push(`change, ${instance.isOpen(GS_loading) ? 'covered' : 'free'}`),
  );
  instance.changeGameStateTo(GS_mainSystem);
  instance.changeGameStateTo(GS_chapter);
  ask({ chapter: 10004, epsiode: 1 });
  arrive(0.5);
  frames(200);
  expect(overlay()?.bar.txt_progress.text).toBe('89%');
  arrive(1);
  frames(1);
  expect(overlay()?.bar.txt_progress.text).toBe('100%');
  expect(told).toEqual([]);
  frames(16);
  expect(told).toEqual(['change, free']);
  expect([GS_loading, GS_mainSystem, GS_chapter].filter(state => instance.isOpen(state))).toEqual([]);
  expect(overlay()).toBeUndefined();
});

test('an overlay that is closed while it fades changes nothing any more', () => {
  const change = vi.fn();
  EventCenter.instance.on(EventCenter.ChangeChapter, listener, change);
  ask({ chapter: 10004, epsiode: 1 });
  arrive(1);
  frames(95);
  GameStateManger.instance.reset();
  frames(30);
  expect(change).not.toHaveBeenCalled();
});
