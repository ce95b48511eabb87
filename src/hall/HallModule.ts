/** The chapter player. */
import { ScreenContext } from '#game/baseClass/fsm/ScreenContext';
import { ScreenModule } from '#game/baseClass/fsm/ScreenModule';
import { HallController } from './HallController';
import { HallView } from './view/HallView';

export class HallModule extends ScreenModule {
  /**
   * This field is set after the base constructor returns, so that constructor cannot use `screen`
   * yet.
   */
  protected readonly screen = new ScreenContext('HallContext', this, this.empty, HallView, HallController);
}
