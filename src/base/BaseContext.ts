/** What stays open as long as the game runs. */
import { create } from '#engine';
import { CommonController } from '#game/baseClass/CommonController';
import { GameContext } from '#game/qv/framework/mvc/GameContext';

export class BaseContext extends GameContext {
  override open(): void {
    super.open();
    this.addController(create(CommonController));
  }
}
