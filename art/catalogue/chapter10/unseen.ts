/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'headbg1 headbg2',
  bg_3: 'long2 long3 long6 long8 heibg tqrtxt chat2_my1 chat2_other2',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter10/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
