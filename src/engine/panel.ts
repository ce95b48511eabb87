/** A window onto its children: clips them, and scrolls them up and down when asked to. */
import { Container } from 'pixi.js';
import { Clip } from './clip';
import { ENGINE_FRAME } from './clock';
import { Control, type Point } from './control';
import { type Moving, movement } from './movement';
import { pointer } from './pointer';
import { tween } from './tween';

/** A finger that slides further than this scrolls, and no longer taps what lies under it. */
const SLACK = 10;
/** How far the content can be pulled past its ends, and how long it takes to spring back. */
const LONGEST_PULL = 1000;
const SPRING_MS = 50;

export class Panel extends Control implements Moving {
  /** What is left of a flick's speed after each engine frame. */
  glide = 0.58;

  readonly owner = this;
  private canScroll = false;
  private readonly clip = new Clip();
  private readonly content = new Container();
  /** The press that holds the content, and where the finger was last. */
  private press = 0;
  private fingerY = 0;
  private phase: 'still' | 'pressed' | 'dragged' | 'gliding' = 'still';
  /** Speed of the content, in px per ms. */
  private speed = 0;

  constructor() {
    super();
    this.node.addChild(this.clip, this.content);
    this.content.mask = this.clip;
  }

  /** Drags move the content up and down, with a glide after a flick and a spring at the ends. */
  get scrolls(): boolean {
    return this.canScroll;
  }
  set scrolls(value: boolean) {
    this.canScroll = value;
    if (value) this.on('press', this, this.grab);
    else this.off('press', this, this.grab);
  }

  /** How far the content is scrolled up. */
  get scrollY(): number {
    return -this.content.y;
  }
  set scrollY(value: number) {
    this.content.y = -value;
    this.scrolled();
  }

  /** The furthest that the content scrolls up by itself. */
  get scrollEnd(): number {
    let bottom = 0;
    for (const child of this.children) {
      if (child.visible)
        bottom = Math.max(bottom, child.y + (1 - child.anchorY) * child.height * child.scaleY);
    }
    return Math.max(0, bottom - this.height);
  }

  move(ms: number): void {
    const isHeld = pointer.isDown && pointer.presses === this.press;
    if (!isHeld && (this.phase === 'pressed' || this.phase === 'dragged')) this.letGo();
    if (this.phase === 'gliding') this.moveOn(ms);
    else if (this.phase !== 'still') this.follow(ms);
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
    this.clip.resize(this.width, this.height);
  }

  /** The content has moved. */
  protected scrolled(): void {}

  private grab(): void {
    tween.clear(this);
    this.phase = 'pressed';
    this.press = pointer.presses;
    this.fingerY = pointer.y;
    this.speed = 0;
    movement.start(this);
  }

  private follow(ms: number): void {
    const travel = this.fingerY - pointer.y;
    if (this.phase === 'pressed') {
      if (Math.abs(travel) <= SLACK) return;
      this.phase = 'dragged';
      pointer.markSwipe();
    }
    this.fingerY = pointer.y;
    this.scrollY = clamp(this.scrollY + travel, -LONGEST_PULL, this.scrollEnd + LONGEST_PULL);
    // The last frame before the finger lifts often brings no travel, so the one before counts too.
    this.speed = (this.speed + travel / Math.max(ms, 1)) / 2;
  }

  private letGo(): void {
    const home = clamp(this.scrollY, 0, this.scrollEnd);
    if (home === this.scrollY) {
      this.phase = 'gliding';
      return;
    }
    this.rest();
    tween.to(this, { scrollY: home }, SPRING_MS);
  }

  private moveOn(ms: number): void {
    const wanted = this.scrollY + this.speed * ms;
    this.scrollY = clamp(wanted, 0, this.scrollEnd);
    this.speed *= this.glide ** (ms / ENGINE_FRAME);
    if (this.scrollY !== wanted || Math.abs(this.speed) * ENGINE_FRAME < 1) this.rest();
  }

  private rest(): void {
    this.phase = 'still';
    movement.stop(this);
  }
}

const clamp = (value: number, low: number, high: number): number => Math.min(Math.max(value, low), high);
