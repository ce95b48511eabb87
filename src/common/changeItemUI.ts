import { image, layout } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** The strip that wipes across the screen. It waits off its right edge. */
export class changeItemUI extends layout(
  image('strip', { skin: 'pack/combg/changebg.png', width: 3698, sizeGrid: '0,200,0,200' }),
) {
  resize(): void {
    this.strip.height = LayerManager.FitScreenLong;
  }
}
