/** What bodies do that sit, run or lean: the angles of their joints, as if everybody faced the reader's right. */
import type { Hand } from '#art/kit/hands/palms';

/** Of upper arm and forearm, then the hand. */
type ArmBend = [upper: number, lower: number, hand: Hand];

/** Of thigh, shin and foot: 0 hangs down, 90 points forward. */
export type Leg = [thigh: number, shin: number, foot: number];

export interface Act {
  /** How far the back leans forward at the neck and at the hips. */
  back: [neck: number, hips: number];
  /** How far the head bows. */
  nod?: number;
  /** How far long hair streams behind. */
  wind?: number;
  /** The far arm, then the near one; here their angles too are 0 down and 90 forward. */
  arms: [ArmBend, ArmBend];
  legs: [Leg, Leg];
}

export const acts = {
  /** Standing, seen from the side. */
  aside: {
    back: [4, 0],
    arms: [
      [12, 18, 'relaxed'],
      [2, 10, 'relaxed'],
    ],
    legs: [
      [6, 2, 90],
      [-6, -5, 90],
    ],
  },
  /** On a chair, hands on the keys. */
  play: {
    back: [16, 2],
    nod: 4,
    arms: [
      [38, 80, 'keys'],
      [26, 76, 'keys'],
    ],
    legs: [
      [84, 4, 90],
      [80, -8, 90],
    ],
  },
  /** On one knee. */
  kneel: {
    back: [6, -2],
    wind: 0.25,
    arms: [
      [40, 70, 'open'],
      [-14, 20, 'relaxed'],
    ],
    legs: [
      [84, 2, 90],
      [14, -86, 0],
    ],
  },
  run: {
    back: [22, 10],
    nod: 2,
    wind: 0.9,
    arms: [
      [58, 150, 'fist'],
      [-62, 28, 'fist'],
    ],
    legs: [
      [-22, -92, -10],
      [66, -8, 104],
    ],
  },
  /** Against a door, with all his weight. */
  kick: {
    back: [-16, -24],
    nod: -4,
    wind: 0.3,
    arms: [
      [30, 96, 'fist'],
      [-40, 30, 'fist'],
    ],
    legs: [
      [-4, -10, 90],
      [92, 84, 168],
    ],
  },
  /** Over somebody's shoulder, towards a screen or a face. */
  lean: {
    back: [40, 12],
    nod: 8,
    arms: [
      [52, 66, 'relaxed'],
      [14, 34, 'relaxed'],
    ],
    legs: [
      [8, 0, 90],
      [-4, -6, 90],
    ],
  },
} satisfies Record<string, Act>;
