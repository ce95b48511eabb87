/** The title, and the windows that open over it and over the chapter player. */
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { ScreenContext } from '#game/baseClass/fsm/ScreenContext';
import { ScreenModule } from '#game/baseClass/fsm/ScreenModule';
import { LoginView } from './LoginView';
import { WindowManger } from './WindowManger';

export class LoginModule extends ScreenModule {
  protected readonly screen = new ScreenContext('LoginContext', this, this.empty, LoginView);
  private readonly windowManger = new WindowManger();

  protected override onOpen(): void {
    QuickUtils.setScreenVertical();
    super.onOpen();
  }

  protected override onClose(): void {
    this.windowManger.onRemove();
    super.onClose();
  }
}
