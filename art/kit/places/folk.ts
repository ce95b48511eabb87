/** People from the cast who belong to a place, in its centimetres. */
import type { PersonName } from '#art/kit/people/person';
import { type Doing, figure } from '#art/kit/stands';
import type { Drawing } from '#art/picture';

/** An adult is 168 tall; the feet at 0, 0. */
export const folk = (name: PersonName, options: Doing = {}): Drawing =>
  // places are shown up to three times as large
  `<g transform="scale(.4)">${figure(name, options, 0.28)}</g>`;
