/** The training room at night: only screens are awake, and whoever sits before them. */
import { closeUp, type PersonName, type Portrait } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim } from '#art/kit/shapes';
import { chairBack } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

export const hall = (width: number, height: number, x = 1353, zoom = 1.8): Drawing =>
  `${place('trainingRoom', { width, height, time: 'night', at: [x, 860], zoom })}${dim(width, height, 0.2, '#141040')}`;

export const her = { light: 'screen' } as const;
/** The captain, as he trains. */
export const captain = { wearing: 'club', light: 'screen' } as const;

const chairs: Partial<Record<PersonName, string>> = { lira: '#ff7f6a', teoric: '#45b4e6', jory: '#ffc83a' };

/** Somebody in their own chair, as the screen sees them. */
export const seated = (who: PersonName, portrait: Portrait): Drawing => {
  const [x, y] = portrait.at;
  const chair = at(x, y + portrait.head * 0.1, chairBack(chairs[who] ?? '#8a7ac0'), portrait.head / 335);
  return chair + closeUp(who, { stance: 'atDesk', light: 'screen', ...portrait });
};
