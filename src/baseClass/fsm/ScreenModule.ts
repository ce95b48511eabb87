/** A module with one screen: it shows while the module is open, and only one such module is. */
import { SingletonError } from '#game/qv/framework/errors/SingletonError';
import { GameContext } from '#game/qv/framework/mvc/GameContext';
import { Module, ModuleOpenTypes } from '#game/qv/framework/mvc/Module';

const made = new Set<object>();

export abstract class ScreenModule extends Module {
  override readonly openType = ModuleOpenTypes.MUTEX;
  protected readonly empty = new GameContext('empty', this);
  protected abstract readonly screen: GameContext;

  constructor() {
    super();
    if (made.has(new.target)) throw new SingletonError();
    made.add(new.target);
  }

  protected override onInit(): void {
    this.switchState(this.empty);
  }

  protected override onOpen(): void {
    this.switchState(this.screen);
  }

  protected override onClose(): void {
    this.switchState(this.empty);
  }
}
