/** The start: fits the screen, hears the host, loads the first files and opens the first module. */
import { fonts, loader, platform, stage, storage, versions } from '#engine';
import { ResCommConfigs } from '#game/base/resgroups/ResCommConfigs';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { ScreenAdapta } from '#game/baseClass/ScreenAdapta';
import { GameTools } from '#game/common/GameTools';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { AppSdk } from './AppSdk';

export class Main {
  constructor() {
    ScreenAdapta.init();
    stage.addChild(LayerManager.mainUI);
    AppSdk.onEventNotify();
    platform().onReturn(() => this.followOtherPages());
    // Wanted as early as possible, so nothing waits for it and it comes without a version.
    loader.load([{ url: 'pack/login/logobg.png', type: 'image' }]);
    void versions.load(`version${settings.version}.json`).then(() => this.beginLoad());
  }

  /** This page would put her back to where she left it. */
  private followOtherPages(): void {
    if (!UserData.isLeftBehind) return;
    // Whoever saves on the way out would still do it.
    storage.close();
    platform().reopen();
  }

  private beginLoad(): void {
    loader.load(ResCommConfigs.localConfigs, { complete: () => this.onLoadedFinish() });
  }

  private onLoadedFinish(): void {
    // The title is a picture; the first words come when the story begins.
    void fonts.load(GameTools.getTTF1(), 'font/FZY3JW.ttf');
    ModuleManager.instance.open('base.BaseModule', LayerManager.popup);
  }
}
