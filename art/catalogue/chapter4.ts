/** Every picture that chapter 4 shows. */
import type { Catalogue } from '#art/picture';
import { aBreathApart } from './chapter4/aBreathApart';
import { cafe } from './chapter4/cafe';
import { crossing } from './chapter4/crossing';
import { duel } from './chapter4/duel';
import { fanGroup } from './chapter4/fanGroup';
import { finalMatch } from './chapter4/finalMatch';
import { heWaits } from './chapter4/heWaits';
import { jealousy } from './chapter4/jealousy';
import { post } from './chapter4/letters';
import { inTheSmoke } from './chapter4/smoke';
import { stillOn } from './chapter4/stillOn';
import { tryOut } from './chapter4/tryOut';
import { tryOutPeople } from './chapter4/tryOutPeople';
import { herUmbrella } from './chapter4/umbrella';
import { underHerDoor } from './chapter4/underHerDoor';
import { unseen } from './chapter4/unseen';
import { struckOut } from './chapter4/verdict';
import { verdictPeople } from './chapter4/verdictPeople';
import { voices } from './chapter4/voices';
import { walk } from './chapter4/walk';
import { walkScenes } from './chapter4/walkScenes';

export const chapter4: Catalogue = {
  ...unseen,
  ...voices,
  // Episode 1
  ...stillOn,
  ...walkScenes,
  ...walk,
  ...jealousy,
  ...fanGroup,
  // Episode 2
  ...post,
  ...herUmbrella,
  ...duel,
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
