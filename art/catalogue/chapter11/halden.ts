/** Halden's route and endings. */

import type { PersonName } from '#art/kit/people/person';
import { message } from '#art/kit/phone/chat';
import { messages } from '#art/kit/phone/sets';
import { type Catalogue, picture } from '#art/picture';
import type { Message } from '#game/common/kit/chat/messages';
import { catCommittee, fromShanghai } from '#game/hall/view/zhang_11/episode_7/words';
import { stands } from './haldenFinals';
import { night } from './haldenNight';
import { places } from './haldenPlaces';
import { season } from './haldenSeason';
import { things } from './haldenThings';
import { seventeenMetres } from './seventeenMetres';

/** In a group everybody else begins with a name. */
const writer = ({ isMine, text }: Message): PersonName =>
  isMine ? 'lira' : (text.split('：')[0].toLowerCase() as PersonName);

const group: Catalogue = Object.fromEntries(
  catCommittee.messages.map(one => [`${catCommittee.folder}${one.name}.png`, message(one, writer(one))]),
);

/** The chapter's lists also load these, and nothing shows them. */
const unseen: Catalogue = Object.fromEntries(
  ['tiao2', 'tiao3', 'tiao4', 'tiao5', 'tavo1/hd', 'tavo2/ZEKO'].map(name => [
    `pack/chapter11/bg_7/${name}.png`,
    picture(1, 1, () => ''),
  ]),
);

export const halden: Catalogue = {
  ...unseen,
  ...seventeenMetres,
  ...places,
  ...night,
  ...stands,
  ...things,
  ...season,
  ...group,
  ...messages(fromShanghai, 'halden'),
};
