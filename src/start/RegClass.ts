/** Everything that is found by its name, except what the chapters bring themselves. */
import { registry } from '#engine';
import * as voices from '#game/common/yuyin/YuYinInfos';
import { HallModule } from '#game/hall/HallModule';
import { ResConfig } from '#game/hall/ResConfig';
import { LoginModule } from '#game/login/LoginModule';
import { BaseModule } from './BaseModule';

export class RegClass {
  static initRegClass(): void {
    registry.declare('base.BaseModule', BaseModule);
    registry.declare('login.LoginModule', LoginModule);
    registry.declare('hall.HallModule', HallModule);
    registry.declare('hall.ResConfig', ResConfig);
    for (const [name, found] of Object.entries(voices)) registry.declare(name, found);
  }
}
