/** Every picture that chapter 5 shows. */
import type { Catalogue } from '#art/picture';
import { confessionComic } from './chapter5/confession';
import { folded } from './chapter5/folded';
import { herChair } from './chapter5/herChair';
import { inHerPhone } from './chapter5/inHerPhone';
import { machineFive } from './chapter5/machineFive';
import { scenes } from './chapter5/scenes';
import { streamComic } from './chapter5/stream';
import { team } from './chapter5/team';
import { thirdTime } from './chapter5/thirdTime';
import { toTheWater } from './chapter5/toTheWater';

export const chapter5: Catalogue = {
  ...scenes,
  ...folded,
  ...inHerPhone,
  ...herChair,
  ...thirdTime,
  ...toTheWater,
  ...machineFive,
  ...team,
  ...confessionComic,
  ...streamComic,
};
