/** A context whose layers talk to each other by messages, and which the router knows while it is open. */
import type { AbstractState } from '../fsm/AbstractState';
import { type AbstractLayer, LayerTypes } from './AbstractLayer';
import { GameContext } from './GameContext';
import type { Message } from './Message';
import type { Module } from './Module';
import { Router } from './Router';
import type { NotifyStrategy } from './strategies/NotifyStrategy';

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
