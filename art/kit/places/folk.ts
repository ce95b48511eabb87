/** People from the cast who belong to a place, in its centimetres. */
import { type PersonName, type PersonOptions, person } from '#art/kit/figure/person';
import type { Drawing } from '#art/picture';

/** An adult is 168 tall; the feet at 0, 0. */
export const folk = (name: PersonName, options: PersonOptions = {}): Drawing =>
  `<g transform="scale(.112)">${person(name, options)}</g>`;
