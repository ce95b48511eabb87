/** The first module, which never closes: listens to the app around the game and opens the title. */
import { platform, shell } from '#engine';
import { ExternInterface } from '#game/baseClass/ExternInterface';
import { ModuleManager } from '#game/baseClass/load/ModuleManager';
import { type BannerConfig, BannerType } from '#game/common/BannerType';
import { Module } from '#game/qv/framework/mvc/Module';
import { BaseContext } from './BaseContext';
import { settings } from './settings';
import { variant } from './variant';

export class BaseModule extends Module {
  private readonly baseContext = new BaseContext('base', this);

  protected override onInit(): void {
    const isOnline = (shell()?.networkType() ?? 0) !== 0;
    if (isOnline && !variant.hasHost) void this.baseLoadBanner().then(() => this.openLogin());
    else this.openLogin();
  }

  private async baseLoadBanner(): Promise<void> {
    const text = await platform().loadText(settings.bannerConfigUrl);
    if (!text) return;
    try {
      BannerType.initConfig(JSON.parse(text) as BannerConfig);
    } catch (error) {
      console.warn('The banners cannot be read.', error);
    }
  }

  private openLogin(): void {
    ExternInterface.getAppInfo();
    this.switchState(this.baseContext);
    ModuleManager.instance.OpenLoginModule();
  }
}
