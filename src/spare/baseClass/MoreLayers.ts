import type { Box } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** A layer above everything else, in which the game shows nothing. */
export class MoreLayers extends LayerManager {
  static get noticelayer(): Box {
    return LayerManager.mainUI.notice;
  }
}
