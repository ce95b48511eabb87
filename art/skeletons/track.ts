/** The short way to write the movements of a doll. */
import type { SkeletonTrack } from '#game/engine/skeleton-format';

type Pair = [number, number];

/** Pairs of numbers written as `0 1, 250 0.5`. */
export const pairs = (text: string): Pair[] =>
  text.split(',').map(pair => pair.trim().split(' ').map(Number) as Pair);

type Property = SkeletonTrack['property'];

/** Glides through values written as `ms value, ms value`. */
export const glide = (part: string, property: Property, keys: string): SkeletonTrack => ({
  part,
  property,
  keys: pairs(keys),
});

/** Jumps from one value to the next. */
export const jump = (part: string, property: Property, keys: string): SkeletonTrack => ({
  ...glide(part, property, keys),
  step: true,
});

/** Both scales at once. */
export const grow = (part: string, keys: string): SkeletonTrack[] => [
  glide(part, 'scaleX', keys),
  glide(part, 'scaleY', keys),
];
