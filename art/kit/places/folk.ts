/** People from the cast who belong to a place, in its centimetres. */
import type { Drawing } from '#art/picture';
import { type PersonName, type PersonOptions, person } from '../figure/person';

/** An adult is 168 tall; the feet at 0, 0. */
export const folk = (name: PersonName, options: PersonOptions = {}): Drawing =>
  `<g transform="scale(.112)">${person(name, options)}</g>`;
