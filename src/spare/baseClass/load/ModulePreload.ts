/** Brings the files of modules in the background, one module after another, before anybody opens them. */
import { type LoadRecord, loader } from '#engine';
import { ModuleLoadManager } from '#game/common/load/ModuleLoadManager';
import { Debug } from '#game/tool/Debug';
import { ModulesConfig } from './ModulesConfig';

export class ModulePreload {
  static readonly instance = new ModulePreload();
  /** The module whose files are on their way; empty when all have come. */
  currAutoLoadKey = '';
  private autoList: string[] = [];

  AutoLoadModule(skipped: readonly string[] = []): void {
    this.autoList = ModulesConfig.getModulesKey(skipped);
    this.next();
  }

  /** What the title does not need itself. */
  loadResComplete(): void {
    this.AutoLoadModule([ModulesConfig.MODULE_BASE_BASEMODULE, ModulesConfig.MODULE_LOGIN_LOGINMODULE]);
  }

  loadOnlySource(
    files: readonly LoadRecord[],
    complete?: () => void,
    progress?: (share: number) => void,
  ): void {
    loader.load(files, { complete, progress });
  }

  /** For a loader that does one thing before another; ours fetches a list at once. */
  addPriority(files: readonly ({ priority?: number } | undefined)[], priority: number): void {
    for (const file of files) if (file) file.priority = priority;
  }

  private next(): void {
    const key = this.autoList.shift();
    if (key === undefined) {
      Debug.log(`loadAll___________${this.currAutoLoadKey}`);
      this.currAutoLoadKey = '';
      return;
    }
    Debug.log(`currLoad_____${key}/${this.autoList.length}`);
    this.currAutoLoadKey = key;
    ModuleLoadManager.instance.CheckLoadModule(key, () => this.next());
  }
}
