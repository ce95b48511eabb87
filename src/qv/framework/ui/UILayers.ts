/** Six layers, each above the one before. Taps on their empty parts reach what lies below. */
import { Box, tween } from '#engine';

export class UILayers extends Box {
  readonly background = this.addLayer();
  readonly normal = this.addLayer();
  readonly topmost = this.addLayer();
  readonly popup = this.addLayer();
  readonly notice = this.addLayer();
  readonly system = this.addLayer();

  constructor() {
    super();
    this.mouseThrough = true;
    this.system.mouseEnabled = false;
  }

  /** Empties every layer except the notices. */
  clear(): void {
    for (const layer of [this.background, this.normal, this.topmost, this.popup, this.system]) {
      layer.offAll();
      for (const child of layer.children) tween.clear(child);
      layer.removeChildren();
    }
  }

  private addLayer(): Box {
    const layer = new Box();
    layer.mouseThrough = true;
    return this.addChild(layer);
  }
}
