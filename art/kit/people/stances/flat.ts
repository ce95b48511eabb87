/** What one body does, as data in heads: `across,up` from a place on the ground, for somebody turned to the left. */

import type { ArmPose, LegPose, Pose, View } from '../body/pose';
import type { Build } from '../body/skeleton';
import { path } from '../draw/geometry';
import type { Point } from '../draw/points';
import type { Expression } from '../head/expression';
import type { Pose as Look } from '../head/space';

type Side = 1 | -1;
type Short = readonly [upper: number, lower: number];
/** What the palm touches, the way the hand points, its hold, and the side of the elbow: 1 left of a hanging arm. */
export type Arm = readonly [touch: string, angle: number, hold: ArmPose['hold'], bend: Side, short?: Short];
/** The ankle, the side of the knee, the way the foot points (`ahead`: at us, or away from us). */
export type Leg = readonly [ankle: string, bend: Side, foot: number, ahead?: 'ahead' | '', short?: Short];

export interface Stance extends Pick<Pose, 'view' | 'seated' | 'lying' | 'wind'> {
  /** Pit of the neck, ribs, waist, pelvis. */
  spine: string;
  /** Shoulders and hips against the spine, in degrees. */
  twist?: readonly [shoulders: number, hips: number];
  /** How much of the body's width is seen, and where its middle is. */
  turn?: readonly [open: number, turn: number];
  /** Where the face looks, in degrees: to the left, up, and its lean. */
  look?: readonly [yaw: number, pitch: number, tilt: number];
  /** Moves the head, in heads to the right and up. */
  crane?: string;
  mood?: Partial<Expression>;
  left: Arm;
  right: Arm;
  /** Left out where a chair or a desk hides them. */
  legs?: readonly [Leg, Leg];
}

const turns: Record<View, readonly [open: number, turn: number]> = {
  front: [0.92, -0.14],
  back: [0.92, -0.01],
  side: [0.6, -0.9],
};
const looks: Record<View, readonly [yaw: number, pitch: number, tilt: number]> = {
  front: [30, 0, 0],
  back: [180, 0, 0],
  side: [88, 0, 0],
};

/** Stances are written for a man; a woman with the same head is a little smaller. */
export const unitOf = ({ head, thigh, calf }: Build): number => (head * (thigh + calf)) / 3.95;

/** Puts a stance on the ground; `mirror` turns it to the right. */
export const placed = (
  stance: Stance,
  build: Build,
  [x, ground]: Point,
  mirror: boolean,
  look: Partial<Look>,
  mood: Expression,
): Pose => {
  const {
    view = 'front',
    seated,
    lying,
    wind = 0,
    twist = [0, 0],
    left,
    right,
    legs,
    crane = '0,0',
  } = stance;
  const [open, turn] = stance.turn ?? turns[view];
  const [yaw, pitch, tilt] = stance.look ?? looks[view];
  const flip = mirror ? -1 : 1;
  const unit = unitOf(build);
  const at = (place: string): Point => {
    const [[across, up] = [0, 0]] = path(place);
    return [x + across * unit * flip, ground - up * unit];
  };
  const way = (angle: number): number => (mirror ? 180 - angle : angle);
  const arm = ([touch, angle, hold, bend, short]: Arm): ArmPose => ({
    touch: at(touch),
    angle: way(angle),
    hold,
    bend: (bend * flip) as Side,
    short,
  });
  const leg = ([ankle, bend, foot, ahead, short]: Leg): LegPose => ({
    ankle: at(ankle),
    bend: (bend * flip) as Side,
    foot: way(foot),
    ahead: ahead === 'ahead',
    short,
  });
  const arms = [arm(left), arm(right)] as const;
  const feet = legs && ([leg(legs[0]), leg(legs[1])] as const);
  const [neck, ribs, waist, hips] = stance.spine.split(' ').map(at) as [Point, Point, Point, Point];
  const [[dx, dy] = [0, 0]] = path(crane);
  return {
    build,
    view,
    seated,
    lying,
    wind: wind * flip,
    gesture: {
      spine: [neck, ribs, waist, hips],
      shoulders: twist[0] * flip,
      hips: twist[1] * flip,
      open,
      turn: turn * flip,
      apart: view === 'side' ? 0.14 : 1,
    },
    head: {
      // on a pillow hair lies along the neck
      look: { yaw: yaw * flip, pitch, tilt: tilt * flip, wind: lying ? -tilt * flip : 0, ...look },
      mood,
      shift: [dx * flip, -dy],
    },
    left: arms[mirror ? 1 : 0],
    right: arms[mirror ? 0 : 1],
    legs: feet && mirror ? [feet[1], feet[0]] : feet,
  };
};

