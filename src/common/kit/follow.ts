/** Parts that the scrolling strip carries along. Where one stands depends only on where its panel does. */
import { LayerManager } from '#game/baseClass/LayerManager';

export interface Follow<Name = string> {
  part: Name;
  /** A share of the screen's height. Until the panel's top rises above it, the part rests at its place. */
  line: number;
  /** Measures from this many pixels below the panel's top. */
  at?: number;
  /** How far it goes with each pixel of the strip; below 0 the other way. */
  by: number;
  /** The part moves between `min` and `max`. With `by` > 0 it starts at `max`, otherwise at `min`. */
  min: number;
  max: number;
  /** Sideways, into sight or larger, instead of up and down. */
  axis?: 'x' | 'y' | 'alpha' | 'scale';
}

export function placeOf({ line, at = 0, by, min, max }: Omit<Follow, 'part'>, top: number): number {
  const way = Math.min(0, top + at - line * LayerManager.FitScreenLong);
  return by > 0 ? Math.max(min, max + way * by) : Math.min(max, min + way * by);
}
