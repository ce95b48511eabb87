/** Every picture that chapter 2 shows. */
import type { Catalogue } from '#art/picture';
import { atTheStall } from './chapter2/atTheStall';
import { checkUp } from './chapter2/checkUp';
import { afterDinner } from './chapter2/dinner';
import { hisLamp } from './chapter2/hisLamp';
import { inTown } from './chapter2/inTown';
import { lift } from './chapter2/lift';
import { moments } from './chapter2/moments';
import { night } from './chapter2/night';
import { phone } from './chapter2/phone';
import { scenes } from './chapter2/scenes';
import { thinner } from './chapter2/shadows';
import { things } from './chapter2/things';
import { thirdDay } from './chapter2/thirdDay';
import { thrownOut } from './chapter2/thrownOut';

export const chapter2: Catalogue = {
  ...scenes,
  ...things,
  ...moments,
  ...afterDinner,
  ...hisLamp,
  ...inTown,
  ...atTheStall,
  ...checkUp,
  ...thirdDay,
  ...thinner,
  ...phone,
  ...thrownOut,
  ...night,
  ...lift,
};
