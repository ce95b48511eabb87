/** Looks overlay states up by their ids, where an id comes from outside and may be wrong. */

import { GameStateManger } from '#game/baseClass/fsm/GameStateManger';
import { Debug } from '#game/tool/Debug';
import { type BaseGameState, ChapterState, HuiGuState, LoadState, NoteState, SystemState } from './states';

export class GameStates {
  private static readonly registered = [
    new SystemState(),
    new NoteState(),
    new ChapterState(),
    new LoadState(),
    new HuiGuState(),
  ];

  static GetState(id: string): BaseGameState | undefined {
    return GameStates.registered.find(state => state.GetGameType === id);
  }

  /** Only while it is open. */
  static GetCurrState(id: string): BaseGameState | undefined {
    const state = GameStates.GetState(id);
    return state && GameStateManger.instance.isOpen(state.GetGameType) ? state : undefined;
  }

  /** Opens a closed state, and closes an open one. */
  static changeGameStateTo(id: string): void {
    const state = GameStates.GetState(id);
    if (state) GameStateManger.instance.changeGameStateTo(state.GetGameType);
    else Debug.error(`${id} is no registration!!!`);
  }
}
