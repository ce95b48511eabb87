/** Two bodies in one space: who stands where, and who touches whom. */

import type { Drawing } from '#art/picture';
import type { Act, Reach } from './body/act';
import { drawFigure, type Layers } from './body/figure';
import { type Holder, handInHand } from './body/handinhand';
import type { LayerName, Pose } from './body/pose';
import { mirroredAct, posed } from './body/posed';
import type { Shot } from './body/shot';
import { type Place, place, plus, seenBy, turned } from './body/space';
import { drawBones, layered } from './body/stack';
import { touchOf } from './body/touch';
import { people } from './cast/cast';
import { type Person, wearing } from './cast/person';
import type { Touched } from './clothes/outfit';
import { drawFor } from './draw/fabric';
import type { Point } from './draw/points';
import type { Expression } from './head/expression';
import { feel, type Mood } from './head/moods';
import type { Pose as Look } from './head/space';
import { type Light, type LightName, lit } from './light';
import type { Occasion, PersonName } from './person';
import { tall } from './posing';
import { type Couple, type CoupleName, couples, type Half } from './stances/couples';
import { unitOf } from './stances/flat';
import { drawBlocks } from './stances/things';

export interface Both {
  /** The one who is taller, then the other. */
  who: readonly [PersonName, PersonName];
  /** Where the first of them stands, and how high; the other one follows. */
  at: Point;
  height: number;
  facing?: 'left' | 'right';
  moods?: readonly [Mood?, Mood?];
  wearing?: readonly [Occasion?, Occasion?];
  looks?: readonly [Partial<Look>?, Partial<Look>?];
  /** The side we see them from, and from how high, in degrees. */
  from?: number;
  above?: number;
  lens?: number;
  light?: LightName | Light;
  /** The place has its own bench, wall or desk. */
  furniture?: false;
  /** The picture's lower edge, for two who go on far below it. */
  bottom?: number;
}

interface Stand {
  /** Where somebody stands, in heads of the first one, and the length of a head against those. */
  spot: Place;
  heading: number;
  size: number;
}

/** A place on the other one's body, written `@ahead,up,left`, in one's own places. */
const own = (text: string, me: Stand, other: Stand): string => {
  if (!text.startsWith('@')) return text;
  const there = plus(other.spot, turned(place(text.slice(1)), other.heading), other.size);
  const here = turned(plus(there, me.spot, -1), -me.heading);
  return here.map(each => each / me.size).join(',');
};

const touching = (act: Act, me: Stand, other: Stand): Act => {
  const reach = ([wrist, hold, elbow, points, palm]: Reach): Reach => {
    const there = own(wrist, me, other);
    if (palm || !wrist.startsWith('@')) return [there, hold, elbow, points, palm];
    // a hand on somebody lies on the body
    const [, up] = place(wrist.slice(1));
    const middle = place(own(`@0,${up},0`, me, other));
    return [there, hold, elbow, points, plus(middle, place(there), -1).join(',')];
  };
  return { ...act, right: reach(act.right), left: reach(act.left) };
};

const flipped = (half: Half): Half => {
  const [ahead, up, left] = place(half.at ?? '0,0,0');
  return {
    ...half,
    act: {
      ...mirroredAct({ ...half.act, right: plain(half.act.right), left: plain(half.act.left) }),
      right: marked(half.act.left),
      left: marked(half.act.right),
    },
    at: `${ahead},${up},${-left}`,
    heading: -(half.heading ?? 0),
  };
};
const plain = ([wrist, ...more]: Reach): Reach => [wrist.replace('@', ''), ...more];
const marked = (reach: Reach): Reach => {
  const turn = (text: string): string => {
    const [ahead, up, left] = place(text.replace('@', ''));
    return `${text.startsWith('@') ? '@' : ''}${ahead},${up},${-left}`;
  };
  const [wrist, hold, elbow, points, palm] = reach;
  return [turn(wrist), hold, elbow && turn(elbow), points && turn(points), palm && turn(palm)];
};

/** `his.left` is his left arm, `his.leftHand` the hand alone, `hers` all that isn't named. */
const inOrder = (
  order: string,
  drawn: readonly (readonly [Layers, Pose])[],
  mirror: boolean,
  hands = '',
): string => {
  const words = order.split(' ');
  const layerOf = (who: number, part: string): LayerName => {
    const left = part.startsWith('left') !== mirror;
    const back = drawn[who]?.[1].view === 'back';
    const slot = left === back ? 0 : 1;
    if (part.endsWith('Hand')) return `hand${slot}`;
    if (part.endsWith('Fingers')) return `fingers${slot}`;
    if (part.endsWith('Fore')) return `forearm${slot}`;
    if (part.endsWith('Leg')) return `leg${slot}`;
    if (/^(left|right)$/.test(part)) return `arm${slot}`;
    return part as LayerName;
  };
  const named = words
    .filter(word => word.includes('.'))
    .map(word => {
      const [whose, part = ''] = word.split('.');
      const who = whose === 'his' ? 0 : 1;
      return [who, layerOf(who, part)] as const;
    });
  return words
    .map(word => {
      if (word === 'hands') return hands;
      const [whose, part] = word.split('.');
      const who = whose === 'his' ? 0 : 1;
      const [layers, pose] = drawn[who] as readonly [Layers, Pose];
      if (part) return layered(layers, [layerOf(who, part)]);
      const taken = named.filter(([other]) => other === who).map(([, name]) => name);
      return layered(
        layers,
        (pose.order ?? []).filter(
          name =>
            !taken.includes(name) &&
            !taken.includes(name.replace('forearm', 'arm').replace('thigh', 'leg') as LayerName),
        ),
      );
    })
    .join('');
};

