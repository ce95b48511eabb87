/** Who meets on the street and in front of the tower in episode 1. */
import { handInSleeve } from '#art/kit/hands/grips';
import { place } from '#art/kit/places/place';
import { near, type Stand } from '#art/kit/stands';
import type { Drawing } from '#art/picture';

export const street = (width: number, height: number, x: number, zoom = 1.7): Drawing =>
  place('shoppingStreet', { width, height, time: 'day', at: [x, 760], zoom });

export const varen = (stand: Stand): Drawing => near('varen', { clothes: 'modern', ...stand });

export const lira = (stand: Stand): Drawing => near('lira', stand);

/** His sleeve is the black one under the coat. */
export const hisHand = (grip: 'keys' | 'open'): Drawing => handInSleeve(grip, '#33262f');
