/** The context of a screen. The screen is created when it is first opened, and reused after that. */
import { create } from '#engine';
import type { AbstractState } from '#game/qv/framework/fsm/AbstractState';
import type { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { GameContext } from '#game/qv/framework/mvc/GameContext';
import type { Module } from '#game/qv/framework/mvc/Module';

/**
 * Holds the classes, not instances, so building a context creates no screen yet.
 */
export class ScreenContext extends GameContext {
  private view: AbstractLayer | undefined;
  private controller: AbstractLayer | undefined;

  constructor(
    key: string,
    module: Module,
    parent: AbstractState,
    private readonly View: new () => AbstractLayer,
    private readonly Controller?: new () => AbstractLayer,
  ) {
    super(key, module, parent);
  }

  override open(): void {
    super.open();
    // The controller is optional and goes in before the view, so it is already added when the view
    // arrives.
    if (this.Controller) {
      this.controller ??= create(this.Controller);
      this.addController(this.controller);
    }
    // Only the first opening creates the view; later ones add the same instance again, with
    // whatever state it still has.
    this.view ??= create(this.View);
    this.addView(this.view);
  }
}
