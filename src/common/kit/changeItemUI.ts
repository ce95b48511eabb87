import { component, image, layout, parts } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { black } from './parts';

/** The strip that wipes across the screen. It waits off its right edge. */
export class changeItemUI extends layout(
  image('strip', { skin: 'pack/combg/changebg.png', width: 3698, sizeGrid: '0,200,0,200' }),
) {
  resize(): void {
    this.strip.height = LayerManager.FitScreenLong;
  }
}

/** What closes over a screen while it changes: the mask that darkens it, and the strip. */
export const curtains = parts(
  image('maskbg', { ...black, alpha: 0 }),
  component('changeitem', changeItemUI, { x: 750 }),
);
