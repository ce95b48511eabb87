/** Every picture that chapter 1 shows, in the order in which the reader meets them. */

import type { Catalogue } from '#art/picture';
import { afraidOfNothing } from './chapter1/afraidOfNothing';
import { asIfHeKnewThem } from './chapter1/asIfHeKnewThem';
import { dinner } from './chapter1/dinner';
import { flight } from './chapter1/flight';
import { looksAt } from './chapter1/halfTurn';
import { herScreen } from './chapter1/herScreen';
import { home } from './chapter1/home';
import { hospital } from './chapter1/hospital';
import { hotPot } from './chapter1/hotPot';
import { lookout } from './chapter1/lookout';
import { moments } from './chapter1/moments';
import { nightCity } from './chapter1/nightCity';
import { opening } from './chapter1/opening';
import { scenes } from './chapter1/scenes';
import { screens } from './chapter1/screens';
import { tornAway } from './chapter1/tornAway';
import { unseen } from './chapter1/unseen';

export const chapter1: Catalogue = {
  ...unseen,
  ...scenes,
  ...opening,
  ...screens,
  ...nightCity,
  ...flight,
  ...home,
  ...herScreen,
  ...lookout,
  ...hotPot,
  ...dinner,
  ...looksAt,
  ...afraidOfNothing,
  ...hospital,
  ...moments,
  ...tornAway,
  ...asIfHeKnewThem,
};
