/** A picture by its path, at its own size or stretched to the size given; other controls may lie in it. */
import { NineSliceSprite, Sprite, type Texture } from 'pixi.js';
import { Control } from './control';
import { pictures } from './pictures';

/** A sprite whose size is a matter of its corners, not of its scale, so that its children stay as they are. */
class Quad extends Sprite {
  private given: { width?: number; height?: number } = {};

  constructor() {
    super();
    this.allowChildren = true;
  }

  fit(width: number | undefined, height: number | undefined): void {
    this.given = { width, height };
    this.onViewUpdate();
  }

  override get visualBounds() {
    this.updateBounds();
    return this._bounds;
  }

  protected override updateBounds(): void {
    const { orig } = this.texture;
    this._bounds.minX = 0;
    this._bounds.minY = 0;
    this._bounds.maxX = this.given.width ?? orig.width;
    this._bounds.maxY = this.given.height ?? orig.height;
  }
}

/** "top,right,bottom,left": the borders that keep their size when the picture is stretched. */
type SizeGrid = `${number},${number},${number},${number}`;

export class Image extends Control {
  private path = '';
  private texture: Texture | undefined;
  private grid: SizeGrid | undefined;
  private nine: NineSliceSprite | undefined;

  constructor() {
    super(new Quad());
  }

  /** Empty shows nothing. A picture that is not loaded yet loads now. */
  get skin(): string {
    return this.path;
  }
  set skin(path: string) {
    if (path === this.path) return;
    if (this.path) pictures.hide(this.path, this);
    this.path = path;
    this.texture = undefined;
    if (path) pictures.show(path, this);
    if (!this.texture) this.draw();
  }

  get sizeGrid(): SizeGrid | undefined {
    return this.grid;
  }
  set sizeGrid(grid: SizeGrid | undefined) {
    this.grid = grid;
    this.draw();
  }

  override get width(): number {
    return super.width;
  }
  override set width(value: number) {
    super.width = value;
    this.draw();
  }
  override get height(): number {
    return super.height;
  }
  override set height(value: number) {
    super.height = value;
    this.draw();
  }

  /** The picture has come. */
  arrive(texture: Texture): void {
    this.texture = texture;
    this.draw();
    this.sizeChanged();
  }

  protected override release(): void {
    if (this.path) pictures.hide(this.path, this);
  }

  protected override naturalSize(side: 'width' | 'height'): number {
    return this.texture ? this.texture[side] : super.naturalSize(side);
  }

  protected override get firstChildPlace(): number {
    return this.nine ? 1 : 0;
  }

  private draw(): void {
    const quad = this.node as Quad;
    const texture = this.texture ?? pictures.nothing;
    if (!this.grid) {
      quad.texture = texture;
      if (this.texture) quad.fit(this.width, this.height);
      return;
    }
    const [topHeight, rightWidth, bottomHeight, leftWidth] = this.grid.split(',').map(Number);
    this.nine ??= quad.addChildAt(new NineSliceSprite(pictures.nothing), 0);
    Object.assign(this.nine, { texture, topHeight, rightWidth, bottomHeight, leftWidth });
    this.nine.visible = this.texture !== undefined;
    this.nine.setSize(this.width, this.height);
  }
}
