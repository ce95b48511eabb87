/** Shows a window while its state is open: built when it opens, gone for good when it closes. */
import { create, dispose, type View } from '#engine';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType, STATE_EVENTS } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { LoadingView } from '#game/common/chapter/LoadingView';
import { ChapterView } from '#game/login/ChapterView';
import { JuView } from '#game/login/JuView';
import { NoteView } from '#game/login/NoteView';
import { SystemView } from '#game/login/SystemView';

interface Window extends View {
  onRemove?(): void;
}

/** The windows by their states. */
const WINDOWS: Partial<Record<GameStateType, new () => Window>> = {
  GS_mainSystem: SystemView,
  GS_chapter: ChapterView,
  GS_note: NoteView,
  GS_loading: LoadingView,
  GS_huigu: JuView,
};

export class WindowManger {
  constructor() {
    for (const state of Object.values(GameStateType)) {
      const Class = WINDOWS[state];
      if (Class) new Frame(Class, STATE_EVENTS[state]);
    }
  }

  /** The screen below goes, and every window with it. */
  onRemove(): void {
    GameStateManger.instance.reset();
  }
}

class Frame {
  private window: Window | undefined;

  constructor(
    private readonly Class: new () => Window,
    { enter, exit }: { enter: string; exit: string },
  ) {
    EventCenter.instance.on(enter, this, this.show);
    EventCenter.instance.on(exit, this, this.hide);
  }

  private show(): void {
    this.window ??= LayerManager.mainUI.normal.addChild(create(this.Class));
  }

  private hide(): void {
    const { window } = this;
    if (!window) return;
    this.window = undefined;
    window.onRemove?.();
    EventCenter.instance.offAll(window);
    dispose(window);
    window.destroy();
  }
}
