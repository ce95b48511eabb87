/** How somebody stands in the dialogue box: from the head to the thighs, in parts that can breathe and blink. */
import { type Drawing, uid } from '#art/picture';
import { beforeChest, layered, onFace } from './body/stack';
import { people } from './cast/cast';
import type { Person } from './cast/person';
import { inside } from './draw/paint';
import type { Point } from './draw/points';
import type { Expression } from './head/expression';
import { feel } from './head/moods';
import { type Acting, inHand, inPalm, layersOf, type PersonName } from './person';
import { tall } from './posing';
import type { StanceName } from './stances/flat';

/** The slot of a portrait in the dialogue box. */
export const SLOT = { width: 750, height: 1350 };
/** The place of the face's middle in the slot; a portrait is drawn around that point and then made larger. */
export const FACE = { x: 375, y: 300 };
export const SCALE = 1.2;
/** From the chin to the crown with the hair. */
const HEAD = 285;
/** For the longest phones, which show more of the clothes. */
const BOTTOM = 1130;

/** The right one, which does something. */
interface Arm {
  arm: Drawing;
  /** Once more, if it lies on the face. */
  hand: Drawing;
}

/** From back to front. */
export interface PortraitParts {
  /** What hangs behind the body. */
  cloak: Drawing;
  hair: Drawing;
  body: Drawing;
  /** Only of somebody who has other gestures; otherwise it belongs to the body. */
  arm: Drawing;
  face: Drawing;
  fringe: Drawing;
  /** As far as they show through the fringe. */
  brows: Drawing;
  /** Glasses, hats. */
  worn: Drawing;
  hand: Drawing;
  /** Shut eyes over the face, for a blink. */
  lids: () => Drawing;
  /** What a mood lays over the face and, for the brows, over the fringe. */
  felt: (mood: Partial<Expression>) => { face: Drawing; brows: Drawing };
  /** The same arm in other stances. */
  others: readonly (Arm & { stance: StanceName })[];
  /** Where all these arms hang. */
  shoulder: Point;
}

/** The face at rest hears jokes and insults: it keeps its character, but neither laughs nor shouts. */
const listening = (rest: Expression): Expression => ({
  ...rest,
  open: Math.max(rest.open, 0.74),
  squint: Math.min(rest.squint, 0.4),
  gape: 0,
  teeth: 0,
  smile: Math.min(0.6, Math.max(-0.5, rest.smile * 0.7)),
  frown: rest.frown * 0.6,
  brow: rest.brow * 0.6,
  blush: Math.min(0.45, rest.blush),
});

export const portraitParts = (
  name: PersonName,
  { mood, ...acting }: Acting,
  stances: readonly StanceName[] = [],
): PortraitParts => {
  const who: Person = people[name];
  const height = HEAD * 0.93 * tall(who);
  const standing = (arm?: StanceName): ReturnType<typeof layersOf> =>
    layersOf(name, {
      ...acting,
      arm,
      mood: mood ? feel(mood, who.rest) : listening(who.rest),
      at: [0, height - HEAD * 0.56],
      height,
      bottom: BOTTOM,
    });
  const atRest = standing();
  const { layers, pose } = atRest;
  const right = acting.facing === 'right' ? 0 : 1;
  const shoulder = layers.joints.arms[right][0];
  const [x, y] = shoulder;
  const reach = pose.build.head * 0.42;
  /** A wide collar lies over the arm's upper end. */
  const flap = inside(
    `M${x - reach} ${y - reach}L${x + reach} ${y - reach}L${x + reach} ${y + reach}L${x - reach} ${y + reach}Z`,
    layers.collar,
  );
  const armOf = ({ layers, pose }: typeof atRest): Arm => ({
    arm: layers.arms[right] + flap,
    hand: onFace.includes((right ? pose.right : pose.left).hold) ? layers.hands[right] : '',
  });
  const { arm, hand } = armOf(atRest);
  const holds = acting.stance === 'holding' && who.holds;
  const still = ([0, 1] as const).filter(side => stances.length === 0 || side !== right);
  const crossed = beforeChest(layers, pose).filter(side => still.includes(side));
  return {
    cloak: layers.train,
    hair: layers.hair,
    body: holds
      ? layered(
          layers,
          inHand(pose).filter(layer => !/hair|train|head/.test(layer)),
          inPalm(pose, holds),
        )
      : layered(layers, [
          ...(['behind', 'seat', 'leg0', 'leg1', 'neck', 'top', 'skirt'] as const),
          ...still.map(side => `arm${side}` as const),
          'collar',
          ...crossed.map(side => `forearm${side}` as const),
        ]),
    arm: stances.length ? arm : '',
    face: layers.face,
    fringe: layers.fringe,
    brows: layers.brows,
    worn: layers.worn,
    hand,
    lids: () => layers.lids,
    felt: layers.felt,
    others: stances.map(stance => ({ stance, ...armOf(standing(stance)) })),
    shoulder,
  };
};

export const portrait = (name: PersonName, acting: Acting = {}): Drawing => {
  const { lids, felt, others, shoulder, ...visible } = portraitParts(name, acting);
  return `<g transform="translate(${FACE.x} ${FACE.y}) scale(${SCALE})">${Object.values(visible).join('')}</g>`;
};

/** Strips of a torn picture, by how far they have slipped: their top edges and heights. */
const tears = [
  [
    28,
    [
      [120, 60],
      [560, 90],
      [1010, 70],
    ],
  ],
  [
    -32,
    [
      [330, 34],
      [800, 40],
    ],
  ],
] as const;

/** Somebody whose light runs out: thin, and torn sideways. */
export const flickering = (name: PersonName, acting: Acting = {}): Drawing => {
  const whole = uid('torn');
  const slipped = tears.map(([way, strips]) =>
    inside(
      strips.map(([y, tall]) => `M0 ${y}H${SLOT.width}V${y + tall}H0Z`).join(''),
      `<use href="#${whole}" transform="translate(${way} 0)"/>`,
      'opacity=".45"',
    ),
  );
  return `<g opacity=".5"><g id="${whole}">${portrait(name, acting)}</g></g>${slipped.join('')}`;
};

/** Somebody seen without being recognised. */
export const blurred = (name: PersonName, acting: Acting = {}): Drawing => {
  const blur = uid('blur');
  return `<filter id="${blur}"><feGaussianBlur stdDeviation="16"/></filter><g filter="url(#${blur})">${portrait(name, acting)}</g>`;
};

/** The heroine's own small picture beside her lines: where she looks, and where her face lies. */
export const OWN = {
  look: { yaw: 24, pitch: 3 },
  face: [130, 166],
  scale: 0.72,
  width: 260,
  height: 380,
} as const;

/** The same while her living picture is on its way. */
export const ownFace = (acting: Acting, eyesClosed: boolean): Drawing => {
  const parts = portraitParts('lira', { ...acting, look: OWN.look });
  const { lids, fringe, brows, worn, felt, others, shoulder, ...behind } = parts;
  return `<g transform="translate(${OWN.face.join(' ')}) scale(${OWN.scale})">${Object.values(behind).join('')}${eyesClosed ? lids() : ''}${fringe}${brows}${worn}</g>`;
};
