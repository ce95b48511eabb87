/** Fits the design to the screen, once at the start: always 750 wide, as high as the screen's shape asks for. */

import { openStage, platform } from '#engine';
import { Debug } from '#game/tool/Debug';
import { DESIGN } from '#game/tool/design';
import { BaseConfig } from './BaseConfig';
import { LayerManager } from './LayerManager';

const DESIGN_RATIO = (DESIGN.height / DESIGN.width).toFixed(2);

export class ScreenAdapta {
  static init(): void {
    const { width, height } = platform().screen;
    const ratio = (Math.max(width, height) / Math.min(width, height)).toFixed(2);
    const isLong = !BaseConfig.onIPad && ratio !== DESIGN_RATIO;
    // The height follows from the rounded ratio, so that screens of nearly one shape share one layout.
    const long = isLong ? Math.ceil(Number(ratio) * LayerManager.FitScreenShort) : DESIGN.height;
    const offset = (long - DESIGN.height) / 2;

    LayerManager.isLongScreen = isLong;
    LayerManager.FitScreenLong = long;
    LayerManager.lOffset = LayerManager.tOffset = 0 - offset;
    LayerManager.rOffset = LayerManager.bOffset = offset;
    openStage(LayerManager.FitScreenShort, long);
    Debug.log(`ScreenAdapta________width=${long}/ratio=${ratio}/minRatio=${DESIGN_RATIO}/offset=${offset}`);
  }
}
