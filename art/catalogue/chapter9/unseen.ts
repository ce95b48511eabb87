/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'chat_hd chat_guimi chat_lira qipao1 qipao2 duobg7',
  bg_2: 'screen1',
  bg_4: 'screen4',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter9/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
