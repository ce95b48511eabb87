/** A part of the game that opens as a whole: its contexts put the screens up and take them down. */
import { Box, platform } from '#engine';
import { Debug } from '#game/tool/Debug';
import type { AbstractState } from '../fsm/AbstractState';
import { StateManager } from '../fsm/StateManager';

/** Opening a module of the kind MUTEX closes every other of that kind. */
export enum ModuleOpenTypes {
  NONE = 0,
  MUTEX = 1,
}

export abstract class Module extends Box {
  readonly openType: ModuleOpenTypes = ModuleOpenTypes.NONE;
  isInit = false;
  isOpen = false;
  private readonly stateManager = new StateManager();

  /** Once, when the module is made. */
  init(): void {
    if (this.isInit) return;
    try {
      this.onInit();
    } catch (error) {
      this.failedToStart(error);
    }
    this.isInit = true;
  }

  open(): void {
    if (!this.isInit) return;
    this.onOpen();
    this.isOpen = true;
  }

  close(): void {
    if (!this.isInit) return;
    try {
      this.onClose();
    } catch (error) {
      console.error('A module failed to close.', error);
    }
    this.isOpen = false;
  }

  switchState(state: AbstractState): void {
    Debug.log(`打开****模块 = ${state.key}`);
    this.stateManager.switchState(state);
  }

  /** Neither the developer nor the reader is left in the dark before an empty screen. */
  protected failedToStart(error: unknown): void {
    console.error('A module failed to start.', error);
    platform().notice('游戏没能启动，请刷新页面再试一次。');
  }

  protected onInit(): void {}
  protected onOpen(): void {}
  protected onClose(): void {}
}
