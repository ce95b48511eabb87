/** What both benches move: groups of pictures that fly from place to place, a second at a time. */
export const GROUPS = 40;
export const PICTURES = 20;
export const SIZE = 30;
export const PERIOD = 1000;

export const goal = (group: number, round: number): { x: number; y: number } => ({
  x: ((group * 37 + round * 211) * 17) % 600,
  y: ((group * 53 + round * 137) * 29) % 1400,
});

/** Where a picture stands in its group. */
export const place = (index: number): { x: number; y: number } => ({
  x: (index % 5) * SIZE,
  y: Math.floor(index / 5) * SIZE,
});

/** What the bench reads from the page. */
export const watched = { frames: 0, onePixelMoves: (_count: number): void => {} };
Object.assign(globalThis, { watched });