/** The weight on the right leg: that hip out and up, the shoulder above it down; the other knee is free. */
const atEase: Pick<Stance, 'spine' | 'twist' | 'legs'> = {
  spine: '0.02,6.42 -0.1,5.7 0.04,4.92 0.3,4.1',
  twist: [1, 0],
  legs: [
    ['-0.76,0.3', 1, 180, 'ahead', [0.985, 0.985]],
    ['0.2,0.4', -1, 0, 'ahead'],
  ],
};
/** The same with the knees together. */
const lightly: Pick<Stance, 'spine' | 'twist' | 'legs'> = {
  ...atEase,
  spine: '0.02,6.42 -0.08,5.7 0.03,4.92 0.2,4.1',
  legs: [
    ['-0.24,0.3', -1, 180, 'ahead'],
    ['0.32,0.42', -1, 0, 'ahead'],
  ],
};
const inPocket: Arm = ['-0.5,3.86', 70, 'pocket', 1];
/** One heel comes down, the other foot leaves the ground. */
const stepping: Pick<Stance, 'legs' | 'wind'> = {
  wind: 0.45,
  legs: [
    ['0.92,0.67', 1, 139],
    ['-0.83,0.36', 1, 195],
  ],
};
/** On a chair, knees to the left. */
const onChair: Pick<Stance, 'seated' | 'turn' | 'legs'> = {
  seated: true,
  turn: [0.84, -0.24],
  legs: [
    ['-1.3,0.34', 1, 180, '', [0.62, 1]],
    ['-0.78,0.28', 1, 180, '', [0.7, 1]],
  ],
};
/** On the edge of something, knees towards us. */
const onEdge: Pick<Stance, 'seated' | 'legs'> = {
  seated: true,
  legs: [
    ['-0.9,0.4', 1, 180, 'ahead', [0.36, 1]],
    ['0.1,0.44', -1, 180, 'ahead', [0.32, 1]],
  ],
};
const onSide: Pick<Stance, 'lying' | 'turn' | 'legs'> = {
  lying: true,
  turn: [0.8, -0.1],
  legs: [
    ['3.9,0.44', 1, 24, '', [0.74, 0.76]],
    ['3.66,0.72', 1, 20, '', [0.74, 0.76]],
  ],
};

