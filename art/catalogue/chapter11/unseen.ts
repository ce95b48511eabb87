/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'screen2',
  bg_3: 'tiao2 tiao4 xuan1/tiao1 xuan1/tiao7 xuan2/tiao3 xuan2/tiao4',
  bg_5: 'screen5 screen25 vr/trqName',
  bg_6: 'POP45 tiao2 tiao3 tiao10',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter11/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
