/**
 * Turns the finger into swipes: decides when a press has become one and along which axis, reports how far it moves
 * pixel by pixel, and lets the content glide on after the release.
 */
import { type Control, clock, ENGINE_FRAME, pointer, stage, timer } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';

/** Who hears of swipes. Offsets are stage pixels, negative for "UP" and "LEFT". */
interface SwipeListener {
  /** Called for every pixel that the finger moves, and for every step of the glide after it. */
  mouseMove(offset: number, fingerDir: FingerDir): void;
  /** Called once a frame with the distance of that frame, scaled down. */
  slowMouseMove(offset: number, fingerDir: FingerDir): void;
  mouseUp(fingerDir: FingerDir): void;
}

/** A travel of up to this many pixels is a tap. */
const TAP = 20;
const SLOW = 0.7;
const GLIDE = 0.6;
/** A faster glide could jump over a panel. */
const FASTEST_GLIDE = 400;

export class FingerScript {
  /** During transitions: nothing is reported, and a finger that is lifted ends its press silently. */
  isStopFinger = false;
  private axis: 'x' | 'y' | undefined;
  private lastX = 0;
  private lastY = 0;
  private fingerDir: FingerDir = 'UP';
  /** Rounding error carried over to the next move: we report whole pixels only. */
  private ahead = 0;
  /** The travel of this engine frame, for the slow move. */
  private travel = 0;
  /** The last travel, at which the glide starts. */
  private speed = 0;
  private friction = 1;
  /** When the glide moved last. */
  private glided = 0;
  private canGlide = false;
  /** The press is being watched. */
  private isSampling = false;

  constructor(
    private readonly gui: Control,
    private readonly listener: SwipeListener,
  ) {
    gui.on('press', this, this.press);
  }

  /** Stops the press under way and a running glide; with true, the release starts none either. */
  stopBuffer(isStopped: boolean): void {
    this.canGlide = !isStopped;
    this.isSampling = false;
    this.speed = 0;
    this.travel = 0;
    timer.clearAll(this);
  }

  onRemove(): void {
    timer.clearAll(this);
    this.gui.off('press', this, this.press);
    stage.offAll(this);
  }

  private press(): void {
    if (this.isStopFinger) return;
    timer.clearAll(this);
    this.canGlide = false;
    this.isSampling = true;
    this.speed = 0;
    this.travel = 0;
    this.ahead = 0;
    this.axis = undefined;
    stage.on('release', this, this.release);
    stage.on('leave', this, this.release);
    this.rememberPlace();
    timer.drawLoop(this, this.sample);
    timer.frameLoop(1, this, this.reportSlowly);
  }

  private sample(): void {
    if (this.isStopFinger || !this.isSampling) return;
    const dx = pointer.x - this.lastX;
    const dy = pointer.y - this.lastY;
    this.axis ??= this.recognise(dx, dy);
    if (!this.axis) return;
    this.rememberPlace();
    const offset = this.axis === 'x' ? dx : dy;
    if (offset !== 0) this.report(offset);
  }

  /** A swipe has to be at least twice as long along its axis as across it. */
  private recognise(dx: number, dy: number): 'x' | 'y' | undefined {
    const axis = isAlong(dx, dy) ? 'x' : isAlong(dy, dx) ? 'y' : undefined;
    if (axis) {
      pointer.markSwipe();
      this.canGlide = true;
    }
    return axis;
  }

  private report(offset: number): void {
    this.fingerDir = directionOf(this.axis === 'x', offset);
    const way = offset - this.ahead;
    const pixels = Math.round(Math.abs(way));
    const step = Math.sign(way);
    this.ahead = step * pixels - way;
    // A pixel may start a transition, which ignores the rest.
    for (let i = 0; i < pixels && !this.isStopFinger; i++) this.listener.mouseMove(step, this.fingerDir);
    this.travel += offset;
  }

  private reportSlowly(): void {
    if (this.travel === 0) return;
    const { travel } = this;
    this.travel = 0;
    this.speed = travel;
    this.listener.slowMouseMove(travel * SLOW, this.fingerDir);
  }

  private release(): void {
    stage.offAll(this);
    const wasSwipe = this.axis !== undefined && !this.isStopFinger;
    if (wasSwipe) {
      const { speed } = this;
      this.sample();
      this.reportSlowly();
      // The release cuts the last frame short, so the glide takes its speed from the whole frame before it.
      if (speed * this.speed > 0) this.speed = speed;
    }
    timer.clearAll(this);
    if (!wasSwipe) return;
    this.listener.mouseUp(this.fingerDir);
    if (this.canGlide) this.startGlide();
  }

  private startGlide(): void {
    this.speed = Math.min(Math.abs(this.speed), FASTEST_GLIDE);
    this.friction = 1;
    this.glided = clock.now;
    timer.drawLoop(this, this.glide);
  }

  /** Slows down by engine frames, but moves with every drawn one, as smoothly as under the finger. */
  private glide(): void {
    const frames = (clock.now - this.glided) / ENGINE_FRAME;
    this.glided = clock.now;
    this.friction = Math.max(0, this.friction - 0.01 * frames);
    this.speed *= this.friction ** frames;
    if (this.speed <= 0 || !this.canGlide) {
      timer.clear(this, this.glide);
      return;
    }
    const sign = this.fingerDir === 'UP' || this.fingerDir === 'LEFT' ? -1 : 1;
    this.listener.mouseMove(this.speed * GLIDE * frames * sign, this.fingerDir);
  }

  private rememberPlace(): void {
    this.lastX = pointer.x;
    this.lastY = pointer.y;
  }
}

const isAlong = (along: number, across: number): boolean =>
  Math.abs(along) > TAP && Math.abs(across) <= Math.abs(along) / 2;

function directionOf(isAcross: boolean, offset: number): FingerDir {
  if (isAcross) return offset < 0 ? 'LEFT' : 'RIGHT';
  return offset < 0 ? 'UP' : 'DOWN';
}
