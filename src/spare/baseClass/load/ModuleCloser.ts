/** Closes modules by their names or numbers. The game has no need of it: a module that opens closes the others. */

import { ModuleManager } from '#game/common/load/ModuleManager';
import type { Module } from '#game/qv/framework/mvc/Module';
import { Debug } from '#game/tool/Debug';
import { ModulesConfig } from './ModulesConfig';

export class ModuleCloser {
  static getModule(key: string): Module | undefined {
    return ModuleManager.instance.modules.get(key);
  }

  static close(key: string): Module | undefined {
    const module = ModuleCloser.getModule(key);
    module?.close();
    Debug.log(`关闭模块:${key}`);
    return module;
  }

  static CloseModuleByGid(gid: string | number): void {
    ModuleCloser.close(ModulesConfig.getModuleByGameid(gid));
  }
}
