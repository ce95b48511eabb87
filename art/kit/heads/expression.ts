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

/** The moods of the figures, as a head has them. */
export const moods = {
  neutral: attentive,
  smile: act({ open: 0.9, squint: 0.45, brow: 0.3, frown: -0.1, smile: 1, lean: 0.3, blush: 0.45, tilt: -3 }),
  laugh: act({
    open: 0.6,
    squint: 0.85,
    brow: 0.4,
    frown: -0.15,
    smile: 1,
    lean: 0.4,
    gape: 0.4,
    wide: 1.05,
    teeth: 1,
    blush: 0.5,
    tilt: -4,
  }),
  angry: act({
    open: 0.84,
    squint: 0.4,
    brow: -0.35,
    frown: 1.1,
    smile: -0.8,
    lean: 0,
    gape: 0.42,
    wide: 0.92,
    teeth: 1,
    blush: 0.1,
    tilt: 2,
  }),
  sad: act({
    open: 0.8,
    gaze: [-0.2, 0.25],
    brow: 0.25,
    frown: -1.1,
    smile: -0.35,
    lean: 0,
    wide: 0.86,
    blush: 0.2,
    tilt: 4,
  }),
  surprised: act({
    open: 1.24,
    gaze: [-0.2, 0],
    brow: 1.1,
    frown: -0.4,
    smile: 0,
    lean: 0,
    gape: 0.42,
    wide: 0.48,
    blush: 0.2,
    tilt: -1,
  }),
  shy: act({
    open: 0.7,
    squint: 0.2,
    gaze: [-1.3, 0.55],
    brow: 0.3,
    frown: -0.8,
    smile: 0.2,
    lean: -0.5,
    wide: 0.7,
    blush: 1,
    tilt: 6,
  }),
  cold: act({ open: 0.76, brow: -0.25, frown: 0.35, smile: -0.1, lean: 0, blush: 0, tilt: -2 }),
  asleep: act({ open: 0, smile: 0.4, lean: 0, blush: 0.4 }),
  crying: act({
    open: 0.84,
    gaze: [-0.4, 0.35],
    brow: 0.2,
    frown: -1.3,
    smile: -0.7,
    lean: 0,
    wide: 0.8,
    blush: 0.35,
    tears: 1,
    tilt: 4,
  }),
} satisfies Record<string, Expression>;
