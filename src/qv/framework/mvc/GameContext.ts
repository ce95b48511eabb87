/** A state of a module that brings its layers when it opens and takes them away when it closes. */
import { AbstractState } from '../fsm/AbstractState';
import { type AbstractLayer, LayerTypes } from './AbstractLayer';
import type { Module } from './Module';

export class GameContext extends AbstractState {
  /** In the order in which they came. */
  protected added: AbstractLayer[] = [];

  constructor(
    key: string,
    readonly module: Module,
    parent?: AbstractState,
  ) {
    super(key);
    parent?.add(this);
  }

  addController(layer: AbstractLayer): void {
    this.addLayer(layer, LayerTypes.CONTROLLER);
  }

  addView(layer: AbstractLayer): void {
    this.addLayer(layer, LayerTypes.VIEW);
  }

  override close(): void {
    super.close();
    for (const type of [LayerTypes.CONTROLLER, LayerTypes.MODEL, LayerTypes.VIEW]) this.clearLayer(type);
  }

  /** A layer belongs to one context at a time. */
  addLayer(layer: AbstractLayer, type: LayerTypes): void {
    if (layer.context) return;
    layer.context = this;
    layer.type = type;
    this.added.push(layer);
    layer.onAdd();
    layer.addBtnEvent();
  }

  /** Removes the layers in reverse order. `onRemove` runs while the layer still has its context. */
  clearLayer(type: LayerTypes): void {
    for (const layer of this.added.filter(one => one.type === type).reverse()) {
      layer.onRemove();
      layer.type = LayerTypes.NONE;
      layer.context = undefined;
    }
    this.added = this.added.filter(layer => layer.context === this);
  }
}
