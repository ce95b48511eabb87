/** From what a picture asks of somebody to the pose of their body. */
import type { Pose } from './body/pose';
import { mirroredAct, posed } from './body/posed';
import type { Shot } from './body/shot';
import type { Build } from './body/skeleton';
import type { Person } from './cast/person';
import { add } from './draw/points';
import type { Expression } from './head/expression';
import { feel } from './head/moods';
import type { Ask } from './person';
import { type ActName, acts, type Staged } from './stances/acts';
import { placed, type StanceName, stances, unitOf } from './stances/flat';
import { type Seen, seenFrom } from './stances/seen';
import { standing } from './stances/standing';

/** What is left to say once it is clear how large somebody is. */
export type Posing = Ask & { height: number };

/** From the ground to the crown of somebody who stands, in heads. */
export const tall = (who: Person): number => {
  const build = who.build(1);
  return 6.42 * unitOf(build) + build.neck + 0.94;
};

/** An old back: the neck comes forward and down, the head with it. */
const bent = (pose: Pose): Pose => {
  const { stoop = 0, head } = pose.build;
  if (!stoop || pose.lying) return pose;
  const { spine, turn } = pose.gesture;
  const ahead = Math.sign(turn) * Math.min(1, 0.3 + Math.abs(turn)) * stoop * head;
  const [neck, ribs, waist, hips] = spine;
  const bend = [
    add(neck, [ahead * 0.42, stoop * head * 0.2]),
    add(ribs, [-ahead * 0.1, 0]),
    waist,
    hips,
  ] as const;
  return { ...pose, gesture: { ...pose.gesture, spine: bend } };
};

const sides: Record<Seen, number> = { front: 8, side: 88, back: 172 };

/** A standing stance leaves the plane when it is seen from beside or from a given side. */
export const stagedOf = ({ stance = 'standing', seen, from }: Ask): Staged | undefined => {
  if (stance in acts) return acts[stance as ActName];
  const act = from !== undefined || seen === 'side' ? standing[stance as StanceName] : undefined;
  return act && { act, from: 0 };
};

export const shotOf = (
  staged: Staged,
  build: Build,
  { at, facing, seen, from, above, lens }: Posing,
): Shot => {
  const turn = from ?? (seen ? sides[seen] : staged.from);
  return {
    at,
    unit: unitOf(build),
    from: facing === 'right' ? -turn : turn,
    above: above ?? staged.above ?? 8,
    lens,
  };
};

const inSpace = (staged: Staged, build: Build, ask: Posing, mood: Expression): Pose => {
  const { act, mood: own, cloth } = staged;
  const mirror = ask.facing === 'right';
  const pose = posed(mirror ? mirroredAct(act) : act, build, shotOf(staged, build, ask), { ...mood, ...own });
  return {
    ...pose,
    ...cloth,
    wind: (cloth?.wind ?? 0) * (mirror ? -1 : 1),
    head: {
      ...pose.head,
      look: { ...pose.head.look, wind: (cloth?.wind ?? 0) * (mirror ? -50 : 50), ...ask.look },
    },
  };
};

const flat = (
  name: StanceName,
  build: Build,
  { at, arm = name, facing, look = {}, seen }: Posing,
  mood: Expression,
): Pose => {
  const stance = seenFrom({ ...stances[name], right: stances[arm].right }, seen);
  return placed(stance, build, at, facing === 'right', look, { ...mood, ...stance.mood });
};

export const poseOf = (who: Person, ask: Posing): Pose => {
  const { stance: name = 'standing', eyes = 'reader', mood = {}, height } = ask;
  const build = who.build(height / tall(who));
  const feeling = feel(mood, who.rest);
  const staged = stagedOf(ask);
  const pose = bent(
    staged ? inSpace(staged, build, ask, feeling) : flat(name as StanceName, build, ask, feeling),
  );
  if (eyes === 'reader') return { ...pose, bottom: ask.bottom };
  const { look: turned, mood: felt } = pose.head;
  const gaze = [felt.gaze[0] - turned.yaw / 50, felt.gaze[1] - turned.pitch / 34] as const;
  return { ...pose, bottom: ask.bottom, head: { ...pose.head, mood: { ...felt, gaze } } };
};
