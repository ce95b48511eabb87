/**
 * The engine's time. Drawing and tweens follow real time at the display's rate; everything that counts
 * frames (timers, the typewriter, frame loops) runs on engine frames, 30 a second on every display.
 */

export const ENGINE_FRAME = 1000 / 30;
/** A gap longer than this (a sleeping tab, a hiccup) counts as one engine frame. */
const LONGEST_GAP = 100;

/** Displays are not exact, and a frame that comes a little early must not wait for the next one. */
const EARLY = 4;

type Step = (ms: number) => void;

class Clock {
  /** Milliseconds of the engine's own time since the start. */
  now = 0;
  private lastFrame = 0;
  private nextFrame = ENGINE_FRAME;
  private drawSteps: Step[] = [];
  private frameSteps: Step[] = [];
  private errors: unknown[] = [];

  /** Runs at every drawn frame with the time since the last one. */
  onDraw(step: Step): void {
    this.drawSteps.push(step);
  }

  /** Runs at every engine frame with the time since the last one. */
  onFrame(step: Step): void {
    this.frameSteps.push(step);
  }

  /** Tweens move first, so that one started by a timer acts from the next frame on. */
  advance(ms: number): void {
    const passed = ms > LONGEST_GAP ? ENGINE_FRAME : ms;
    this.now += passed;
    for (const step of this.drawSteps) step(passed);
    if (this.now + EARLY >= this.nextFrame) {
      const since = this.now - this.lastFrame;
      this.lastFrame = this.now;
      this.nextFrame = Math.max(this.nextFrame + ENGINE_FRAME, this.now);
      for (const step of this.frameSteps) step(since);
    }
    if (this.errors.length > 0) throw this.errors.splice(0)[0];
  }

  /** Calls a handler of the game. An error in it is thrown when all other handlers of this frame have run. */
  call(owner: object, method: () => void): void {
    try {
      method.call(owner);
    } catch (error) {
      this.errors.push(error);
    }
  }
}

export const clock = new Clock();
