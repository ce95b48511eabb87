/**
 * Views and how they are made. A constructor only sets fields; `create` then lays out the controls and runs
 * the hooks, because a base class must not call hooks whose class has not set its own fields yet.
 */
import { Control } from './control';
import { movement } from './movement';
import { timer } from './timer';
import { tween } from './tween';

export type Hook = 'init' | 'resize' | 'reset' | 'onAdd';

/** Anything that `create` makes: a view, a chapter manager, a strip column. */
export interface Made {
  /** Builds the controls, the components inside first. */
  layOut?(): void;
  init?(): void;
  resize?(): void;
  reset?(): void;
  onAdd?(): void;
  /** Runs after all hooks. */
  built?(): void;
}

interface MadeClass<Args extends unknown[], Thing extends object> {
  new (...args: Args): Thing;
  /** Which hooks `create` runs, and in which order. */
  hooks?: readonly Hook[];
}

export function create<Args extends unknown[], Thing extends object>(
  Class: MadeClass<Args, Thing>,
  ...args: Args
): Thing {
  const thing = new Class(...args);
  const made = thing as Made;
  made.layOut?.();
  for (const hook of Class.hooks ?? View.hooks) made[hook]?.();
  made.built?.();
  return thing;
}

export class View extends Control {
  static readonly hooks: readonly Hook[] = ['init', 'resize', 'reset', 'onAdd'];
}

/**
 * Stops everything that a view and its descendants own, or that another object owns: timers, tweens,
 * timelines, dolls. None of their callbacks comes afterwards. Every `onRemove` calls it.
 */
export function dispose(owner: object): void {
  timer.clearAll(owner);
  tween.clearOwned(owner);
  movement.clearOwned(owner);
  if (!(owner instanceof Control)) return;
  for (const child of [...owner.children]) {
    if (child.isGuest) child.removeSelf();
    else dispose(child);
  }
}
