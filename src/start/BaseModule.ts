/** The first module, which never closes: listens to the app around the game and opens the title. */
import { isOnline, timer } from '#engine';
import { settings } from '#game/base/settings';
import { variant } from '#game/base/variant';
import { ExternInterface } from '#game/baseClass/ExternInterface';
import { BannerType } from '#game/common/banners/BannerType';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { Module } from '#game/qv/framework/mvc/Module';
import { BaseContext } from './BaseContext';

/** The title does not wait longer for what its banners show. */
const PATIENCE = 2000;

export class BaseModule extends Module {
  private readonly baseContext = new BaseContext('base', this);

  protected override onInit(): void {
    if (isOnline() && !variant.hasHost) {
      Promise.race([BannerType.load(settings.bannerConfigUrl), timer.wait(PATIENCE)])
        .then(() => this.openLogin())
        .catch(error => this.failedToStart(error));
    } else {
      this.openLogin();
    }
  }

  private openLogin(): void {
    ExternInterface.getAppInfo();
    this.switchState(this.baseContext);
    ModuleManager.instance.OpenLoginModule();
  }
}
