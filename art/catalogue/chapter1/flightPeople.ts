/** Who flies and runs through the city of eternal night, and over which roofs. */

import { oldRoof } from '#art/kit/outdoors/houses';
import type { PersonName } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at } from '#art/kit/shapes';
import { moonlit, near, type Stand } from '#art/kit/stands';
import { angel, hooded, mantle } from '#art/kit/things/fantasy';
import type { Drawing } from '#art/picture';

export const city = scenery('gameCity', 'night');
export const varen = (stand: Stand): Drawing => near('varen', { clothes: 'game', ...stand });

export const angelOf = (name: PersonName, { x, y, scale = 1, ...stand }: Stand): Drawing =>
  at(x, y, angel() + near(name, { ...stand, x: 0, y: 0 }) + mantle(), scale);
export const hunter = (
  name: PersonName,
  cloth: string,
  { x, y, scale = 1, turn = 0, ...stand }: Stand,
): Drawing => at(x, y, hooded(near(name, { light: moonlit, ...stand, x: 0, y: 0 }), cloth), scale, turn);

/** A roof so near that its tiles can be counted; its ridge at 0. */
export const nearRoof = (width: number): Drawing =>
  `<g transform="translate(0 ${width * 0.24})">${oldRoof(width, width * 0.24, '#3a3278', '#d98a6a')}</g>`;