/** Seen from another side, whoever is much nearer lies over the other one. */
const nearestLast = (order: string, shots: readonly Shot[]): string => {
  const [his = 0, hers = 0] = shots.map(({ aside, size = 1 }) => (aside?.[2] ?? 0) * size);
  const words = order.split(' ');
  const swap = words.indexOf('his') < words.indexOf('hers') ? his - hers > 1 : hers - his > 1;
  const other = { his: 'hers', hers: 'his' } as Readonly<Record<string, string>>;
  return swap ? words.map(word => other[word] ?? word).join(' ') : order;
};

/** Two arms end in one drawing of both hands. */
const join = (
  [pair, one, other]: NonNullable<Couple['joined']>,
  who: readonly Person[],
  poses: Pose[],
  mirror: boolean,
): string => {
  const holder = (arm: string): Holder & { index: number } => {
    const [whose, part] = arm.split('.');
    const index = whose === 'his' ? 0 : 1;
    const pose = poses[index] as Pose;
    const left = (part === 'left') !== mirror;
    return { who: who[index] as Person, pose, side: left === (pose.view === 'back') ? -1 : 1, index };
  };
  const [first, second] = [holder(one), holder(other)];
  const { joints, angle } = first.side < 0 ? first.pose.left : first.pose.right;
  const held = handInHand(pair, first, second, joints?.[2] ?? [0, 0], angle);
  [poses[first.index], poses[second.index]] = held.poses;
  return held.hands;
};

/** What the hands of one do to the clothes of the other: folds, and the shadow of an arm that lies over them. */
const touches = (
  { order, ...couple }: Couple,
  index: 0 | 1,
  who: readonly Person[],
  poses: readonly Pose[],
  mirror: boolean,
): Touched[] => {
  const [me, other] = index ? (['hers', 'his'] as const) : (['his', 'hers'] as const);
  const words = order.split(' ');
  const pose = poses[index] as Pose;
  return (['left', 'right'] as const)
    .filter(
      arm => couple[me].act[arm][0].startsWith('@') && words.indexOf(`${me}.${arm}`) > words.indexOf(other),
    )
    .map(arm => {
      const left = (arm === 'left') !== mirror;
      return touchOf(pose, (who[index] as Person).outfit, left === (pose.view === 'back') ? -1 : 1);
    });
};

/** A couple by its name, or one that a picture makes for itself. */
export const together = (name: CoupleName | Couple, ask: Both): Drawing => {
  const { at, height, moods = [], looks = [], wearing: clothes = [] } = ask;
  const who = ask.who.map((each, index): Person => {
    const occasion = clothes[index];
    return occasion ? wearing(people[each], occasion) : people[each];
  });
  const couple = typeof name === 'string' ? couples[name] : name;
  const mirror = ask.facing === 'right';
  const halves = [couple.his, couple.hers].map(half => (mirror ? flipped(half) : half));
  const from = (ask.from ?? couple.from) * (mirror ? -1 : 1);
  const camera = { from, above: ask.above ?? couple.above ?? 8 };
  const builds = who.map(each => each.build((height * (each.tall / (who[0] as Person).tall)) / tall(each)));
  const first = unitOf(builds[0] as (typeof builds)[0]);
  const stands = halves.map(
    ({ at: spot = '0,0,0', heading = 0 }, index): Stand => ({
      spot: place(spot),
      heading,
      size: unitOf(builds[index] as (typeof builds)[0]) / first,
    }),
  );
  const shots = stands.map(({ spot, heading, size }, index): Shot => {
    const [right, up, near] = seenBy(camera)(spot);
    return {
      at,
      unit: unitOf(builds[index] as (typeof builds)[0]),
      from: camera.from + heading,
      above: camera.above,
      lens: ask.lens,
      aside: [right / size, up / size, near / size],
      size,
    };
  });
  const poses = halves.map((half, index): Pose => {
    const [me, other] = [stands[index] as Stand, stands[1 - index] as Stand];
    const build = builds[index] as (typeof builds)[0];
    const mood: Expression = {
      ...feel(moods[index] ?? half.feels ?? {}, (who[index] as Person).rest),
      ...half.mood,
    };
    const pose = posed(touching(half.act, me, other), build, shots[index] as Shot, mood);
    const look = { ...pose.head.look, ...looks[index] };
    const gaze = [mood.gaze[0] - look.yaw / 50, mood.gaze[1] - look.pitch / 34] as const;
    const wind = (half.cloth?.wind ?? 0) * (mirror ? -1 : 1);
    const head = { ...pose.head, look: { wind: wind * 50, ...look }, mood: { ...mood, gaze } };
    return { ...pose, ...half.cloth, wind, head, bottom: ask.bottom };
  });
  const hands = couple.joined && join(couple.joined, who, poses, mirror);
  const drawn = poses.map((pose, index) => {
    const touched = touches(couple, index ? 0 : 1, who, poses, mirror);
    const somebody = who[index] as Person;
    return [touched.length ? drawFigure(somebody, pose, touched) : drawFigure(somebody, pose), pose] as const;
  });
  const bones = process.env.BONES ? drawn.map(([layers, pose]) => drawBones(layers, pose)).join('') : '';
  drawFor((builds[0] as (typeof builds)[0]).head);
  const sets = halves.map(({ things = [] }, index) => drawBlocks(things, shots[index] as Shot, mirror));
  drawFor();
  const figures = inOrder(nearestLast(couple.order, shots), drawn, mirror, hands) + bones;
  const whole =
    ask.furniture === false
      ? figures
      : sets.map(([behind]) => behind).join('') + figures + sets.map(([, , over]) => over).join('');
  return lit(whole, ask.light, height / 1100);
};
