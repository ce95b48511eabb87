/** One parametric figure for the whole cast: standing, as a bust or the head alone. */
import { cast, type PersonName } from '#art/kit/figure/cast/cast';
import type { Look, Pose } from '#art/kit/figure/cast/look';
import { type Accessory, accessories, onTheSide } from '#art/kit/figure/clothes/accessories';
import type { Outfit } from '#art/kit/figure/clothes/clothes';
import { hair, hairShadow } from '#art/kit/figure/hair/hair';
import { fromBehind, type Hairstyle } from '#art/kit/figure/hair/hairstyle';
import { hairstyles } from '#art/kit/figure/hair/hairstyles';
import { cutFromTheSide } from '#art/kit/figure/hair/side';
import type { Drawing } from '#art/picture';
import { acting, footing, isAct } from './acting';
import { type Act, acts } from './acts';
import { aged } from './age';
import type { Touches } from './arms';
import { flip, inWind, nod, shift } from './draw';
import {
  brows,
  type Expression,
  eyeLine,
  eyelids,
  eyes,
  face,
  type Gaze,
  skinShadow,
  turnHead,
} from './face';
import { ground } from './legs';
import { tiltOf } from './poses';
import { sideFace } from './profile';
import { turnedAway, upright } from './upright';

export type { PersonName } from '#art/kit/figure/cast/cast';
export type { Pose } from '#art/kit/figure/cast/look';
export type { Expression } from './face';

export interface PersonOptions {
  expression?: Expression;
  /** One of the person's outfits by name (see the cast); the usual one without it. */
  clothes?: string;
  pose?: Pose;
  /** `left` and `right` are half turned; `west` and `east` are the sides, for two who look at each other. */
  view?: 'front' | 'left' | 'right' | 'back' | 'west' | 'east';
  /** Where the eyes look; without it to the reader, or to the side that the head is turned to. */
  gaze?: Gaze;
  /** Tilts the head to the reader's right, in degrees. */
  tilt?: number;
  /** What the hands do in place of the pose. */
  touches?: Touches;
}

const turns = { front: 0.4, left: -0.85, right: 0.85, back: 0, west: 0, east: 0 };
const aside = {
  front: undefined,
  left: [-6, 0],
  right: [6, 0],
  back: undefined,
  west: undefined,
  east: undefined,
} as const;

const outfitOf = (look: Look, clothes = Object.keys(look.clothes)[0] ?? ''): Outfit => {
  const outfit = look.clothes[clothes];
  if (!outfit) throw new Error(`No clothes "${clothes}", only ${Object.keys(look.clothes).join(', ')}`);
  return outfit;
};

const isSide = (view?: string): boolean => view === 'west' || view === 'east';
/** Who stands is drawn joint by joint only from the side. */
const actOf = (pose: Pose, view?: string): Act | undefined =>
  isAct(pose) ? acts[pose] : isSide(view) ? acts.aside : undefined;
const standing = (pose: Pose) => (isAct(pose) ? 'stand' : pose);

/** Glasses sit where the eyes are. */
const worn = (accessory: Accessory, eyes: number): Drawing =>
  shift(accessories[accessory](), 0, /glasses/.test(accessory) ? eyes - 32 : 0);

/** All layers in their order, for whoever has not got them all. */
const bare = {
  hairBack: '',
  cloak: '',
  legs: '',
  body: '',
  arms: '',
  shoulders: '',
  tail: '',
  face: '',
  eyelids: '',
  hairFront: '',
};

/** The figure in layers from back to front: the middle of the face at 0,0, the feet of who stands at y 2000. */
export const layers = (name: PersonName, options: PersonOptions = {}) => {
  const { expression = 'neutral', view = 'front', clothes, touches } = options;
  const look: Look = cast[name];
  const { build, colours } = look;
  const features = aged(look.face);
  const outfit = outfitOf(look, clothes);
  const style: Hairstyle = hairstyles[look.hair];
  const pose = options.pose ?? look.pose ?? 'stand';
  const act = actOf(pose, view);
  const onHead = outfit.wears ?? look.wears ?? [];
  if (view === 'back')
    return {
      ...bare,
      ...turnedAway(look, outfit, standing(pose), touches),
      hairFront:
        hair(fromBehind(style), colours) + (onHead.includes('headset') ? accessories.headsetBack() : ''),
    };
  const turn = view === 'front' ? (look.carriage?.turn ?? turns.front) : turns[view];
  const facing = view === 'left' || view === 'west' ? -1 : 1;
  const { cloak, legs, body, arms, shoulders } = act
    ? acting(act, build, outfit, features.skin, facing, touches)
    : upright(look, outfit, standing(pose), turn, touches);
  const head = (drawing: Drawing) =>
    nod(
      shift(turnHead(drawing, turn), turn * 12, 0),
      (options.tilt ?? (isAct(pose) ? 0 : tiltOf(pose) + (look.carriage?.tilt ?? 0))) +
        (act?.nod ?? 0) * facing,
      build.head,
    );
  const blown = (drawing: Drawing) => (act?.wind ? inWind(drawing, act.wind * facing) : drawing);
  if (isSide(view)) {
    const turned = (drawing: Drawing) => (facing === 1 ? drawing : flip(drawing));
    return {
      ...bare,
      cloak,
      legs,
      body,
      arms,
      shoulders,
      face: head(turned(sideFace(features, expression))),
      hairFront: head(
        turned(
          hair(cutFromTheSide(look.hair), colours) +
            onHead.map(accessory => onTheSide[accessory]?.(facing) ?? '').join(''),
        ),
      ),
    };
  }
  return {
    hairBack: head(blown(hair(style.back, colours, 'behind'))),
    cloak,
    legs,
    body,
    arms,
    shoulders,
    tail: style.tail ? head(blown(hair(style.tail, colours))) : '',
    face: head(
      face(features, expression, hairShadow(style.front, skinShadow(features.skin))) +
        eyes(features, expression, [turn * -6, 0], options.gaze ?? aside[view]),
    ),
    eyelids: head(eyelids(features)),
    hairFront: head(
      blown(hair(style.front, colours)) +
        brows(features, expression) +
        onHead.map(accessory => worn(accessory, eyeLine(features))).join(''),
    ),
  };
};

/** The middle of the feet at 0,0; an adult who stands is 1500 tall, one who sits 1224. */
export const person = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const { eyelids, ...part } = layers(name, options);
  const look: Look = cast[name];
  const size = 0.686 * (look.height ?? 1);
  const pose = options.pose ?? look.pose ?? 'stand';
  const act = actOf(pose, options.view);
  const [x, y] = act ? footing(act) : [0, ground(standing(pose))];
  const isLeft = options.view === 'left' || options.view === 'west';
  return `<g transform="scale(${size}) translate(${isLeft ? x : -x} ${-y})">${Object.values(part).join('')}</g>`;
};

/** The same around the middle of a face 300 high, for somebody near; whoever is at a desk or in bed ends there. */
export const bust = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const { eyelids, ...part } = layers(name, options);
  const legs = options.pose === 'type' || options.pose === 'phone' ? '' : part.legs;
  return Object.values({ ...part, legs }).join('');
};

/** The same in two parts: somebody else may come between the body and the arms. */
export const openArms = (name: PersonName, options: PersonOptions = {}): [body: Drawing, arms: Drawing] => {
  const { eyelids, arms, ...part } = layers(name, options);
  return [Object.values(part).join(''), arms];
};

/** Just the head, in the same scale. */
export const head = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const part = layers(name, options);
  return part.hairBack + part.face + part.hairFront;
};
