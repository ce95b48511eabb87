/** Somebody, in one call: a whole figure, or the same person from close by. */
import type { Drawing } from '#art/picture';
import { drawFigure, type Layers } from './body/figure';
import type { HoldName } from './body/hand';
import { type ArmPose, armOf, type LayerName, type Pose, skullOf } from './body/pose';
import { type Build, torso } from './body/skeleton';
import { layered, stacked } from './body/stack';
import { people } from './cast/cast';
import { type Person, wearing } from './cast/person';
import type { Thing } from './cast/things/thing';
import { drawFor } from './draw/fabric';
import { add, degrees, distance, dot, heading, type Point, toward } from './draw/points';
import { atAge } from './head/age';
import type { Mood } from './head/moods';
import type { Pose as Look } from './head/space';
import { type Light, type LightName, lit } from './light';
import { type Posing, poseOf, shotOf, stagedOf, tall } from './posing';
import type { ActName } from './stances/acts';
import { type StanceName, unitOf } from './stances/flat';
import { furnitureOf } from './stances/furniture';
import type { Seen } from './stances/seen';
import { carried, drawBlocks, type Furniture } from './stances/things';

export type PersonName = keyof typeof people;
export const personNames = Object.keys(people) as PersonName[];
/** What the wardrobes are sorted by. */
export type Occasion = { [Who in PersonName]: keyof (typeof people)[Who]['wardrobe'] }[PersonName];

/** How somebody is to be drawn, wherever in the picture that is. */
export interface Acting {
  stance?: StanceName | ActName;
  /** The right arm of another stance. */
  arm?: StanceName;
  /** Somebody who stands can be seen from all sides; without it from three-quarter. */
  seen?: Seen;
  /** The same in degrees: 0 from in front, 90 from the side, 180 from behind. */
  from?: number;
  /** How far we look down on it, in degrees; less than nothing from below. */
  above?: number;
  /** How close the camera is: 0.06 makes what is near large, 0.1 is wild. */
  lens?: number;
  /** Which way the body is turned. */
  facing?: 'left' | 'right';
  /** Degrees: positive `yaw` looks to the picture's left, positive `pitch` up, `tilt` leans clockwise. */
  look?: Partial<Look>;
  /** Where the eyes go: along the nose, or to the reader. A mood's own gaze is added. */
  eyes?: 'ahead' | 'reader';
  mood?: Mood;
  /** Instead of what they wear every day. */
  wearing?: Occasion;
  /** On the ice, whatever they wear. */
  skates?: true;
  /** At another age: 6 to 70. */
  years?: number;
  light?: LightName | Light;
  /** Hands that touch a place: the arm on the picture's left, and the one on its right. */
  reach?: readonly (Reaching | undefined)[];
  /** The picture's lower edge, for somebody who goes on far below it. */
  bottom?: number;
}

/** Where a hand goes in the picture, whatever the stance does with it. */
export interface Reaching {
  to: Point;
  hold?: HoldName;
  /** The way the fingers point: 0 right, 90 down. Without it they go on from the arm. */
  angle?: number;
}

export interface Ask extends Acting {
  /** A place on the ground. */
  at: Point;
  /** From the ground to the crown, standing. People next to each other share a `metre` instead. */
  height?: number;
  /** How long a metre is here. */
  metre?: number;
  /** The place has its own chair, wall or bed, so the stance brings none. */
  furniture?: false;
  /** Something between the body and the hands. */
  held?: Drawing;
}

const METRE = 430;

const who = (name: PersonName, { years = 24, wearing: occasion, skates }: Acting): Person => {
  const somebody: Person = occasion ? wearing(people[name], occasion) : people[name];
  const shod = skates ? { ...somebody, outfit: { ...somebody.outfit, bladed: true } } : somebody;
  return atAge(shod, years);
};

/** How high somebody stands in a picture where a metre is this long. */
export const heightOf = (name: PersonName, metre = METRE, years = 24): number =>
  (people[name].tall / 100) * metre * (years < 12 ? 0.68 : 1);

const sized = (name: PersonName, ask: Ask): Posing => ({
  ...ask,
  height: ask.height ?? heightOf(name, ask.metre, ask.years),
});

/**
 * A hand before its own shoulder comes towards us: the elbow hangs, and stands out from the body only as far as
 * it takes to see the forearm and to bend the wrist no more than a wrist bends.
 */
const hanging = (
  { upperArm, forearm, head }: Build,
  side: -1 | 1,
  shoulder: Point,
  wrist: Point,
  points?: number,
): Point => {
  const elbows = [12, 30, 48, 66, -12].map((out): Point => {
    const at = (part: number): Point => add(shoulder, heading(90 - side * out), upperArm * head * part);
    return at([0.9, 0.75, 0.6, 0.45].find(part => distance(at(part), wrist) < forearm * head) ?? 0.3);
  });
  const bent = (elbow: Point): number =>
    points === undefined ? 0 : 1 - dot(toward(elbow, wrist), heading(points));
  const seen = elbows.filter(elbow => distance(elbow, wrist) > forearm * head * 0.62);
  const [best = elbows[0] as Point] = [...seen].sort((one, other) => bent(one) - bent(other));
  return seen.find(elbow => bent(elbow) < 0.5) ?? best;
};

