/** A standing stance from another side than the one it is written for. */
import { path } from '../draw/geometry';
import type { Arm, Leg, Stance } from './flat';

export type Seen = 'front' | 'side' | 'back';

const across = (place: string): number => path(place)[0]?.[0] ?? 0;
const up = (place: string): number => path(place)[0]?.[1] ?? 0;
const moved = (place: string, change: (x: number) => number): string =>
  place
    .split(' ')
    .map(each => `${change(across(each))},${up(each)}`)
    .join(' ');

const mirrored = (x: number): number => -x;

const behind = (stance: Stance): Stance => {
  const { spine, left, right, legs, twist = [0, 0], look = [0, 0, 0] } = stance;
  const arm = ([touch, angle, hold, bend, short]: Arm): Arm => [
    moved(touch, mirrored),
    180 - angle,
    hold,
    bend === 1 ? -1 : 1,
    short,
  ];
  const leg = ([ankle, bend, foot, ahead, short]: Leg): Leg => [
    moved(ankle, mirrored),
    bend === 1 ? -1 : 1,
    180 - foot,
    ahead,
    short,
  ];
  return {
    ...stance,
    view: 'back',
    turn: undefined,
    spine: moved(spine, mirrored),
    twist: [-twist[0], -twist[1]],
    look: [180, 0, -look[2]],
    left: arm(right),
    right: arm(left),
    legs: legs && [leg(legs[1]), leg(legs[0])],
  };
};

/** What is held before the body comes forward; what hangs beside it hangs beside it. */
const beside = (stance: Stance): Stance => {
  const pitch = stance.look?.[1] ?? 0;
  // whoever walks is already drawn with the legs from the side
  if (stance.wind) return { ...stance, view: 'side', turn: undefined, look: [88, pitch, 0] };
  const arm = ([touch, angle, hold]: Arm, near: boolean): Arm => {
    if (hold === 'pocket') return near ? ['0.02,3.92', 100, hold, -1] : ['-0.2,3.3', 108, 'relaxed', -1];
    const before = Math.max(0, 1 - Math.abs(across(touch)) / 0.9);
    const raised = Math.max(0, up(touch) - 4) * 0.2;
    const x = (near ? 0.1 : -0.24) - before * 0.56 - raised;
    const point = before > 0.2 ? (up(touch) > 5.8 ? -110 : 186) : angle < 0 ? angle : near ? 98 : 112;
    return [`${x},${up(touch)}`, point, hold, -1, before > 0.2 ? [0.96, 0.84] : undefined];
  };
  return {
    ...stance,
    view: 'side',
    turn: undefined,
    twist: [0, 0],
    spine: '-0.06,6.42 0.08,5.66 0.02,4.9 -0.04,4.12',
    look: [88, pitch, 0],
    left: arm(stance.left, false),
    right: arm(stance.right, true),
    legs: [
      ['-0.3,0.36', 1, 180, '', [0.982, 0.982]],
      ['0.16,0.32', 1, 180, '', [0.982, 0.982]],
    ],
  };
};

export const seenFrom = (stance: Stance, side?: Seen): Stance => {
  if (!side || stance.seated || stance.lying || stance.view) return stance;
  if (side === 'front')
    return { ...stance, turn: [0.98, 0], look: [0, stance.look?.[1] ?? 0, stance.look?.[2] ?? 0] };
  return side === 'back' ? behind(stance) : beside(stance);
};
