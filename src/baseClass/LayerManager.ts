/** The measures of this screen, and the layers in which everything is shown. */

import type { Box } from '#engine';
import { UILayers } from '#game/qv/framework/ui/UILayers';
import { DESIGN } from '#game/tool/design';

export class LayerManager {
  static FitScreenShort: number = DESIGN.width;
  static FitScreenLong: number = DESIGN.height;
  /** Whether the height was fitted to the screen, even if it came out shorter than the design. */
  static isLongScreen = false;

  /** Which way up the stage is. */
  static screenMode: 'vertical' | 'horizontal' = 'vertical';

  /** Half of what the screen has more (right, bottom) or less (left, top) than the design. */
  static lOffset = 0;
  static rOffset = 0;
  static tOffset = 0;
  static bOffset = 0;

  /** How much larger a picture that fills the design has to be to fill this screen; a short one cuts it. */
  static get growth(): number {
    return Math.max(1, LayerManager.FitScreenLong / DESIGN.height);
  }

  private static root: UILayers | undefined;

  static get mainUI(): UILayers {
    LayerManager.root ??= new UILayers();
    return LayerManager.root;
  }

  static get ui(): Box {
    return LayerManager.mainUI.background;
  }

  static get pop(): Box {
    return LayerManager.mainUI.topmost;
  }

  static get popup(): Box {
    return LayerManager.mainUI.popup;
  }

  /** A window or a question lies over the screen. Modules live in these layers, too, and show nothing. */
  static get isCovered(): boolean {
    const { normal, popup } = LayerManager.mainUI;
    return [...normal.children, ...popup.children].some(one => one.children.length > 0);
  }
}
