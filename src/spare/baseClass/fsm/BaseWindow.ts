/**
 * A window that answers its state by itself, and may keep its layout while it is hidden. Make it with `create`, once;
 * the windows that are built anew at every showing are plain views in the table of `WindowManger`.
 */
import { type Box, dispose, type Hook, type View } from '#engine';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { type GameStateType, STATE_EVENTS } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseButtonAnim } from '#game/tool/BaseButtonAnim';
import { Debug } from '#game/tool/Debug';

export abstract class BaseWindow {
  static readonly hooks: readonly Hook[] = [];

  abstract readonly mGameType: GameStateType;
  /** A resident window keeps its layout when it hides. */
  readonly mResident: boolean = false;
  mParent: Box = LayerManager.mainUI.normal;
  mRoot: View | undefined;
  /** The buttons that move under the finger; `OnAdd` names them. */
  protected readonly baseBtnAni = new BaseButtonAnim();

  get mVisible(): boolean {
    return this.mRoot?.visible ?? false;
  }

  built(): void {
    this.Init();
  }

  Init(): void {
    const { enter, exit } = STATE_EVENTS[this.mGameType];
    EventCenter.instance.on(enter, this, this.Show);
    EventCenter.instance.on(exit, this, this.Hide);
  }

  /** From now on the window does not answer its state any more. */
  Release(): void {
    const { enter, exit } = STATE_EVENTS[this.mGameType];
    EventCenter.instance.off(enter, this, this.Show);
    EventCenter.instance.off(exit, this, this.Hide);
  }

  clearEvent(): void {
    this.Release();
  }

  Show(): void {
    this.mRoot ??= this.build();
    if (!this.mRoot || this.mRoot.visible) return;
    this.mRoot.visible = true;
    this.reset();
    this.OnAdd();
    this.AddEvent();
    this.addBtnEvent();
  }

  Hide(): void {
    if (!this.mResident) {
      this.OnRemove();
    } else if (this.mRoot) {
      this.RemoveEvent();
      this.removeBtnEvent();
      this.mRoot.visible = false;
    }
  }

  Close(): void {
    this.OnRemove();
  }

  addBtnEvent(): void {
    this.baseBtnAni.addEvent();
  }

  removeBtnEvent(): void {
    this.baseBtnAni.removeEvent();
  }

  /** Makes the layout. */
  protected abstract InitWidget(): View | undefined;
  /** Once, after the layout has been made. */
  protected resize(): void {}
  /** At every showing, before `OnAdd`. */
  protected reset(): void {}
  protected OnAdd(): void {}
  /** What the window listens to while it shows. */
  protected AddEvent(): void {}
  protected RemoveEvent(): void {}

  /** The layout goes for good. */
  protected OnRemove(): void {
    this.RemoveEvent();
    this.removeBtnEvent();
    if (!this.mRoot) return;
    dispose(this.mRoot);
    this.mRoot.destroy();
    this.mRoot = undefined;
  }

  private build(): View | undefined {
    const root = this.InitWidget();
    if (!root) {
      Debug.error('mRoot is empty!!!');
      return undefined;
    }
    root.visible = false;
    this.mRoot = this.mParent.addChild(root);
    this.resize();
    return root;
  }
}
