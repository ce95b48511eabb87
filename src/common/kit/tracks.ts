/** What the properties of an animated part do, in words. All lengths are in frames, 24 a second. */
export type Track<Value> = [frame: number, value: Value][];

/** From here to there; `start` is the frame at which it begins. */
export const goes = (from: number, to: number, frames: number, start = 0): Track<number> => [
  [start, from],
  [start + frames, to],
];

/** From nothing to its full size, as a balloon pops. */
export const grows = (frames: number, start = 0): { scale: Track<number> } => ({
  scale: goes(0, 1, frames, start),
});

/** There and back again. */
export const sways = <Value>(here: Value, there: Value, frames: number): Track<Value> => [
  [0, here],
  [frames / 2, there],
  [frames, here],
];

/** For `visible`: it comes at one frame, and goes at another one or stays. */
export const shows = (from: number, to?: number): Track<boolean> => [
  [0, false],
  [from, true],
  ...(to === undefined ? [] : ([[to, false]] satisfies Track<boolean>)),
];

/** For `visible`: it is there until this frame. */
export const hides = (at: number): Track<boolean> => [
  [0, true],
  [at, false],
];

/** For `visible`, like a lamp that says good night: on and off again and again; without its end the last one stays. */
export const blinks = (...lit: [from: number, to?: number][]): Track<boolean> => [
  [0, false],
  ...lit.flatMap(([from, to]) => shows(from, to).slice(1)),
];