/** Elbows hang, or stand out from the body. */
const reachOf = (pose: Pose, side: -1 | 1, { to, hold = 'rest', angle }: Reaching): ArmPose => {
  const arm = side < 0 ? pose.left : pose.right;
  const shoulder = torso(pose.build, pose.gesture).shoulder(side);
  const [dx, dy] = toward(shoulder, to);
  const bend = Math.abs(dx) < 0.3 ? -side : Math.sign(dx);
  const reached: ArmPose = {
    ...arm,
    touch: to,
    hold,
    angle: angle ?? degrees([dx, dy]),
    bend: bend as ArmPose['bend'],
    joints: undefined,
    grow: undefined,
    short: undefined,
  };
  const [root, , wrist] = armOf(pose, side, reached);
  const { upperArm, hand, head } = pose.build;
  if (distance(root, wrist) > upperArm * head * 0.7) return reached;
  const elbow = hanging(pose.build, side, root, wrist, angle);
  if (angle !== undefined) return { ...reached, joints: [root, elbow, wrist] };
  const way = toward(elbow, to);
  return { ...reached, angle: degrees(way), joints: [root, elbow, add(to, way, hand * head * -0.36)] };
};

const reaching = (pose: Pose, [left, right]: NonNullable<Acting['reach']> = []): Pose => ({
  ...pose,
  left: left ? reachOf(pose, -1, left) : pose.left,
  right: right ? reachOf(pose, 1, right) : pose.right,
});

export const layersOf = (name: PersonName, ask: Ask): { layers: Layers; pose: Pose } => {
  const somebody = who(name, ask);
  const pose = reaching(poseOf(somebody, sized(name, ask)), ask.reach);
  return { layers: drawFigure(somebody, pose), pose };
};

/** What a stance sits, lies or leans on. */
const setOf = (name: PersonName, ask: Ask, pose: Pose): Furniture => {
  const staged = stagedOf(ask);
  const spot = { at: ask.at, unit: unitOf(pose.build) };
  if (!staged) return furnitureOf(ask.stance as StanceName, spot, ask.facing === 'right');
  const shot = shotOf(staged, pose.build, sized(name, ask));
  return drawBlocks(staged.things ?? [], shot, ask.facing === 'right');
};

export const person = (name: PersonName, ask: Ask): Drawing => {
  const { layers, pose } = layersOf(name, ask);
  const { holds } = people[name] as Person;
  drawFor(pose.build.head);
  const [behind, between, over] = setOf(name, ask, pose);
  const carries = stagedOf(ask)?.carries;
  const held = carries ? carried[carries](layers, unitOf(pose.build), ask.facing === 'right') : between;
  const figure =
    ask.stance === 'holding' && holds
      ? stacked(layers, { ...pose, order: inHand(pose) }, inPalm(pose, holds))
      : stacked(layers, pose, ask.held ?? held);
  drawFor();
  const whole = ask.furniture === false ? figure : behind + figure + over;
  return lit(whole, ask.light, sized(name, ask).height / 1100);
};

const gripping = (pose: Pose): 0 | 1 => (pose.left.hold === 'grip' ? 0 : 1);
/** The palm behind the thing, the fingers before it. */
export const inHand = (pose: Pose): readonly LayerName[] => [
  ...(['train', 'hair', 'behind', 'seat', 'leg0', 'leg1', 'neck', 'top', 'skirt', 'arm0', 'arm1'] as const),
  ...(['collar', 'head', `forearm${gripping(pose)}`, 'held', `fingers${gripping(pose)}`] as const),
];
export const inPalm = (pose: Pose, thing: Thing): Drawing => {
  const [x, y] = (gripping(pose) ? pose.right : pose.left).touch;
  return `<g transform="translate(${x} ${y}) scale(${(pose.build.head * pose.build.hand) / 165})">${thing()}</g>`;
};

export interface Portrait extends Acting {
  /** The middle of the head, and its height with the hair. */
  at: Point;
  head: number;
  held?: Drawing;
}

/** The same with the head where it is when somebody stands, whatever the stance does. */
export const upright = (name: PersonName, ask: Ask): Ask => {
  const skull = (stance: Ask['stance']): Point =>
    skullOf(poseOf(who(name, ask), sized(name, { ...ask, stance })));
  const [[x, y], [usualX, usualY]] = [skull(ask.stance), skull('standing')];
  return { ...ask, at: [ask.at[0] + usualX - x, ask.at[1] + usualY - y] };
};

/** Head and shoulders. From 800 on only the face is drawn, from 1500 on one sees little but the eyes. */
export const closeUp = (
  name: PersonName,
  { at: [x, y], head, light, bottom = 1700, ...acting }: Portrait,
): Drawing => {
  const height = head * 0.93 * tall(who(name, acting));
  const ask = upright(name, {
    ...acting,
    bottom,
    at: [x, y + height - head * 0.5],
    height,
    furniture: false,
  });
  const face = (): Drawing => layered(layersOf(name, ask).layers, ['hair', 'behind', 'neck', 'head']);
  return lit(head < 800 ? person(name, ask) : face(), light, Math.min(1.6, head / 420));
};