const all = {
  standing: {
    ...atEase,
    look: [30, 0, -5],
    left: ['-0.86,3.26', 82, 'relaxed', 1],
    right: ['0.92,3.04', 98, 'relaxed', -1],
  },
  pocket: {
    ...atEase,
    look: [26, 2, 5],
    left: inPocket,
    right: ['0.94,3.02', 96, 'relaxed', -1],
  },
  hip: {
    ...lightly,
    look: [24, 2, -6],
    left: ['-0.94,3.36', 80, 'relaxed', 1],
    right: ['0.72,4.28', 160, 'waist', -1, [0.92, 0.92]],
  },
  crossed: {
    ...atEase,
    look: [24, 3, 4],
    left: ['0.2,5.1', 8, 'folded', 1, [0.9, 0.82]],
    right: ['-0.6,5.2', 196, 'folded', -1, [0.9, 0.9]],
  },
  /** One hand holds the other arm. */
  shy: {
    ...lightly,
    look: [22, -9, 8],
    left: ['-0.86,3.42', 80, 'relaxed', 1],
    right: ['-0.78,4.5', 186, 'clasp', -1, [0.94, 0.9]],
  },
  thinking: {
    ...atEase,
    look: [26, -4, 6],
    left: ['0.3,4.76', 0, 'folded', 1, [0.9, 0.86]],
    right: ['0.04,6.38', -106, 'chin', -1, [0.84, 0.86]],
  },
  /** Two fingers on the brow. */
  weary: {
    ...atEase,
    look: [26, -3, -4],
    left: ['-0.86,3.26', 82, 'relaxed', 1],
    right: ['0.2,6.9', -118, 'glasses', 1, [0.24, 0.88]],
  },
  /** One finger pushes up the glasses. */
  glasses: {
    ...atEase,
    look: [26, -3, -4],
    left: inPocket,
    right: ['0.34,6.74', -112, 'hush', 1, [0.36, 0.86]],
  },
  /** A hand in the own hair. */
  ruffling: {
    ...atEase,
    look: [26, 2, -5],
    left: inPocket,
    right: ['0.56,7.16', -144, 'rest', 1, [0.3, 1.08]],
  },
  /** A hand on the own neck. */
  neck: {
    ...atEase,
    look: [26, -3, 6],
    left: inPocket,
    right: ['0.47,6.62', -150, 'shoulder', 1, [0.35, 0.88]],
  },
  /** Hides the mouth behind a hand. */
  covering: {
    ...atEase,
    look: [30, -3, 5],
    left: inPocket,
    right: ['-0.12,6.5', -134, 'cover', -1, [0.4, 1]],
  },
  /** One hand rests before the chest, and nobody may touch it. */
  nursing: {
    ...atEase,
    look: [26, 2, 5],
    left: ['-0.62,6.08', -90, 'none', 1, [0.6, 0.56]],
    right: ['0.94,3.02', 96, 'relaxed', -1],
  },
  /** Before the chest: whatever this person always carries. */
  holding: {
    ...atEase,
    look: [28, -2, -4],
    left: ['-0.86,3.26', 82, 'relaxed', 1],
    right: ['-0.3,4.96', 204, 'grip', -1, [0.86, 0.84]],
  },
  waving: {
    ...lightly,
    look: [16, 2, -7],
    left: ['-1.56,6.7', -98, 'wave', -1, [0.86, 0.9]],
    right: ['0.92,3.04', 98, 'relaxed', -1],
  },
  /** A hand beside the face: hello. */
  greeting: {
    ...lightly,
    look: [18, 2, -6],
    left: ['-0.98,6.52', -94, 'wave', -1, [0.66, 0.68]],
    right: ['0.92,3.04', 98, 'relaxed', -1],
  },
  /** Shows everybody who is not here what there is to see. */
  filming: {
    ...lightly,
    look: [18, 2, -6],
    left: ['-0.62,6.7', -88, 'phone', -1, [0.5, 0.74]],
    right: ['0.92,3.04', 98, 'relaxed', -1],
  },
  pointing: {
    ...atEase,
    twist: [-2, -8],
    look: [38, 0, 0],
    left: ['-3.7,6.06', 182, 'point', -1],
    right: ['1.06,3.3', 100, 'fist', -1],
  },
  walking: {
    ...stepping,
    spine: '-0.1,6.4 -0.06,5.6 0,4.86 0.02,4.1',
    twist: [-5, 6],
    turn: [0.8, -0.3],
    look: [38, 0, 0],
    left: ['-1.3,3.5', 112, 'relaxed', -1],
    right: ['1.16,3.3', 72, 'relaxed', -1],
  },
  striding: {
    ...stepping,
    view: 'side',
    spine: '-0.12,6.4 0,5.6 0.02,4.86 0,4.1',
    left: ['-1.04,3.72', 128, 'relaxed', -1],
    right: ['0.8,3.52', 70, 'relaxed', -1],
  },
  away: {
    ...atEase,
    view: 'back',
    left: ['-0.9,3.12', 86, 'relaxed', 1],
    right: ['0.98,3.02', 94, 'relaxed', -1],
  },
  atDesk: {
    ...onChair,
    spine: '-0.3,4.74 -0.08,3.96 0.08,3.2 0.14,2.46',
    look: [38, -7, 0],
    left: ['-1.76,3.06', 184, 'typing', -1, [0.8, 0.8]],
    right: ['-1.2,3.02', 176, 'typing', -1, [0.9, 0.9]],
  },
  eating: {
    ...onChair,
    spine: '-0.2,4.72 -0.04,3.96 0.1,3.2 0.14,2.46',
    look: [36, -10, -3],
    left: ['-1.16,3.6', -36, 'cup', 1, [0.72, 0.5]],
    right: ['-0.1,4.1', 192, 'chopsticks', -1, [0.86, 0.8]],
  },
  atDeskBehind: {
    view: 'back',
    seated: true,
    spine: '0,4.74 0.02,3.96 0,3.2 0,2.46',
    left: ['-0.3,3.54', -30, 'rest', 1, [0.88, 0.42]],
    right: ['0.34,3.54', -150, 'rest', -1, [0.88, 0.42]],
  },
  onBed: {
    ...onEdge,
    spine: '0.02,4.7 0.02,3.94 0.12,3.2 0.14,2.46',
    look: [22, -10, -6],
    left: ['-0.4,3.72', -34, 'cup', 1, [0.84, 0.5]],
    right: ['0.04,3.72', 214, 'cup', -1, [0.84, 0.5]],
  },
  asleep: {
    ...onSide,
    spine: '-1.1,0.98 -0.4,0.98 0.36,0.74 1.1,0.7',
    look: [30, 0, -76],
    mood: { open: 0, smile: 0.3 },
    left: ['-2.74,0.4', 178, 'relaxed', 1, [0.72, 0.72]],
    right: ['-0.9,0.34', 164, 'relaxed', -1, [0.86, 0.86]],
  },
} satisfies Record<string, Stance>;

export type StanceName = keyof typeof all;
export const stances: Readonly<Record<StanceName, Stance>> = all;
