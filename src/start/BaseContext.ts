/** What stays open as long as the game runs. */
import { create } from '#engine';
import { GameContext } from '#game/qv/framework/mvc/GameContext';
import { CommonController } from './CommonController';

export class BaseContext extends GameContext {
  override open(): void {
    super.open();
    this.addController(create(CommonController));
  }
}
