/*
 * Drives windows through their state instead of calling them directly, on an engine started anew
 * for every case. The subclasses write each hook into one shared log, so the order of building,
 * adding and removing can be compared as one string.
 */
import { beforeEach, expect, test } from 'vitest';
import { create, startEngine, View } from '#engine';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { GameStates } from '#game/spare/baseClass/fsm/state/GameStates';
import { World } from '../../../../tests/headless/world';
import { BaseWindow } from './BaseWindow';

let log: string[] = [];

class Notes extends BaseWindow {
  readonly mGameType = GameStateType.GS_note;

  protected InitWidget(): View | undefined {
    log.push('build');
    return new View();
  }
  protected override resize(): void {
    log.push('resize');
  }
  protected override OnAdd(): void {
    log.push('add');
  }
  protected override RemoveEvent(): void {
    log.push('remove');
  }
}

class Kept extends Notes {
  override readonly mResident = true;
}

/**
 * Without a layout, Show stops before OnAdd, but hiding still logs a removal, because OnRemove
 * calls RemoveEvent before it looks at mRoot.
 */
class Empty extends Notes {
  protected override InitWidget(): undefined {}
}

beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  log = [];
});

test.each([
  { Class: Notes, told: 'build resize add remove build resize add', shown: 1 },
  { Class: Kept, told: 'build resize add remove add', shown: 1 },
  { Class: Empty, told: 'remove', shown: 0 },
])('$Class.name follows its state: $told', ({ Class, told, shown }) => {
  const window = create(Class);
  // Open, close, open: the state ends open.
  for (let times = 0; times < 3; times += 1) GameStates.changeGameStateTo('GS_note');
  // A window that already shows returns early here, so the log gains nothing.
  window.Show();
  expect([log.join(' '), LayerManager.mainUI.normal.children.length]).toEqual([told, shown]);
  expect([window.mVisible, GameStates.GetCurrState('GS_note')?.GetGameType]).toEqual([shown > 0, 'GS_note']);
  // Once released, the window no longer hears its state, so Close has to take the layout out.
  window.clearEvent();
  window.Close();
  GameStateManger.instance.reset();
  expect([GameStates.GetCurrState('GS_note'), LayerManager.mainUI.normal.children]).toEqual([undefined, []]);
});

test('a state that nobody knows changes nothing', () => {
  GameStates.changeGameStateTo('GS_shop');
  expect(GameStates.GetState('GS_shop')).toBeUndefined();
});
