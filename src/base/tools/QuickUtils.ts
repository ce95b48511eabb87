/** Small helps that every screen uses: stored values, and places on screens longer or shorter than the design. */

import { LayerManager } from '#game/baseClass/LayerManager';
import { DESIGN } from '#game/tool/design';
import { StoredValues } from '#game/tool/StoredValues';

interface Placed {
  x: number;
  y: number;
}

export class QuickUtils extends StoredValues {
  static get lOffset(): number {
    return LayerManager.lOffset;
  }

  static get rOffset(): number {
    return LayerManager.rOffset;
  }

  static get bOffset(): number {
    return LayerManager.bOffset;
  }

  /** Keeps a control in place relative to the middle of the screen. */
  static correctVFromBottom(gui?: Placed): void {
    if (gui) gui.y += (LayerManager.FitScreenLong - DESIGN.height) / 2;
  }

  static correctVFromTop(gui?: Placed): void {
    QuickUtils.correctVFromBottom(gui);
  }

  /** Choice buttons go half as far. */
  static setSelectPos(gui?: Placed): void {
    if (gui) gui.y -= LayerManager.lOffset / 2;
  }

  static correctFromLO(gui?: Placed): void {
    if (gui) gui.x += LayerManager.lOffset;
  }

  static correctFromRO(gui?: Placed): void {
    if (gui) gui.x += LayerManager.rOffset;
  }

  static correctFromBO(gui?: Placed): void {
    if (gui) gui.y -= LayerManager.bOffset;
  }

  static substrLongName(nameStr: string, num = 6): string {
    return nameStr.length > num ? `${nameStr.slice(0, num - 1)}...` : nameStr;
  }
}
