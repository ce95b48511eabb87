/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'screen2 screen3',
  bg_2: 'screen4 screen6 screen8 jianpanbg carWubg long1',
  bg_3: 'pop10',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter6/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
