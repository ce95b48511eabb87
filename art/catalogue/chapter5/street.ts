/** Where he confesses: in the sun, among people who hear nothing. */
import { scenery } from '#art/kit/places/place';

export const street = scenery('shoppingStreet', 'day');

/** What he wears among people, and the light that falls on him there. */
export const him = { wearing: 'modern', light: 'day' } as const;
export const her = { light: 'day' } as const;
