/** The title. */
import { create, image, layout } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';

class LoginViewUI extends layout(image('mainbg', { skin: 'pack/login/login.png' })) {}

export class LoginView extends AbstractLayer {
  private gui: LoginViewUI | undefined;

  override onAdd(): void {
    this.gui ??= create(LoginViewUI);
    LayerManager.ui.addChild(this.gui);
  }

  override onRemove(): void {
    super.onRemove();
    this.gui?.removeSelf();
  }
}
