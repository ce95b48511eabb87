/** Every picture that chapter 4 shows. */
import type { Catalogue } from '#art/picture';
import { aBreathApart } from './chapter4/aBreathApart';
import { behindHim } from './chapter4/behindHim';
import { bothHands } from './chapter4/bothHands';
import { byHerself } from './chapter4/byHerself';
import { cafe } from './chapter4/cafe';
import { crossing } from './chapter4/crossing';
import { duel } from './chapter4/duel';
import { fanGroup } from './chapter4/fanGroup';
import { finalMatch } from './chapter4/finalMatch';
import { fourSeconds } from './chapter4/fourSeconds';
import { fromHisPocket } from './chapter4/fromHisPocket';
import { frozenTea } from './chapter4/frozenTea';
import { heWaits } from './chapter4/heWaits';
import { jealousy } from './chapter4/jealousy';
import { post } from './chapter4/letters';
import { oldStar } from './chapter4/oldStar';
import { onTheBoard } from './chapter4/onTheBoard';
import { salt } from './chapter4/salt';
import { skyCracks } from './chapter4/skyCracks';
import { inTheSmoke } from './chapter4/smoke';
import { stillOn } from './chapter4/stillOn';
import { tryOut } from './chapter4/tryOut';
import { tryOutPeople } from './chapter4/tryOutPeople';
import { herUmbrella } from './chapter4/umbrella';
import { underHerDoor } from './chapter4/underHerDoor';
import { unseen } from './chapter4/unseen';
import { upHisSleeve } from './chapter4/upHisSleeve';
import { struckOut } from './chapter4/verdict';
import { verdictPeople } from './chapter4/verdictPeople';
import { voices } from './chapter4/voices';
import { walk } from './chapter4/walk';
import { walkScenes } from './chapter4/walkScenes';

export const chapter4: Catalogue = {
  ...unseen,
  ...voices,
  // Episode 1
  ...fourSeconds,
  ...onTheBoard,
  ...stillOn,
  ...walkScenes,
  ...walk,
  ...jealousy,
  ...frozenTea,
  ...byHerself,
  ...fanGroup,
  ...oldStar,
  // Episode 2
  ...post,
  ...salt,
  ...upHisSleeve,
  ...skyCracks,
  ...herUmbrella,
  ...behindHim,
  ...duel,
  ...bothHands,
  ...fromHisPocket,
  ...cafe,
  // Episode 3
  ...tryOut,
  ...tryOutPeople,
  ...finalMatch,
  ...struckOut,
  ...verdictPeople,
  ...underHerDoor,
  ...heWaits,
  // Episode 4
  ...crossing,
  ...aBreathApart,
  ...inTheSmoke,
};
