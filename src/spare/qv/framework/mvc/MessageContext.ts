/** A context whose layers talk to each other by messages, and which the router knows while it is open. */
import type { AbstractState } from '#game/qv/framework/fsm/AbstractState';
import { type AbstractLayer, LayerTypes } from '#game/qv/framework/mvc/AbstractLayer';
import { GameContext } from '#game/qv/framework/mvc/GameContext';
import type { Module } from '#game/qv/framework/mvc/Module';
import type { NotifyStrategy } from '#game/spare/qv/framework/mvc/strategies/NotifyStrategy';
import type { Message } from './Message';
import { Router } from './Router';

export class MessageContext extends GameContext {
  strategy: NotifyStrategy | undefined;

  constructor(key: string, module: Module & { readonly strategy: NotifyStrategy }, parent?: AbstractState) {
    super(key, module, parent);
    this.strategy = module.strategy;
  }

  get layers(): AbstractLayer[] {
    return [...this.added];
  }

  override open(): void {
    super.open();
    Router.instance.add(this);
  }

  override close(): void {
    Router.instance.remove(this.key);
    super.close();
  }

  addModel(layer: AbstractLayer): void {
    this.addLayer(layer, LayerTypes.MODEL);
  }

  /** Taken out by itself, a layer has no context any more when it is told. */
  removeLayer(layer: AbstractLayer): void {
    if (!this.added.includes(layer)) return;
    this.added = this.added.filter(one => one !== layer);
    layer.type = LayerTypes.NONE;
    layer.context = undefined;
    layer.onRemove();
  }

  backToParent(): void {
    if (this.parent) this.module.switchState(this.parent);
  }

  notify(message: Message): void {
    if (!this.strategy) throw new Error('*** no strategy ***');
    this.strategy.notify(message);
  }
}
