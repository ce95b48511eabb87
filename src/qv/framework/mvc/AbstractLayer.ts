/** A screen or a service of a context, told when it is added and removed. */
import type { Hook } from '#engine';
import { BaseButtonAnim } from '#game/tool/BaseButtonAnim';
import type { GameContext } from './GameContext';

export enum LayerTypes {
  NONE = 0,
  MODEL = 1,
  CONTROLLER = 2,
  VIEW = 3,
}

export abstract class AbstractLayer {
  static readonly hooks: readonly Hook[] = ['init'];

  type = LayerTypes.NONE;
  context: GameContext | undefined;
  /** The buttons that move under the finger; `onAdd` names them. */
  protected readonly baseBtnAni = new BaseButtonAnim();

  /** Once, when the layer is made. */
  init(): void {}
  /** Each time its context opens. */
  onAdd(): void {}
  /** Each time its context closes. */
  onRemove(): void {
    this.baseBtnAni.removeEvent();
  }

  addBtnEvent(): void {
    this.baseBtnAni.addEvent();
  }
}
