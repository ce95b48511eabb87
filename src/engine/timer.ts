/**
 * Delays and loops, keyed by owner and method: asking again for `this.tick` replaces the pending one,
 * while a function written at the call is a timer of its own.
 */
import { clock } from './clock';

type Method = () => void;

interface Pending {
  owner: object;
  method: Method;
  /** When it is due: engine milliseconds, or frames left. */
  due: number;
  period: number;
  inFrames: boolean;
  repeats: boolean;
  dead?: true;
}

class Timer {
  private byOwner = new Map<object, Map<Method, Pending>>();
  private running: Pending[] = [];
  private drawing: Pending[] = [];

  constructor() {
    clock.onFrame(() => this.runFrame());
    clock.onDraw(() => this.runDraw());
  }

  once(ms: number, owner: object, method: Method): void {
    this.add({ owner, method, due: clock.now + ms, period: ms, inFrames: false, repeats: false });
  }

  /** Runs first after one period, and at most once a frame, with no catching up. */
  loop(ms: number, owner: object, method: Method): void {
    this.add({ owner, method, due: clock.now + ms, period: ms, inFrames: false, repeats: true });
  }

  frameOnce(frames: number, owner: object, method: Method): void {
    this.add({ owner, method, due: frames, period: frames, inFrames: true, repeats: false });
  }

  frameLoop(frames: number, owner: object, method: Method): void {
    this.add({ owner, method, due: frames, period: frames, inFrames: true, repeats: true });
  }

  /** At every drawn frame, at the display's own rate: for what follows the finger. */
  drawLoop(owner: object, method: Method): void {
    this.drawing.push(this.register({ owner, method, due: 0, period: 0, inFrames: false, repeats: true }));
  }

  /** For `Promise.race`: gives a promise a time limit. */
  wait(ms: number): Promise<void> {
    return new Promise(done => this.once(ms, {}, done));
  }

  clear(owner: object, method: Method): void {
    const own = this.byOwner.get(owner);
    const pending = own?.get(method);
    if (!own || !pending) return;
    pending.dead = true;
    own.delete(method);
    if (own.size === 0) this.byOwner.delete(owner);
  }

  clearAll(owner: object): void {
    for (const pending of this.byOwner.get(owner)?.values() ?? []) pending.dead = true;
    this.byOwner.delete(owner);
  }

  private add(pending: Pending): void {
    this.running.push(this.register(pending));
  }

  private register(pending: Pending): Pending {
    this.clear(pending.owner, pending.method);
    const own = this.byOwner.get(pending.owner) ?? new Map<Method, Pending>();
    this.byOwner.set(pending.owner, own.set(pending.method, pending));
    return pending;
  }

  private runDraw(): void {
    if (this.drawing.length === 0) return;
    this.drawing = this.drawing.filter(pending => !pending.dead);
    for (const pending of this.drawing) if (!pending.dead) clock.call(pending.owner, pending.method);
  }

  private runFrame(): void {
    // A timer asked for by a handler of this frame waits for the next one.
    const due = this.running;
    this.running = [];
    for (const pending of due) {
      if (pending.dead) continue;
      if (pending.inFrames) pending.due -= 1;
      const isDue = pending.inFrames ? pending.due <= 0 : clock.now + 0.01 >= pending.due;
      if (!isDue) {
        this.running.push(pending);
      } else if (pending.repeats) {
        pending.due = pending.inFrames ? pending.period : Math.max(pending.due + pending.period, clock.now);
        this.running.push(pending);
        clock.call(pending.owner, pending.method);
      } else {
        this.clear(pending.owner, pending.method);
        clock.call(pending.owner, pending.method);
      }
    }
  }
}

export const timer = new Timer();
