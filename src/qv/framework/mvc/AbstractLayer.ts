/** A screen or a service of a context, told when it is added and removed. */
import type { Hook } from '#engine';
import { ButtonAnimOwner } from '#game/tool/ButtonAnimOwner';
import type { GameContext } from './GameContext';

export enum LayerTypes {
  NONE = 0,
  MODEL = 1,
  CONTROLLER = 2,
  VIEW = 3,
}

export abstract class AbstractLayer extends ButtonAnimOwner {
  static readonly hooks: readonly Hook[] = ['init'];

  type = LayerTypes.NONE;
  context: GameContext | undefined;

  /** Once, when the layer is made. */
  init(): void {}
  /** Each time its context opens. */
  onAdd(): void {}
  /** Each time its context closes. */
  onRemove(): void {
    this.removeBtnEvent();
  }
}
