/*
 * Switches a StateManager through a small tree: root holds a and b, and b holds c. The states
 * write each opening and closing into one shared log, whose order the tests compare.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, ENGINE_FRAME } from '#engine';
import { AbstractState } from './AbstractState';
import { StateManager } from './StateManager';

let log: string[] = [];

class State extends AbstractState {
  /**
   * Replaced by a test to switch or throw in the middle of a switch.
   */
  opened = (): void => {};

  override open(): void {
    log.push(`+${this.key}`);
    this.opened();
  }

  override close(): void {
    log.push(`-${this.key}`);
  }
}

let root: State;
let a: State;
let b: State;
let c: State;
let manager: StateManager;

beforeEach(() => {
  [root, a, b, c] = ['root', 'a', 'b', 'c'].map(key => new State(key));
  root.add(a);
  root.add(b);
  b.add(c);
  manager = new StateManager();
  log = [];
});

const moves = (...states: State[]): string[] =>
  states.map(state => {
    log = [];
    manager.switchState(state);
    return log.join(' ');
  });

test('a switch closes what is left and opens what is entered, and nothing else', () => {
  // From a to c the shared root stays open: a closes, then b and c open.
  expect(moves(a, c, a, b, root, root)).toEqual(['+root +a', '-a +b +c', '-c -b +a', '-a +b', '-b', '']);
});

test('a state that asks for another while it opens gets it after the running switch, one at a time', () => {
  a.opened = () => {
    manager.switchState(b);
    manager.switchState(c);
  };
  manager.switchState(a);
  expect(log).toEqual(['+root', '+a']);
  // Each replay takes one state from the queue and books the next, so c needs a second frame.
  clock.advance(ENGINE_FRAME);
  expect(log.slice(2)).toEqual(['-a', '+b']);
  clock.advance(ENGINE_FRAME);
  expect(log.slice(4)).toEqual(['+c']);
});

test('a state that fails to open does not block the next switch', () => {
  a.opened = () => {
    throw new Error('no');
  };
  expect(() => manager.switchState(a)).toThrow('no');
  manager.switchState(b);
  // The failed move never set currentState, so b is entered from nothing.
  expect(manager.currentState).toBe(b);
});

test.each(['', 'a/b', 'a\\b'])('%j is no key', key => {
  expect(() => new State(key)).toThrow();
});
