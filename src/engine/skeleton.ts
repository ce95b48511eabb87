/** Living pictures: paper dolls whose file format is described in `skeleton-format.ts`. */
import { Control } from './control';

export class Skeleton extends Control {
  /** Loads the doll; `ready` hears whether it came. Visibility asked for before applies when it has. */
  load(_path: string, _ready?: (came: boolean) => void): void {}

  get animationCount(): number {
    return 0;
  }

  /** From its start; `ended` hears a real end, not a change to another animation. */
  play(_animation: number, _options: { loop?: boolean; ended?: () => void } = {}): void {}
}

export const loadSkeleton = (_path: string): Promise<void> => Promise.resolve();
export const releaseSkeleton = (_path: string): void => {};
