/** Moves numbers of an object to a target over time. */
import { clock } from './clock';
import { type Easing, easing } from './easing';
import { setValue } from './set-value';

interface TweenOptions {
  ease?: Easing;
  ended?: () => void;
  /** The object whose `dispose` ends the tween: the target, unless another owner is given. */
  owner?: object;
}

interface Running {
  target: Record<string, number>;
  owner: object;
  names: string[];
  from: number[];
  to: number[];
  began: number;
  ms: number;
  ease: Easing;
  ended?: () => void;
  /** Over or cleared; it leaves the list at the end of the frame. */
  dead: boolean;
}

class Tweens {
  private running: Running[] = [];

  constructor() {
    clock.onDraw(() => this.step());
  }

  /**
   * Starts from the values of this moment and acts from the next frame on, ends on the exact values, then
   * calls `ended`: also after 0 ms, and never inside this call. A later tween of the same number takes it over.
   */
  to<Values extends Record<string, number>>(
    target: { [Name in keyof Values]: number },
    values: Values,
    ms: number,
    options: TweenOptions = {},
  ): void {
    const numbers = target as Record<string, number>;
    const names = Object.keys(values);
    for (const other of this.running) {
      if (other.target === numbers) drop(other, names);
    }
    this.running.push({
      target: numbers,
      owner: options.owner ?? target,
      names,
      from: names.map(name => numbers[name]),
      to: names.map(name => values[name]),
      began: clock.now,
      ms,
      ease: options.ease ?? easing.linear,
      ended: options.ended,
      dead: false,
    });
  }

  /** Leaves the target where it is and calls nothing back. */
  clear(target: object): void {
    for (const one of this.running) if (one.target === target) one.dead = true;
  }

  clearOwned(owner: object): void {
    for (const one of this.running) if (one.owner === owner) one.dead = true;
  }

  isMoving(target: object): boolean {
    return this.running.some(one => one.target === target && !one.dead);
  }

  private step(): void {
    const ended: Running[] = [];
    for (const one of this.running) {
      if (one.dead) continue;
      const share = one.ms > 0 ? Math.min((clock.now - one.began) / one.ms, 1) : 1;
      const way = share === 1 ? 1 : one.ease(share);
      for (let i = 0; i < one.names.length; i++) {
        const value = share === 1 ? one.to[i] : one.from[i] + (one.to[i] - one.from[i]) * way;
        setValue(one.target, one.names[i], value);
      }
      if (share === 1) ended.push(one);
    }
    // They stay on the list until they have called back, so that one callback can still silence another.
    for (const one of ended) {
      if (one.dead) continue;
      one.dead = true;
      if (one.ended) clock.call(one, one.ended);
    }
    this.running = this.running.filter(one => !one.dead);
  }
}

function drop(tween: Running, names: string[]): void {
  for (const name of names) {
    const place = tween.names.indexOf(name);
    if (place < 0) continue;
    tween.names.splice(place, 1);
    tween.from.splice(place, 1);
    tween.to.splice(place, 1);
  }
}

export const tween = new Tweens();
