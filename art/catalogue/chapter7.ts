/** Every picture that chapter 7 shows. */
import type { Catalogue } from '#art/picture';
import { deepWater } from './chapter7/deepWater';
import { homeInTheRain } from './chapter7/homeInTheRain';
import { leftHand } from './chapter7/leftHand';
import { moments } from './chapter7/moments';
import { nights } from './chapter7/nights';
import { scenes } from './chapter7/scenes';
import { things } from './chapter7/things';
import { underTheUmbrella } from './chapter7/underTheUmbrella';
import { unseen } from './chapter7/unseen';
import { upClose } from './chapter7/upClose';
import { voices } from './chapter7/voices';

export const chapter7: Catalogue = {
  ...unseen,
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
