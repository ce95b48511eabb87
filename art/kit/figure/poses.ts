/** How people stand, walk or sit when one looks at them from in front. */
import type { Hand } from '#art/kit/hands/palms';
import { type Arm, bentTo, rootOf, shoulderOf, type Touches } from './arms';
import type { Build } from './body';
import type { Point } from './draw';
import type { Joints } from './limb';

/** Outwards and down from the shoulder; the wrist also from the edge of the hip or from the middle of the body. */
interface Reach {
  elbow: Point;
  wrist: Point;
  from?: 'hip' | 'middle';
  hand: Hand;
  turn?: number;
}

interface PoseLook {
  /** The arm on the reader's left, then the one on the right, which lies over it. */
  arms: [Reach, Reach];
  /** The leg that carries the weight: 1 is the one on the reader's right, 0 both. */
  weight: -1 | 0 | 1;
  /** Of the head, to the reader's right. */
  tilt?: number;
}

const hanging: Reach = { elbow: [34, 300], wrist: [22, 552], hand: 'relaxed' };
const inPocket: Reach = { elbow: [66, 300], wrist: [-14, -10], from: 'hip', hand: 'pocket' };
const folded: Reach = { elbow: [54, 284], wrist: [58, 690], from: 'middle', hand: 'hold', turn: -20 };
const round: Reach = { elbow: [58, 280], wrist: [128, 672], from: 'middle', hand: 'hold', turn: -34 };
const lifted: Reach = { elbow: [150, -180], wrist: [290, -226], from: 'middle', hand: 'fist' };
const withPhone: Reach = { elbow: [112, 262], wrist: [88, 392], from: 'middle', hand: 'hold', turn: -14 };
const inLap: Reach = { elbow: [58, 286], wrist: [84, 850], from: 'middle', hand: 'rest', turn: -10 };

export const poses = {
  stand: { arms: [hanging, hanging], weight: 1, tilt: -1.5 },
  pockets: { arms: [inPocket, inPocket], weight: -1, tilt: 2 },
  pocket: { arms: [hanging, inPocket], weight: -1, tilt: 2 },
  hip: {
    arms: [{ elbow: [108, 264], wrist: [0, -166], from: 'hip', hand: 'rest', turn: 34 }, hanging],
    weight: -1,
    tilt: 3,
  },
  crossed: {
    arms: [
      { elbow: [26, 276], wrist: [-60, 540], from: 'middle', hand: 'hidden' },
      { elbow: [26, 282], wrist: [-58, 566], from: 'middle', hand: 'rest', turn: 24 },
    ],
    weight: 1,
    tilt: -2,
  },
  wave: {
    arms: [hanging, { elbow: [90, 236], wrist: [78, 14], hand: 'open', turn: 10 }],
    weight: -1,
    tilt: 3.5,
  },
  think: {
    arms: [
      { elbow: [30, 284], wrist: [-72, 590], from: 'middle', hand: 'rest' },
      { elbow: [10, 262], wrist: [62, 276], from: 'middle', hand: 'fist', turn: 10 },
    ],
    weight: 1,
    tilt: -4,
  },
  /** The arm for something that is drawn in front of it with a hand of its own. */
  carry: {
    arms: [hanging, { elbow: [52, 258], wrist: [236, 340], from: 'middle', hand: 'hidden' }],
    weight: -1,
  },
  offer: { arms: [hanging, { elbow: [66, 282], wrist: [270, 366], hand: 'open' }], weight: -1, tilt: 2.5 },
  point: { arms: [hanging, { elbow: [150, 200], wrist: [330, 90], hand: 'point' }], weight: -1 },
  cheer: { arms: [hanging, { elbow: [130, 90], wrist: [130, -150], hand: 'fist' }], weight: -1, tilt: 2 },
  hold: { arms: [folded, folded], weight: 1, tilt: -2.5 },
  /** The same around something. */
  grip: { arms: [round, round], weight: 1, tilt: -2.5 },
  /** At a desk that stands between us, one hand on the mouse, one on the keys. */
  type: {
    arms: [
      { elbow: [90, 210], wrist: [192, 668], from: 'middle', hand: 'tap' },
      { elbow: [80, 216], wrist: [104, 646], from: 'middle', hand: 'tap', turn: 24 },
    ],
    weight: 0,
  },
  /** Something heavy over the head, ready to strike. */
  raise: { arms: [lifted, lifted], weight: 0 },
  /** On the elbows, a phone in both hands. */
  phone: { arms: [withPhone, withPhone], weight: 0 },
  /** On a chair, hands in the lap. */
  sit: { arms: [inLap, inLap], weight: 0 },
  walk: {
    arms: [
      { elbow: [34, 290], wrist: [-6, 500], hand: 'relaxed' },
      { elbow: [52, 290], wrist: [64, 536], hand: 'relaxed' },
    ],
    weight: 0,
  },
} satisfies Record<string, PoseLook>;

export type UprightPose = keyof typeof poses;

export const tiltOf = (pose: UprightPose): number => {
  const look: PoseLook = poses[pose];
  return look.tilt ?? 0;
};

/** Whether an arm does more than hang, so that no cloak lies over it. */
export const busyArms = (pose: UprightPose, touches?: Touches): [boolean, boolean] => {
  const [left, right] = poses[pose].arms.map(
    ({ from, elbow }: Reach, place) => touches?.[place] !== undefined || from !== undefined || elbow[0] > 60,
  );
  return [left ?? false, right ?? false];
};

/** Both arms of a pose, each as if it were the one on the reader's right. */
export const armsOf = (
  pose: UprightPose,
  build: Build,
  stance: (x: number, y: number) => Point,
  touches?: Touches,
): [Arm, Arm] => {
  const [left, right] = poses[pose].arms.map(({ elbow, wrist, from, hand, turn }: Reach, place): Arm => {
    const side = place === 0 ? -1 : 1;
    const moved = ([x, y]: Point): Point => {
      const [mx, my] = stance(x * side, y);
      return [mx * side, my];
    };
    const root = moved(shoulderOf(build));
    const touch = touches?.[place];
    if (touch) {
      const joints = bentTo(root, { ...touch, to: [touch.to[0] * side, touch.to[1]] });
      return { joints, hand: 'rest', ...touch, root: rootOf(build, joints[1], moved) };
    }
    const free = ([dx, dy]: Point): Point => [root[0] + dx, root[1] + dy];
    const end: Point =
      from === 'hip'
        ? moved([build.hip + wrist[0], 880 + wrist[1]])
        : from === 'middle'
          ? moved(wrist)
          : free(wrist);
    const joints: Joints = [root, free(elbow), end];
    return { joints, hand, turn, root: rootOf(build, joints[1], moved) };
  });
  return [left, right] as [Arm, Arm];
};
