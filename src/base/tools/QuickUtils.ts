/** Small helps that every screen uses: stored values, and places on screens longer or shorter than the design. */

import { timer } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { turnStage } from '#game/baseClass/turnStage';
import { DESIGN } from '#game/tool/design';
import { StoredValues } from '#game/tool/StoredValues';

interface Placed {
  x: number;
  y: number;
}

export class QuickUtils extends StoredValues {
  /** Keeps a control in place relative to the middle of the screen. */
  static correctVFromBottom(gui?: Placed): void {
    if (gui) gui.y += (LayerManager.FitScreenLong - DESIGN.height) / 2;
  }

  static correctVFromTop(gui?: Placed): void {
    QuickUtils.correctVFromBottom(gui);
  }

  /** Lays the stage upright again, if somebody has turned it. */
  static setScreenVertical(): void {
    if (LayerManager.screenMode === 'vertical') return;
    timer.frameOnce(1, QuickUtils, () => turnStage('vertical', { orientations: [6, 1] }));
  }

  static substrLongName(nameStr: string, num = 6): string {
    return nameStr.length > num ? `${nameStr.slice(0, num - 1)}...` : nameStr;
  }
}
