/** The overlay states as objects, for code that holds or extends one; the state machine itself needs only their names. */

import type { GameStateType } from '#game/baseClass/fsm/GameStateManger';
import {
  ChapterCtrol,
  HuiGuCtrol,
  LoadCtrol,
  NoteCtrol,
  type StateCtrol,
  SystemCtrol,
} from '#game/spare/baseClass/fsm/controller/controllers';

export abstract class BaseGameState {
  constructor(private readonly control: StateCtrol) {}

  get GetGameType(): GameStateType {
    return this.control.state;
  }

  Enter(): void {
    this.control.Enter();
  }

  Exit(): void {
    this.control.Exit();
  }

  /** For states that want to hear more. */
  OnEvent(): void {}
}

export class SystemState extends BaseGameState {
  constructor() {
    super(SystemCtrol.instance);
  }
}

export class NoteState extends BaseGameState {
  constructor() {
    super(NoteCtrol.instance);
  }
}

export class ChapterState extends BaseGameState {
  constructor() {
    super(ChapterCtrol.instance);
  }
}

export class LoadState extends BaseGameState {
  constructor() {
    super(LoadCtrol.instance);
  }
}

export class HuiGuState extends BaseGameState {
  constructor() {
    super(HuiGuCtrol.instance);
  }
}
