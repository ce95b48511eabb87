/** Everything on screen is a control: a place in the tree, a size of its own, and listeners for taps. */
import { BlurFilter, Container, type Filter } from 'pixi.js';
import { Dispatcher } from './dispatcher';
import type { Colour } from './platform';

export interface Point {
  x: number;
  y: number;
}

export interface Area extends Point {
  width: number;
  height: number;
}

/**
 * What a finger does to a control. `press`, `release` and `click` bubble to the stage; `move` and `leave`
 * reach only the control that was pressed, while it is pressed.
 */
export type Touch = 'press' | 'release' | 'click' | 'move' | 'leave';

export class Control {
  readonly node: Container;
  readonly children: Control[] = [];
  parent: Control | undefined;
  /** Whether it is on the stage, by itself or within another control. Pictures load only there. */
  isOnStage = false;
  /** The name that the layout gives it, for people who look at the tree. */
  name = '';

  /**
   * Switched off: drawn, but taps fall through it and everything in it. Switched on: it takes taps.
   * Not set: it takes taps while it has a listener.
   */
  mouseEnabled: boolean | undefined;
  /** Lets taps through its own empty parts while its children take them. */
  mouseThrough = false;
  /** Comes from a pool (a raindrop) and outlives the view it falls in: `dispose` only takes it off. */
  isGuest = false;
  /** A press that became a swipe also counts as a click, for readers who tap in haste. */
  sloppyTaps = false;
  /** The part that takes taps, if it is not the control's own size. */
  hitArea: Area | undefined;

  private touches: Dispatcher | undefined;
  private givenWidth: number | undefined;
  private givenHeight: number | undefined;
  private anchorAtX = 0;
  private anchorAtY = 0;

  constructor(node: Container = new Container()) {
    this.node = node;
  }

  get x(): number {
    return this.node.x;
  }
  set x(value: number) {
    this.node.x = value;
  }

  get y(): number {
    return this.node.y;
  }
  set y(value: number) {
    this.node.y = value;
  }

  get scaleX(): number {
    return this.node.scale.x;
  }
  set scaleX(value: number) {
    this.node.scale.x = value;
  }

  get scaleY(): number {
    return this.node.scale.y;
  }
  set scaleY(value: number) {
    this.node.scale.y = value;
  }

  /** Sets `scaleX` and `scaleY`. */
  get scale(): number {
    return this.node.scale.x;
  }
  set scale(value: number) {
    this.node.scale.set(value);
  }

  /** In degrees, clockwise. */
  get rotation(): number {
    return this.node.angle;
  }
  set rotation(value: number) {
    this.node.angle = value;
  }

  get alpha(): number {
    return this.node.alpha;
  }
  set alpha(value: number) {
    this.node.alpha = value;
  }

  /** The light on it and on everything in it; white changes nothing. */
  set tint(light: Colour) {
    this.node.tint = [...light];
  }

  get visible(): boolean {
    return this.node.visible;
  }
  set visible(value: boolean) {
    this.node.visible = value;
  }

  get filters(): Filter[] {
    return (this.node.filters as Filter[] | undefined) ?? [];
  }
  set filters(value: Filter[]) {
    this.node.filters = value;
  }

  /** How far out of focus it is drawn, in place of any other filter; 0 is sharp. */
  set blur(strength: number) {
    this.filters = strength > 0 ? [new BlurFilter({ strength, quality: 2 })] : [];
  }

  /** The size given, else the picture's, else the extent of the children. Setting it scales nothing inside. */
  get width(): number {
    return this.givenWidth ?? this.naturalSize('width');
  }
  set width(value: number) {
    if (value === this.givenWidth) return;
    this.givenWidth = value;
    this.sizeChanged();
  }

  get height(): number {
    return this.givenHeight ?? this.naturalSize('height');
  }
  set height(value: number) {
    if (value === this.givenHeight) return;
    this.givenHeight = value;
    this.sizeChanged();
  }

  /** The share of the control's own size that lies at x, y, and about which it scales and turns. */
  get anchorX(): number {
    return this.anchorAtX;
  }
  set anchorX(value: number) {
    this.anchorAtX = value;
    this.node.pivot.x = value * this.width;
  }

  get anchorY(): number {
    return this.anchorAtY;
  }
  set anchorY(value: number) {
    this.anchorAtY = value;
    this.node.pivot.y = value * this.height;
  }

  addChild<Child extends Control>(child: Child): Child {
    return this.addChildAt(child, this.children.length);
  }

  /** Adding a control again moves it; adding it elsewhere takes it out of its old parent. */
  addChildAt<Child extends Control>(child: Child, index: number): Child {
    child.removeSelf();
    const place = Math.min(index, this.children.length);
    child.parent = this;
    this.children.splice(place, 0, child);
    this.contentNode.addChildAt(child.node, this.firstChildPlace + place);
    if (this.isOnStage) child.comeOrGo(true);
    this.contentChanged();
    return child;
  }

  removeChild(child: Control): void {
    const place = this.children.indexOf(child);
    if (place < 0) return;
    this.children.splice(place, 1);
    this.contentNode.removeChild(child.node);
    child.parent = undefined;
    if (this.isOnStage) child.comeOrGo(false);
    this.contentChanged();
  }

