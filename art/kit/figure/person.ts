/** One parametric figure for the whole cast: standing, as a bust or the head alone. */
import type { Drawing } from '#art/picture';
import { accessories } from './accessories';
import { arm, legs, neck, type Pose, poses } from './body';
import { cast, type Look, type PersonName } from './cast';
import { behind, type Outfit, onBody, onShoulders, sleeve } from './clothes';
import { brows, type Expression, eyes, face, skinShadow, turnHead } from './face';
import { hair, hairShadow } from './hair';
import { type Hairstyle, hairstyles } from './hairstyles';

export type { Pose } from './body';
export type { PersonName } from './cast';
export type { Expression } from './face';

export interface PersonOptions {
  expression?: Expression;
  /** One of the person's outfits by name; the usual one without it. */
  clothes?: string;
  pose?: Pose;
  view?: 'front' | 'left' | 'right' | 'back';
}

const turns = { front: 0, left: -0.85, right: 0.85, back: 0 };

const outfitOf = (look: Look, clothes?: string): Outfit => {
  const outfit = (clothes && look.clothes[clothes]) || Object.values(look.clothes)[0];
  if (!outfit) throw new Error('A person without clothes');
  return outfit;
};

const headParts = (look: Look, { expression = 'neutral', view = 'front', clothes }: PersonOptions) => {
  const style: Hairstyle = hairstyles[look.hair];
  const turn = turns[view];
  return {
    hairBack: turnHead(hair(style.back, look.colours), turn),
    tail: style.tail ? hair(style.tail, look.colours) : '',
    face: turnHead(
      face(look.face, expression, hairShadow(style.front, skinShadow(look.face.skin))) +
        eyes(look.face, expression),
      turn,
    ),
    hairFront: turnHead(
      hair(style.front, look.colours) +
        brows(look.face, expression) +
        (outfitOf(look, clothes).wears ?? look.wears ?? []).map(name => accessories[name]()).join(''),
      turn,
    ),
  };
};

/** Everything around the origin in the middle of the face, feet at y 2100. */
const figure = (name: PersonName, options: PersonOptions, whole: boolean): Drawing => {
  const look: Look = cast[name];
  const outfit = outfitOf(look, options.clothes);
  const { build } = look;
  const [left, right] = poses[options.pose ?? 'stand'];
  const parts = headParts(look, options);
  const cloth = sleeve(outfit);
  return (
    parts.hairBack +
    behind(build, outfit) +
    (whole ? legs(build, outfit.trousers, outfit.shoes) : '') +
    neck(build, look.face.skin) +
    onBody(build, outfit) +
    arm(build, left as never, -1, look.face.skin, cloth) +
    arm(build, right as never, 1, look.face.skin, cloth) +
    onShoulders(build, outfit) +
    parts.tail +
    parts.face +
    parts.hairFront
  );
};

/** Standing with the middle of the feet at 0,0; an adult is 1500 tall. */
export const person = (name: PersonName, options: PersonOptions = {}): Drawing =>
  `<g transform="scale(0.656) translate(0 -2100)">${figure(name, options, true)}</g>`;

/** Head and chest around the middle of a face 300 high. */
export const bust = (name: PersonName, options: PersonOptions = {}): Drawing => figure(name, options, false);

/** Just the head, in the same scale. */
export const head = (name: PersonName, options: PersonOptions = {}): Drawing => {
  const parts = headParts(cast[name], options);
  return parts.hairBack + parts.face + parts.hairFront;
};
