/** Halden's route and endings. */

import type { PersonName } from '#art/kit/people/person';
import { message } from '#art/kit/phone/chat';
import { messages } from '#art/kit/phone/sets';
import type { Catalogue } from '#art/picture';
import { catCommittee, fromShanghai } from '#game/hall/view/zhang_11/episode_7/words';
import { night } from './haldenNight';
import { places } from './haldenPlaces';
import { season } from './haldenSeason';
import { things } from './haldenThings';

/** In a group everybody begins with a name. */
const writer = (text: string): PersonName => text.split('：')[0].toLowerCase() as PersonName;

const group: Catalogue = Object.fromEntries(
  catCommittee.messages.map(one => [`${catCommittee.folder}${one.name}.png`, message(one, writer(one.text))]),
);

export const halden: Catalogue = {
  ...places,
  ...night,
  ...things,
  ...season,
  ...group,
  ...messages(fromShanghai, 'halden'),
};
