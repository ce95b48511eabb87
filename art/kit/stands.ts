/** How people stand in a panel. */
import { bust, layers, type PersonName, type PersonOptions, person } from '#art/kit/figure/person';
import type { Drawing } from '#art/picture';
import { solid } from './light';
import { type Grade, grade, mix, regrade, type Time } from './tone';

export interface Stand extends PersonOptions {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  /** The light of the place that falls on them. */
  light?: Grade;
}

const put = (drawing: Drawing, { x, y, scale = 1, turn = 0, light }: Stand): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${solid(light ? regrade(drawing, light) : drawing)}</g>`;

/** Head and chest; `x`, `y` is the middle of a face that is 300 high at scale 1. */
export const near = (name: PersonName, at: Stand): Drawing => put(bust(name, at), at);
/** The same with closed eyes. */
export const asleep = (name: PersonName, at: Stand): Drawing =>
  put(bust(name, at) + layers(name, at).eyelids, at);
/** From behind, but the face turned to somebody beside. */
export const lookingAside = (name: PersonName, at: Stand & { view: 'west' | 'east' }): Drawing => {
  const { face, hairFront } = layers(name, at);
  const { legs, body, arms, shoulders } = layers(name, { ...at, view: 'back' });
  return put(legs + body + arms + shoulders + face + hairFront, at);
};
/** The whole figure; `x`, `y` is between the feet, 1500 high at scale 1. */
export const far = (name: PersonName, at: Stand): Drawing => put(person(name, at), at);
/** Only the outline, in one colour. */
export const shadow = (name: PersonName, at: Stand, colour = '#1a1236'): Drawing =>
  put(
    regrade(person(name, at), () => colour),
    { ...at, light: undefined },
  );

export const indoors = (time: Time): Grade => grade(time, 'inside');
/** Moonlight on a face: the night's colours, but one can still read it. */
export const moonlit: Grade = colour => mix(colour, grade('night', 'outside')(colour), 0.42);

/** An outline with the moon behind it: nobody sees a face. */
export const backlit = (name: PersonName, at: Stand, rim = '#a9c0ff', dark = '#15112e'): Drawing =>
  shadow(name, { ...at, x: at.x - 7 * (at.scale ?? 1), y: at.y - 3 }, rim) + shadow(name, at, dark);

/** The blue of a screen on faces in a dark room. */
export const screenlit: Grade = colour => mix(mix(colour, '#3a3f98', 0.1), '#8fd8ff', 0.07);
/** Somebody one would rather not see: the face can be read, but it belongs to the dark. */
export const looming: Grade = colour => mix(colour, '#24123f', 0.7);
