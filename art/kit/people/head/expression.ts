/** What a face does: every number can be blended, so one expression can pass into another. */
export interface Expression {
  /** How far the upper lids are open: 0 shut, 1 at ease, 1.25 wide. */
  open: number;
  /** How far the lower lids are pushed up by the cheeks: 0 to 1. */
  squint: number;
  /** Where the eyes look, to the right and down; 0, 0 is the reader, however the head is turned. */
  gaze: readonly [number, number];
  /** Height of the brows, and how far their inner ends go down (anger) or up (grief). */
  brow: number;
  frown: number;
  /** Lifts one brow more than the other: -1 the left one in the picture, 1 the right one. */
  wry: number;
  /** Corners of the mouth: 1 up, -1 down. `lean` puts the smile into one corner. */
  smile: number;
  lean: number;
  /** How far the mouth is open, and how wide it is. */
  gape: number;
  wide: number;
  /** Teeth shown in an open mouth, 0 or 1. */
  teeth: number;
  blush: number;
  tears: number;
  /** The head's lean in degrees. */
  tilt: number;
}

const attentive: Expression = {
  open: 1,
  squint: 0.1,
  gaze: [0, 0],
  brow: 0.1,
  frown: 0,
  wry: 0,
  smile: 0.5,
  lean: 0.6,
  gape: 0,
  wide: 1,
  teeth: 0,
  blush: 0.25,
  tears: 0,
  tilt: 0,
};
export const act = (change: Partial<Expression>): Expression => ({ ...attentive, ...change });
