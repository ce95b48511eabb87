/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = { bg_1: 'screen1 screen2 screen8', bg_2: 'long2 long5' };

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter7/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
