/** Loads what a module needs, once, before it opens: the list `ResConfig` of its package, if there is one. */
import { type LoadRecord, loader, registry } from '#engine';

export interface ResourceList {
  new (): object;
  config: readonly LoadRecord[];
}

export class ModuleLoadManager {
  static readonly instance = new ModuleLoadManager();
  private readonly asked = new Set<string>();

  /** Runs `complete` at once when nothing has to be loaded any more. */
  CheckLoadModule(key: string, complete: () => void): void {
    const files = registry.find<ResourceList>(key.replace(/\w+$/, 'ResConfig'))?.config ?? [];
    if (this.asked.has(key) || files.length === 0) {
      complete();
    } else {
      this.asked.add(key);
      loader.load(files, { complete });
    }
  }
}
