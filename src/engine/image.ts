/** A picture by its path, at its own size or stretched to the size given; other controls may lie in it. */
import { NineSliceSprite, Sprite, type Texture } from 'pixi.js';
import { Control } from './control';
import { pictures } from './pictures';
import { type Colour, platform } from './platform';

/** A sprite that is resized by moving its corners instead of scaling, so its children keep their size. */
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

/** Size of a picture that does not load. */
const THUMB = 160;

/** "top,right,bottom,left": the borders that keep their size when the picture is stretched. */
type SizeGrid = `${number},${number},${number},${number}`;

export class Image extends Control {
  private path = '';
  private texture: Texture | undefined;
  /** The picture's own size, also while it is on its way back. */
  private natural = { width: 0, height: 0 };
  private isLacking = false;
  private isHeld = false;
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
    this.letGo();
    this.path = path;
    this.natural = { width: 0, height: 0 };
    this.hold();
  }

  get sizeGrid(): SizeGrid | undefined {
    return this.grid;
  }
  set sizeGrid(grid: SizeGrid | undefined) {
    this.grid = grid;
    this.draw();
  }

  /** The mean colour; nothing while the picture is on its way, or if one sees through it. */
  get colour(): Colour | undefined {
    return this.texture && platform().colourOf(this.texture);
  }

  /** The picture has come. */
  arrive(texture: Texture): void {
    this.texture = texture;
    this.isLacking = false;
    this.natural = { width: texture.width, height: texture.height };
    this.sizeChanged();
  }

  /** The picture is late. Until it comes, the image has a size and, if it can be tapped, a pale square. */
  lack(): void {
    this.isLacking = true;
    this.sizeChanged();
  }

  protected override release(): void {
    this.letGo();
  }

  protected override stageChanged(): void {
    if (!this.isOnStage) this.letGo();
    else if (!this.isHeld) this.hold();
  }

  protected override naturalSize(side: 'width' | 'height'): number {
    return this.natural[side] || Math.max(super.naturalSize(side), this.isLacking ? THUMB : 0);
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.draw();
  }

  protected override get firstChildPlace(): number {
    return this.nine ? 1 : 0;
  }

  private hold(): void {
    this.texture = undefined;
    this.isLacking = false;
    this.isHeld = this.path !== '' && this.isOnStage;
    if (this.isHeld) pictures.show(this.path, this);
    else this.natural = pictures.sizeOf(this.path);
    if (!this.texture) this.sizeChanged();
  }

  private letGo(): void {
    if (this.isHeld) pictures.hide(this.path, this);
    this.isHeld = false;
  }

  private draw(): void {
    const quad = this.node as Quad;
    const isMarked = this.isLacking && this.takesTaps && !this.hasGivenSize;
    const texture = this.texture ?? (isMarked ? pictures.pale : pictures.nothing);
    if (!this.grid) {
      quad.texture = texture;
      quad.fit(this.width, this.height);
      return;
    }
    // It may have been drawn whole before it learned of its borders.
    quad.texture = pictures.nothing;
    const [topHeight, rightWidth, bottomHeight, leftWidth] = this.grid.split(',').map(Number);
    this.nine ??= quad.addChildAt(new NineSliceSprite(pictures.nothing), 0);
    Object.assign(this.nine, { texture, topHeight, rightWidth, bottomHeight, leftWidth });
    this.nine.visible = this.texture !== undefined;
    this.nine.setSize(this.width, this.height);
  }
}
