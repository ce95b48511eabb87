/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'long1 long3',
  bg_2: 'screen4 screen5 youxi/pingmu1',
  bg_3: 'screen long1_2 long2 long3 long4 long5',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter8/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
