/** Opens modules by their names. The title and the chapter player exclude each other. */
import { type Box, registry } from '#engine';
import { FIRST_CHAPTER } from '#game/base/chapterLists';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { type Module, ModuleOpenTypes } from '#game/qv/framework/mvc/Module';
import { Debug } from '#game/tool/Debug';
import { whenChapterIsHere } from '../chapter/chapters';
import { ModuleLoadManager } from './ModuleLoadManager';

const LOGIN = 'login.LoginModule';
const HALL = 'hall.HallModule';

export class ModuleManager {
  static readonly instance = new ModuleManager();
  readonly modules = new Map<string, Module>();

  /** The new module shows its screen before the old one closes. */
  open(key: string, layer: Box): Module | undefined {
    const module = this.modules.get(key) ?? this.initModule(key, layer);
    if (!module || module.isOpen) return module;
    module.open();
    Debug.log(`打开模块:${key}`);
    if (module.openType === ModuleOpenTypes.MUTEX) this.closeOthers(module);
    return module;
  }

  OpenLoginModule(): void {
    this.open(LOGIN, LayerManager.ui);
  }

  /** The chapter player: with the stored chapter, or with the first one when a new game is due. */
  OpenHallModule(): void {
    const chapterId = UserData.isNewGame ? FIRST_CHAPTER : UserData.userCmd.chapterId;
    whenChapterIsHere(chapterId, () =>
      ModuleLoadManager.instance.CheckLoadModule(HALL, () => this.open(HALL, LayerManager.ui)),
    );
  }

  private initModule(key: string, layer: Box): Module | undefined {
    const Found = registry.find<new () => Module>(key);
    if (!Found) {
      Debug.log(`key=null=>${key}`);
      return undefined;
    }
    const module = new Found();
    module.init();
    layer.addChild(module);
    this.modules.set(key, module);
    return module;
  }

  private closeOthers(opened: Module): void {
    for (const other of this.modules.values()) {
      if (other !== opened && other.isOpen && other.openType === ModuleOpenTypes.MUTEX) other.close();
    }
  }
}