  removeChildren(): void {
    while (this.children.length > 0) this.removeChild(this.children[this.children.length - 1]);
  }

  removeSelf(): void {
    this.parent?.removeChild(this);
  }

  contains(other: Control): boolean {
    for (let at: Control | undefined = other; at; at = at.parent) if (at === this) return true;
    return false;
  }

  on(touch: Touch, owner: object, method: () => void): void {
    this.touches ??= new Dispatcher();
    this.touches.on(touch, owner, method);
  }

  off(touch: Touch, owner: object, method: () => void): void {
    this.touches?.off(touch, owner, method);
  }

  offAll(owner?: object): void {
    this.touches?.offAll(owner);
  }

  listensTo(touch: Touch): boolean {
    return this.touches?.hears(touch) ?? false;
  }

  /** Runs the listeners of this control only. */
  touch(touch: Touch): void {
    this.touches?.event(touch);
  }

  get takesTaps(): boolean {
    if (this.mouseThrough) return false;
    return this.mouseEnabled ?? this.touches?.hasListeners ?? false;
  }

  /** From this control's own coordinates to the stage's. */
  localToGlobal(point: Point): Point {
    let { x, y } = point;
    for (let at: Control | undefined = this; at; at = at.parent) {
      const { node } = at;
      if (at !== this) {
        x += at.contentOffset.x;
        y += at.contentOffset.y;
      }
      const dx = (x - node.pivot.x) * node.scale.x;
      const dy = (y - node.pivot.y) * node.scale.y;
      const turn = node.rotation;
      const cos = turn === 0 ? 1 : Math.cos(turn);
      const sin = turn === 0 ? 0 : Math.sin(turn);
      x = node.x + dx * cos - dy * sin;
      y = node.y + dx * sin + dy * cos;
    }
    return { x, y };
  }

  /** From the parent's coordinates to this control's own. */
  fromParent(point: Point): Point {
    const { node } = this;
    const dx = point.x - node.x;
    const dy = point.y - node.y;
    const turn = -node.rotation;
    const cos = turn === 0 ? 1 : Math.cos(turn);
    const sin = turn === 0 ? 0 : Math.sin(turn);
    return {
      x: (dx * cos - dy * sin) / (node.scale.x || 1e-6) + node.pivot.x,
      y: (dx * sin + dy * cos) / (node.scale.y || 1e-6) + node.pivot.y,
    };
  }

  /** Only the part under the other control, which lies inside this one, is drawn. */
  set mask(shape: Control) {
    this.node.mask = shape.node;
  }

  /**
   * Destroys it with everything in it. A tween in it that belongs to somebody else runs on unseen, so that its
   * `ended` is still called.
   */
  destroy(): void {
    this.removeSelf();
    for (const child of [...this.children]) child.destroy();
    this.release();
    this.offAll();
  }

  /** Gives back what the control holds outside the tree; called by `destroy`. */
  protected release(): void {}

  /** It has come onto the stage, or left it, by itself or with a control around it. */
  protected stageChanged(): void {}

  private comeOrGo(isOnStage: boolean): void {
    this.isOnStage = isOnStage;
    this.stageChanged();
    for (const child of this.children) child.comeOrGo(isOnStage);
  }

  /** Where children are drawn: the control's own node, or one inside that scrolls or clips. */
  protected get contentNode(): Container {
    return this.node;
  }
  /** Shows only what lies within its own size. */
  get clips(): boolean {
    return false;
  }
  /** How far scrolling has moved the children. */
  get contentOffset(): Point {
    return NOWHERE;
  }
  /** Nodes of the control's own that lie below its children. */
  protected get firstChildPlace(): number {
    return 0;
  }

  protected get hasGivenWidth(): boolean {
    return this.givenWidth !== undefined;
  }
  protected get hasGivenHeight(): boolean {
    return this.givenHeight !== undefined;
  }
  protected get hasGivenSize(): boolean {
    return this.hasGivenWidth && this.hasGivenHeight;
  }

  protected naturalSize(side: 'width' | 'height'): number {
    const along = side === 'width' ? 'x' : 'y';
    let low = 0;
    let high = 0;
    for (const child of this.children) {
      const start = child.node[along] - child.node.pivot[along] * child.node.scale[along];
      low = Math.min(low, start);
      high = Math.max(high, start + child[side] * child.node.scale[along]);
    }
    return high - low;
  }

  /** A size was set, or a picture or child arrived: the anchor refers to the new size. */
  protected sizeChanged(): void {
    if (this.anchorAtX !== 0) this.node.pivot.x = this.anchorAtX * this.width;
    if (this.anchorAtY !== 0) this.node.pivot.y = this.anchorAtY * this.height;
    this.parent?.contentChanged();
  }

  /** A child came, went, or changed its size. */
  protected contentChanged(): void {
    if (!this.hasGivenSize) this.sizeChanged();
  }
}

const NOWHERE: Point = { x: 0, y: 0 };

/** A plain group. */
export class Box extends Control {}
