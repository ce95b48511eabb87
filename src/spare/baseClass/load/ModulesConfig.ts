/** What is known of the modules before any of them is made. Opening one does not ask here. */
import { type LoadRecord, registry } from '#engine';
import type { ResourceList } from '#game/common/load/ModuleLoadManager';

interface ModuleRow {
  /** The number under which other programs know the module. */
  gameid: string;
  screen?: string;
  name: string;
  /** Where its list of files stands. */
  loadRes: string;
  openType?: string;
  /** Its own script; empty, because all modules come with the first one. */
  url: string;
}

export class ModulesConfig {
  static readonly MODULE_BASE_BASEMODULE = 'base.BaseModule';
  static readonly MODULE_LOGIN_LOGINMODULE = 'login.LoginModule';
  static readonly MODULE_HALLMODULE = 'hall.HallModule';
  /** The module is not loaded yet. */
  static readonly MODULE_GAME_GAMEMODULE = 'base.GameModule';

  private static readonly rows = new Map<string, ModuleRow>([
    [
      ModulesConfig.MODULE_BASE_BASEMODULE,
      { gameid: '-3', screen: '1', name: 'BaseModule', loadRes: 'base.ResConfig.config', url: '' },
    ],
    [
      ModulesConfig.MODULE_LOGIN_LOGINMODULE,
      {
        gameid: '-1',
        screen: '1',
        name: 'LoginModule',
        loadRes: 'login.ResConfig.config',
        openType: '1',
        url: '',
      },
    ],
    [
      ModulesConfig.MODULE_HALLMODULE,
      { gameid: '-2', name: 'HallModule', loadRes: 'hall.ResConfig.config', openType: '1', url: '' },
    ],
  ]);

  static getGameidByModule(key: string): string | undefined {
    return ModulesConfig.rows.get(key)?.gameid;
  }

  /** The title, when nobody has the number. */
  static getModuleByGameid(gameid: string | number): string {
    const found = [...ModulesConfig.rows].find(([, row]) => row.gameid === String(gameid));
    return found?.[0] ?? ModulesConfig.MODULE_LOGIN_LOGINMODULE;
  }

  static getModuleScreenTypeByGID(gameid: string | number): string | number | undefined {
    const row = [...ModulesConfig.rows.values()].find(one => one.gameid === String(gameid));
    return row ? row.screen : 1;
  }

  static getModuleScreenType(key: string): string | number | undefined {
    const row = ModulesConfig.rows.get(key);
    return row ? row.screen : 1;
  }

  static getModuleJSUrl(key: string): string | undefined {
    return ModulesConfig.rows.get(key)?.url;
  }

  /** Nothing, when the module or the class with its list is unknown. */
  static getModuleResList(key: string): readonly LoadRecord[] | undefined {
    const row = ModulesConfig.rows.get(key);
    return row && registry.find<ResourceList>(row.loadRes.replace(/\.config$/, ''))?.config;
  }

  static getModulesKey(skipped: readonly string[] = []): string[] {
    return [...ModulesConfig.rows.keys()].filter(key => !skipped.includes(key));
  }
}
