/** A plain rectangle inside a picture: only what lies under it is drawn, so moving it reveals the picture. */
import { Graphics } from 'pixi.js';
import { Control } from './control';

export class Mask extends Control {
  private readonly shape: Graphics;

  constructor() {
    const shape = new Graphics();
    super(shape);
    this.shape = shape;
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.shape.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
  }
}
