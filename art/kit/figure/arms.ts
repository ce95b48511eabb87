/** Arms in their sleeves, each grown out of its shoulder, with a hand at the end. */
import { type Hand, palm } from '#art/kit/hands/palms';
import type { Drawing } from '#art/picture';
import { type Build, slope } from './body';
import { away, bend, drawn, edge, flip, line, type Point, shade, shape, through, unit } from './draw';
import { skinShadow } from './face';
import { type Girth, type Joints, type Limb, limb } from './limb';

export interface Sleeve {
  colour: string;
  /** How far the cloth stands off the arm. */
  loose: number;
  /** Share of the forearm that it covers; 0 ends above the elbow. */
  length: number;
  cuff?: string;
}

export interface Arm {
  joints: Joints;
  hand: Hand;
  /** Where its outline leaves the slope of the shoulder, and the armpit. */
  root: Limb['root'];
  /** Turns the hand at its wrist, in degrees; outwards with more than 0. */
  turn?: number;
  /** The hand of the other arm: for one that reaches across, so that its thumb is up. */
  isMirrored?: boolean;
}

/** Where a hand goes in the figure's own measures, whatever the pose does with it. */
export interface Touch {
  to: Point;
  hand?: Hand;
  turn?: number;
  /** The elbow points up, or inwards. */
  isLifted?: true;
}

/** On the reader's left and right; from the side the far one and the near one. */
export type Touches = readonly [Touch | undefined, Touch?];

const [UPPER, LOWER] = [300, 252];

/** How an arm bends to bring its hand to a place; one that is too far away stretches it. */
export const bentTo = (shoulder: Point, { to, isLifted }: Touch): Joints => {
  const distance = Math.hypot(to[0] - shoulder[0], to[1] - shoulder[1]);
  const share = Math.min(1, (UPPER ** 2 - LOWER ** 2 + distance ** 2) / (2 * distance * UPPER));
  const along = distance > UPPER + LOWER ? (distance * UPPER) / (UPPER + LOWER) : UPPER * share;
  const [dx, dy] = unit(shoulder, to);
  const aside = UPPER * Math.sqrt(1 - share ** 2) * (isLifted ? -1 : 1) * (dx < 0 ? -1 : 1);
  return [shoulder, away(shoulder, [[dx, dy], along], [[-dy, dx], aside]), to];
};

const bare = (arm: number): Girth => [arm * 0.54, arm * 0.5, arm * 0.38, arm * 0.42, arm * 0.27];
const clothed = (arm: number, loose: number): Girth => [
  arm * 0.54 + loose * 0.2,
  arm * 0.52 + loose * 0.4,
  arm * 0.42 + loose * 0.5,
  arm * 0.44 + loose * 0.6,
  arm * 0.32 + loose * 0.5,
];

/** Ends above the elbow, a little wider than the arm. */
const short = (arm: number, loose: number): Girth => {
  const half = arm * 0.5 + loose * 0.4;
  return [arm * 0.54 + loose * 0.2, half, half, half + 2, half + 4];
};

/** Where the joint of the arm on the reader's right is. */
export const shoulderOf = (build: Build): Point => [build.shoulder - build.arm * 0.6, 304];

/**
 * How an arm grows out of the body: from the slope of the shoulder, back into the armpit. It is told where the elbow
 * is and what became of the places of the upright body.
 */
export const rootOf = (build: Build, elbow: Point, moved: (place: Point) => Point): Limb['root'] => {
  const shoulder = shoulderOf(build);
  const joint = moved(shoulder);
  const [x, y] = unit(joint, elbow);
  const isRaised = y < 0.4 && x > 0;
  const armpit = away(joint, [unit([0, 0], [x - y * 0.4, y + x * 0.4]), 84]);
  const [, , before = joint, edge = joint] = slope(build);
  const up = unit(edge, before);
  const round = away(shoulder, [[1, 0], build.arm * 0.46], [[0, -1], build.arm * 0.36]);
  const start = away(edge, [up, isRaised ? 40 : 12]);
  return [
    [away(start, [up, 5], [[0, 1], 6]), start, start, ...(isRaised ? [] : [edge, round])].map(moved),
    [Math.min(armpit[0], joint[0] - build.arm * (isRaised ? 0.1 : 0.3)), armpit[1]],
  ];
};

