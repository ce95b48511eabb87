/** Which windows are open over the title or the chapter player. Any number may be, one over the other. */
import { EGameEvent } from '../event/EGameEvent';
import { EventCenter } from '../event/EventCenter';

export enum GameStateType {
  /** Settings. */
  GS_mainSystem = 'GS_mainSystem',
  /** The notes book with gallery and endings. */
  GS_note = 'GS_note',
  /** The chapter list with its save slots. */
  GS_chapter = 'GS_chapter',
  /** The overlay that brings another chapter. */
  GS_loading = 'GS_loading',
  /** What has been read. */
  GS_huigu = 'GS_huigu',
}

/** Fired when a state opens and when it closes. */
export const STATE_EVENTS: Record<GameStateType, { enter: string; exit: string }> = {
  GS_mainSystem: { enter: EGameEvent.SystemEnter, exit: EGameEvent.SystemExit },
  GS_note: { enter: EGameEvent.NoteEnter, exit: EGameEvent.NoteExit },
  GS_chapter: { enter: EGameEvent.ChapterEnter, exit: EGameEvent.ChapterExit },
  GS_loading: { enter: EGameEvent.loadEnter, exit: EGameEvent.loadExit },
  GS_huigu: { enter: EGameEvent.huiguEnter, exit: EGameEvent.huiguExit },
};

export class GameStateManger {
  static readonly instance = new GameStateManger();
  /** In the order in which they were opened. */
  private open: GameStateType[] = [];

  isOpen(state: GameStateType): boolean {
    return this.open.includes(state);
  }

  /** Opens a closed state, and closes an open one. */
  changeGameStateTo(state: GameStateType): void {
    if (this.isOpen(state)) {
      EventCenter.instance.event(STATE_EVENTS[state].exit);
      this.open = this.open.filter(one => one !== state);
    } else {
      EventCenter.instance.event(STATE_EVENTS[state].enter);
      this.open.push(state);
    }
  }

  reset(): void {
    for (const state of this.open) EventCenter.instance.event(STATE_EVENTS[state].exit);
    this.open = [];
  }
}
