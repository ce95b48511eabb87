/** Say that an overlay state opens or closes; its window hears it. */
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateType, STATE_EVENTS } from '#game/baseClass/fsm/GameStateManger';

/**
 * Turns entering or leaving a state into the matching event, looked up in STATE_EVENTS at each
 * call. Nothing here records whether the state is open, so entering twice sends the event twice.
 * Each subclass fixes one state and offers a shared instance, which the state objects pass their
 * calls to.
 */
export abstract class StateCtrol {
  constructor(readonly state: GameStateType) {}

  Enter(): void {
    EventCenter.instance.event(STATE_EVENTS[this.state].enter);
  }

  Exit(): void {
    EventCenter.instance.event(STATE_EVENTS[this.state].exit);
  }
}

export class SystemCtrol extends StateCtrol {
  static readonly instance = new SystemCtrol(GameStateType.GS_mainSystem);
}

export class NoteCtrol extends StateCtrol {
  static readonly instance = new NoteCtrol(GameStateType.GS_note);
}

export class ChapterCtrol extends StateCtrol {
  static readonly instance = new ChapterCtrol(GameStateType.GS_chapter);
}

export class LoadCtrol extends StateCtrol {
  static readonly instance = new LoadCtrol(GameStateType.GS_loading);
}

export class HuiGuCtrol extends StateCtrol {
  static readonly instance = new HuiGuCtrol(GameStateType.GS_huigu);
}
