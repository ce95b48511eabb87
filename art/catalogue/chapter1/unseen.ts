/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_0: 'speedline5 skipbg video',
  big: 'dialog1 dialog2 dialog3 dialog4 progress1 progress2',
  big_1_2:
    'heart_1 house_1 house2-1 house2-2 house2-3 house2-4 people_1-1 people_2-1 people_2-2 star_2 pop_10',
  bg_1_3: 'huobg',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
