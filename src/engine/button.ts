/** A picture to press, with a text on it if it has one. */
import { ColorMatrixFilter } from 'pixi.js';
import { Image } from './image';
import { Label } from './label';

export class Button extends Image {
  private caption: Label | undefined;
  private isGray = false;

  get label(): string {
    return this.caption?.text ?? '';
  }
  set label(value: string) {
    this.captionLabel.text = value;
  }

  get labelSize(): number {
    return this.captionLabel.fontSize;
  }
  set labelSize(value: number) {
    this.captionLabel.fontSize = value;
  }

  get labelColor(): string {
    return this.captionLabel.color;
  }
  set labelColor(value: string) {
    this.captionLabel.color = value;
  }

  /** Drawn without colour, as a button that does nothing now. */
  get gray(): boolean {
    return this.isGray;
  }
  set gray(value: boolean) {
    this.isGray = value;
    if (!value) {
      this.filters = [];
      return;
    }
    const filter = new ColorMatrixFilter();
    filter.desaturate();
    this.filters = [filter];
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    if (this.caption) Object.assign(this.caption, { width: this.width, height: this.height });
  }

  private get captionLabel(): Label {
    if (!this.caption) {
      this.caption = this.addChild(new Label());
      this.caption.align = 'center';
      this.caption.valign = 'middle';
      this.sizeChanged();
    }
    return this.caption;
  }
}
