/** Every picture that chapter 8 shows. */
import type { Catalogue } from '#art/picture';
import { afterwards } from './chapter8/afterwards';
import { asides } from './chapter8/asides';
import { atTheGate } from './chapter8/atTheGate';
import { behindHim } from './chapter8/behindHim';
import { betweenGames } from './chapter8/betweenGames';
import { bureau } from './chapter8/bureau';
import { duel } from './chapter8/duel';
import { dumplings } from './chapter8/dumplings';
import { evidence } from './chapter8/evidence';
import { herPlace } from './chapter8/herPlace';
import { home } from './chapter8/home';
import { telephones } from './chapter8/inHand';
import { inTheStreet } from './chapter8/inTheStreet';
import { knock } from './chapter8/knock';
import { morning } from './chapter8/morning';
import { night } from './chapter8/night';
import { nobodyOpens } from './chapter8/nobodyOpens';
import { offered } from './chapter8/offered';
import { onTheBench } from './chapter8/onTheBench';
import { onTheFloor } from './chapter8/onTheFloor';
import { papers } from './chapter8/papers';
import { scenes } from './chapter8/scenes';
import { streetComic } from './chapter8/street';
import { things } from './chapter8/things';
import { tooStraight } from './chapter8/tooStraight';
import { unseen } from './chapter8/unseen';
import { voices } from './chapter8/voices';

export const chapter8: Catalogue = {
  ...scenes,
  ...home,
  ...dumplings,
  ...afterwards,
  ...offered,
  ...evidence,
  ...asides,
  ...telephones,
  ...nobodyOpens,
  ...behindHim,
  ...morning,
  ...duel,
  ...betweenGames,
  ...onTheBench,
  ...atTheGate,
  ...things,
  ...bureau,
  ...papers,
  ...streetComic,
  ...herPlace,
  ...onTheFloor,
  ...inTheStreet,
  ...night,
  ...knock,
  ...tooStraight,
  ...unseen,
  ...voices,
};
