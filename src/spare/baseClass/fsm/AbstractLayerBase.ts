/** A layer that can be called at every frame, through one loop for all of them. */
import { timer } from '#engine';
import { MessageLayer } from '#game/spare/qv/framework/mvc/MessageLayer';
import { Debug } from '#game/tool/Debug';

export abstract class AbstractLayerBase extends MessageLayer {
  /** A model that all layers are given when they are made. */
  static gmodel: object | undefined;
  private static isRunning = false;
  /** By class, because there is one screen of a kind at a time: the later one takes over. */
  private static readonly dicFunList = new Map<unknown, AbstractLayerBase>();

  static get isStartFrame(): boolean {
    return AbstractLayerBase.isRunning;
  }

  /** Layers that are added from now on are called. */
  static startFrameLoop(): void {
    AbstractLayerBase.isRunning = true;
    timer.frameLoop(1, AbstractLayerBase, AbstractLayerBase.frameLoop);
  }

  static stopFrameLoop(): void {
    AbstractLayerBase.isRunning = false;
    timer.clear(AbstractLayerBase, AbstractLayerBase.frameLoop);
  }

  static frameLoop(): void {
    for (const layer of AbstractLayerBase.dicFunList.values()) layer.frameUpdate?.();
  }

  static getObjClassName(object?: object): string {
    const name = object?.constructor.name ?? '';
    Debug.log(`getObjClassName=>${name}`);
    return name;
  }

  /** At every frame; only layers that have it are called. */
  frameUpdate?(): void;

  override init(): void {
    super.init();
    if (AbstractLayerBase.gmodel) this.setIModel(AbstractLayerBase.gmodel);
  }

  override onAdd(): void {
    super.onAdd();
    if (AbstractLayerBase.isRunning && this.frameUpdate)
      AbstractLayerBase.dicFunList.set(this.constructor, this);
  }

  override onRemove(): void {
    super.onRemove();
    AbstractLayerBase.dicFunList.delete(this.constructor);
  }

  /** For layers that want the shared model. */
  setIModel(_model: object): void {}
}
