/** One parametric figure for the whole cast: standing, as a bust or the head alone. */
import type { Drawing } from '#art/picture';
import { accessories } from './accessories';
import { arm, neck, type Pose, poses, turnBody } from './body';
import { cast, type PersonName } from './cast';
import { backOf, behind, type Outfit, onBody, onShoulders, sleeve } from './clothes';
import { shift } from './draw';
import { brows, type Expression, eyelids, eyes, face, skinShadow, turnHead } from './face';
import { hair, hairShadow } from './hair';
import { fromBehind, type Hairstyle } from './hairstyle';
import { hairstyles } from './hairstyles';
import { drape, ground, legs } from './legs';
import type { Look } from './look';
import { props } from './props';

export type { Pose } from './body';
export type { PersonName } from './cast';
export type { Expression } from './face';

export interface PersonOptions {
  expression?: Expression;
  /** One of the person's outfits by name (see the cast); the usual one without it. */
  clothes?: string;
  pose?: Pose;
  view?: 'front' | 'left' | 'right' | 'back';
}

const turns = { front: 0.12, left: -0.85, right: 0.85, back: 0 };

const outfitOf = (look: Look, clothes = Object.keys(look.clothes)[0] ?? ''): Outfit => {
  const outfit = look.clothes[clothes];
  if (!outfit) throw new Error(`No clothes "${clothes}", only ${Object.keys(look.clothes).join(', ')}`);
  return outfit;
};

/** The figure in layers from back to front: the middle of the face at 0,0, the feet at y 2100. */
export const layers = (name: PersonName, options: PersonOptions = {}) => {
  const { expression = 'neutral', view = 'front', clothes, pose } = options;
  const look: Look = cast[name];
  const { build, colours, face: features } = look;
  const outfit = outfitOf(look, clothes);
  const style: Hairstyle = hairstyles[look.hair];
  const turn = turns[view];
  const head = (drawing: Drawing) => shift(turnHead(drawing, turn), turn * 12, 0);
  const body = (drawing: Drawing) => turnBody(drawing, turn);
  const stance = pose ?? look.pose ?? 'stand';
  const [left, right] = poses[stance];
  const worn = (drawing: Drawing) => body(drape(drawing, stance));
  const held = look.holds && stance === 'hold' ? body(props[look.holds]()) : '';
  const cloth = sleeve(outfit);
  const arms = body(arm(build, left, -1, features.skin, cloth) + arm(build, right, 1, features.skin, cloth));
  const legwear = legs(build, outfit.trousers, outfit.shoes, stance);
  if (view === 'back')
    return {
      hairBack: '',
      cloak: '',
      legs: legwear,
      body: neck(build, features.skin) + arms + backOf(build, outfit),
      shoulders: '',
      tail: '',
      face: '',
      eyelids: '',
      hairFront: hair(fromBehind(style), colours),
    };
  const onHead = outfit.wears ?? look.wears ?? [];
  return {
    hairBack: head(hair(style.back, colours)),
    cloak: worn(behind(build, outfit)),
    legs: body(legwear),
    body: worn(neck(build, features.skin) + onBody(build, outfit)) + held + arms,
    shoulders: worn(onShoulders(build, outfit)),
    tail: style.tail ? head(hair(style.tail, colours)) : '',
    face: head(
      face(features, expression, hairShadow(style.front, skinShadow(features.skin))) +
        eyes(features, expression),
    ),
    eyelids: head(eyelids(features)),
    hairFront: head(
      hair(style.front, colours) +
        brows(features, expression) +
        onHead.map(accessory => accessories[accessory]()).join(''),
    ),
  };
};

/** The middle of the feet at 0,0; an adult who stands is 1500 tall, one who sits 1224. */
export const person = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const { eyelids, ...part } = layers(name, options);
  const look: Look = cast[name];
  const size = 0.656 * (look.height ?? 1);
  const soles = ground(options.pose ?? look.pose ?? 'stand');
  return `<g transform="scale(${size}) translate(0 ${-soles})">${Object.values(part).join('')}</g>`;
};

/** Head and chest around the middle of a face 300 high. */
export const bust = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const part = layers(name, options);
  return part.hairBack + part.cloak + part.body + part.shoulders + part.tail + part.face + part.hairFront;
};

/** Just the head, in the same scale. */
export const head = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const part = layers(name, options);
  return part.hairBack + part.face + part.hairFront;
};
