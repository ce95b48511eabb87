import { image, layout } from '#engine';

/** The strip that wipes across the screen. It waits off its right edge. */
export class changeItemUI extends layout(
  image({ skin: 'pack/combg/changebg.png', width: 3698, height: 1624, sizeGrid: '0,200,0,200' }),
) {}
