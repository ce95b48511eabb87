/** A window onto its children: clips them, and scrolls them up and down when asked to. */
import { Container, Graphics } from 'pixi.js';
import { Control, type Point } from './control';

export class Panel extends Control {
  /** Drags move the content, with a coast and a spring at the ends. */
  scrolls = false;

  private readonly clip = new Graphics();
  private readonly content = new Container();

  constructor() {
    super();
    this.node.addChild(this.clip, this.content);
    this.content.mask = this.clip;
  }

  /** How far the content is scrolled up. */
  get scrollY(): number {
    return -this.content.y;
  }
  set scrollY(value: number) {
    this.content.y = -value;
  }

  override get clips(): boolean {
    return true;
  }

  override get contentOffset(): Point {
    return this.content;
  }

  protected override get contentNode(): Container {
    return this.content;
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.clip.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
  }
}
