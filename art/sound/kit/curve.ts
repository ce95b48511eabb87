/** A value that changes over a sound's life: one number, or stops at even distances. */

export type Curve = number | readonly number[];

/** The value at `x` from 0 to 1, moving in even steps: for volume. */
export function valueAt(curve: Curve, x: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(Math.max(x, 0), 1) * (curve.length - 1);
  const stop = Math.min(Math.floor(place), curve.length - 2);
  return curve.length === 1 ? curve[0] : curve[stop] + (curve[stop + 1] - curve[stop]) * (place - stop);
}

/** The same in even ratios, as the ear hears pitch. */
export function pitchAt(curve: Curve, x: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(Math.max(x, 0), 1) * (curve.length - 1);
  const stop = Math.min(Math.floor(place), curve.length - 2);
  return curve.length === 1 ? curve[0] : curve[stop] * (curve[stop + 1] / curve[stop]) ** (place - stop);
}
