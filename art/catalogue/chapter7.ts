/** Every picture that chapter 7 shows. */
import type { Catalogue } from '#art/picture';
import { anErrand } from './chapter7/anErrand';
import { atHerParents } from './chapter7/atHerParents';
import { deepWater } from './chapter7/deepWater';
import { everybodyWatches } from './chapter7/everybodyWatches';
import { homeInTheRain } from './chapter7/homeInTheRain';
import { inTheWard } from './chapter7/inTheWard';
import { leftHand } from './chapter7/leftHand';
import { luggage } from './chapter7/luggage';
import { moments } from './chapter7/moments';
import { nights } from './chapter7/nights';
import { scenes } from './chapter7/scenes';
import { somebodyInvisible } from './chapter7/somebodyInvisible';
import { theOtherOne } from './chapter7/theOtherOne';
import { things } from './chapter7/things';
import { underTheUmbrella } from './chapter7/underTheUmbrella';
import { unseen } from './chapter7/unseen';
import { upClose } from './chapter7/upClose';
import { voices } from './chapter7/voices';

export const chapter7: Catalogue = {
  ...unseen,
  ...luggage,
  ...everybodyWatches,
  ...inTheWard,
  ...atHerParents,
  ...theOtherOne,
  ...anErrand,
  ...somebodyInvisible,
  ...leftHand,
  ...homeInTheRain,
  ...underTheUmbrella,
  ...scenes,
  ...things,
  ...moments,
  ...deepWater,
  ...nights,
  ...upClose,
  ...voices,
};
