/** What moves by itself while it is shown: layout animations and dolls. */
import { clock } from './clock';

/** Something that moves by itself with every drawn frame. */
export interface Moving {
  /** The object whose `dispose` stops it. */
  owner: object;
  move(ms: number): void;
}

class Movement {
  private moving: Moving[] = [];

  constructor() {
    clock.onDraw(ms => {
      for (const one of this.moving) if (this.moving.includes(one)) clock.call(one, () => one.move(ms));
    });
  }

  start(one: Moving): void {
    if (!this.moving.includes(one)) this.moving = [...this.moving, one];
  }

  stop(one: Moving): void {
    this.moving = this.moving.filter(other => other !== one);
  }

  clearOwned(owner: object): void {
    this.moving = this.moving.filter(one => one.owner !== owner);
  }
}

export const movement = new Movement();
