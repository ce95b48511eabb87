/** Moves a module from state to state: closes what is left, deepest first, then opens what is entered. */
import { timer } from '#engine';
import { Debug } from '#game/tool/Debug';
import { getParents } from '../utils/NodeUtils';
import type { AbstractState } from './AbstractState';

export class StateManager {
  currentState: AbstractState | undefined;
  private switching = false;
  private queue: AbstractState[] = [];

  /** A switch asked for by a state that is just opening or closing waits until the running one is done. */
  switchState(state: AbstractState): void {
    if (state === this.currentState) {
      Debug.warn('same state');
    } else if (this.switching) {
      this.queue.push(state);
    } else {
      this.switching = true;
      try {
        this.move(state);
      } finally {
        this.switching = false;
      }
    }
    if (!this.switching && this.queue.length > 0) timer.once(1, this, this.replay);
  }

  private replay(): void {
    const next = this.queue.shift();
    if (next) this.switchState(next);
  }

  private move(target: AbstractState): void {
    const from = this.currentState ? getParents(this.currentState) : [];
    const to = getParents(target);
    const left = from.filter(state => !to.includes(state));
    const entered = to.filter(state => !from.includes(state));
    for (const state of left.reverse()) state.close();
    for (const state of entered) state.open();
    this.currentState = target;
  }
}
