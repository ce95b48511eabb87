/** The start: fits the screen, hears the host, loads the first files and opens the first module. */
import { loader, platform, stage, storage, timer, versions } from '#engine';
import { ResCommConfigs } from '#game/base/resgroups/ResCommConfigs';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { ScreenAdapta } from '#game/baseClass/ScreenAdapta';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { AppSdk } from './AppSdk';

/** The title does not wait longer for the list of versions. */
const PATIENCE = 2000;

export class Main {
  constructor() {
    ScreenAdapta.init();
    stage.addChild(LayerManager.mainUI);
    AppSdk.onEventNotify();
    platform().onReturn(() => this.followOtherPages());
    // The picture of the title. It is the largest, so it does not wait for the list of versions.
    loader.load([{ url: 'pack/login/login.png', type: 'image' }]);
    const listed = versions.load(`version${settings.version}.json`);
    void Promise.race([listed, timer.wait(PATIENCE)]).then(() => this.beginLoad());
  }

  /** The reader has gone on in another page of the game. This page knows an older place, so it opens anew. */
  private followOtherPages(): void {
    if (!UserData.isLeftBehind) return;
    // Otherwise closing this page would save the older place.
    storage.close();
    platform().reopen();
  }

  private beginLoad(): void {
    loader.load(ResCommConfigs.localConfigs, { complete: () => this.onLoadedFinish() });
  }

  private onLoadedFinish(): void {
    ModuleManager.instance.open('base.BaseModule', LayerManager.popup);
  }
}