/** As far as the cloth reaches. */
const inCloth = ([shoulder, elbow, wrist]: Joints, { length }: Sleeve, hand: Hand): Joints => {
  if (length > 0)
    return [
      shoulder,
      elbow,
      hand === 'pocket' ? wrist : away(wrist, [unit(elbow, wrist), (length - 1) * 260]),
    ];
  const upTo = (share: number): Point => [
    shoulder[0] + (elbow[0] - shoulder[0]) * share,
    shoulder[1] + (elbow[1] - shoulder[1]) * share,
  ];
  return [shoulder, upTo(0.5), upTo(0.68)];
};

/** `side` 1 is the arm on the reader's right; the joints are given as if it always were. */
export const arm = (
  build: Build,
  { joints, hand, turn = 0, root, isMirrored }: Arm,
  side: 1 | -1,
  skin: string,
  sleeve: Sleeve,
) => {
  const [shoulder, elbow, wrist] = joints;
  const width = build.arm;
  const cloth = inCloth(joints, sleeve, hand);
  const girth = (sleeve.length > 0 ? clothed : short)(width, sleeve.loose);
  const below = away(shoulder, [unit(shoulder, elbow), 60]);
  const skinned: Limb = {
    joints: [below, elbow, wrist],
    girth: bare(width),
    colour: skin,
    shadow: skinShadow(skin),
    light: side,
    root: [[below, below], below],
  };
  const dressed: Limb = {
    joints: cloth,
    girth,
    colour: sleeve.colour,
    light: side,
    root,
    folds: sleeve.length > 0,
  };
  const [dx, dy] = unit(elbow, wrist);
  const angle = Math.atan2(-dx, dy) - (turn * Math.PI) / 180;
  const [sin, cos] = [Math.sin(angle) * (0.7 + width / 200), Math.cos(angle) * (0.7 + width / 200)];
  const drawing =
    (sleeve.length === 0 ? limb(skinned) : '') +
    limb(dressed) +
    bend(isMirrored ? flip(palm(hand, skin)) : palm(hand, skin), (x, y) => [
      wrist[0] + x * cos - y * sin,
      wrist[1] + x * sin + y * cos,
    ]) +
    (hand === 'pocket' ? slit(wrist, girth[4], sleeve.colour) : cuff(cloth, girth[4], sleeve));
  return side === 1 ? drawing : flip(drawing);
};

/** The pocket that a hand is in. */
const slit = ([x, y]: Point, half: number, colour: string): Drawing =>
  drawn(
    `M ${x - half - 16} ${y + 6} L ${x + half + 6} ${y - 16} L ${x + half + 9} ${y + 4} L ${x - half - 13} ${y + 26} Z`,
    colour,
    4.5,
  );

/** A band at the end of the sleeve, or just its hem; either lies over the wrist. */
const cuff = ([, elbow, end]: Joints, half: number, { cuff, colour }: Sleeve): Drawing => {
  const [x, y] = unit(elbow, end);
  const around = (down: number, out: number) =>
    [-out, 0, out].map(place => away(end, [[x, y], place ? down : down + 5], [[y, -x], place]));
  const band = (top: number, low: number, out: number) =>
    `${through(around(top, out))} ${through(around(low, out).reverse(), 'L')} Z`;
  if (cuff) return line(band(-20, 6, half), edge(cuff), 9) + shape(band(-20, 6, half), cuff);
  return (
    shape(band(-26, 0, half - 1), colour) +
    line(through(around(0, half + 2)), edge(colour), 5) +
    line(through(around(-17, half - 2)), shade(colour, 0.35), 4)
  );
};
