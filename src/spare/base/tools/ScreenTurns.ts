/** Turns the stage for a module that wants it otherwise than the title. */
import { timer } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { turnStage } from '#game/baseClass/turnStage';

export class ScreenTurns {
  static setScreenHorizontal(): void {
    if (LayerManager.screenMode === 'horizontal') return;
    timer.frameOnce(1, ScreenTurns, () => turnStage('horizontal', { orientations: [6] }));
  }

  /** At once, and as large as the screen. */
  static setScreenVertical1(): void {
    if (LayerManager.screenMode === 'vertical') return;
    turnStage('vertical', { orientations: [1], fitsAlways: true });
  }
}
