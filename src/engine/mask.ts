/** A plain rectangle inside a picture: only what lies under it is drawn, so moving it reveals the picture. */
import { Clip } from './clip';
import { Control } from './control';

export class Mask extends Control {
  constructor() {
    super(new Clip());
  }

  protected override get firstChildPlace(): number {
    return 1;
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    (this.node as Clip).resize(this.width, this.height);
  }
}
