/** People from the cast who belong to a place, in its centimetres. */
import { type Acting, type PersonName, person } from '#art/kit/people/person';
import type { Drawing } from '#art/picture';

/** The feet at 0, 0. */
export const folk = (name: PersonName, acting: Acting = {}): Drawing =>
  // places are shown up to three times as large
  `<g transform="scale(.4)">${person(name, { ...acting, at: [0, 0], metre: 236, furniture: false })}</g>`;
