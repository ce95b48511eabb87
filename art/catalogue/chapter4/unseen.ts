/** The chapter's lists also load these, and nothing shows them: each is as small as a picture can be. */
import { type Catalogue, picture } from '#art/picture';

const NAMES = {
  bg_1: 'bg gift heart1 heart2 heart3 heart4 heart5 heart6 huang num58 num66 num88 num108 plane screen5 screen6 xiang zhezhao',
  bg_2: 'hetong lian man3 xian3 screen2 screen12',
  'bg_3/man1': 'bg3_6 bg6_3 bg7_1 bg8_2 bg10_1 long2 long5 long6 long7 long9 long10 long11 pop20',
  'bg_3/man2': 'bg2_3 bg4_6 bg6_1 bg6_2 bg6_3 hourse long4 long7 long2_1 long2_2 pop_17',
};

export const unseen: Catalogue = Object.fromEntries(
  Object.entries(NAMES).flatMap(([folder, names]) =>
    names.split(' ').map(name => [`pack/chapter4/${folder}/${name}.png`, picture(1, 1, () => '')]),
  ),
);
