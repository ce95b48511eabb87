/** Every picture that chapter 3 shows. */
import type { Catalogue } from '#art/picture';
import { atTheWheel } from './chapter3/atTheWheel';
import { atTheWindow } from './chapter3/atTheWindow';
import { behindGlass } from './chapter3/behindGlass';
import { blink } from './chapter3/blink';
import { cafeDog } from './chapter3/cafeDog';
import { fire } from './chapter3/fire';
import { hisKeys } from './chapter3/fourKeys';
import { inHisArms } from './chapter3/inHisArms';
import { longWayHome } from './chapter3/longWayHome';
import { match } from './chapter3/match';
import { mine } from './chapter3/mine';
import { oneKey } from './chapter3/oneKey';
import { onTheKerb } from './chapter3/onTheKerb';
import { pastTheLamps } from './chapter3/pastTheLamps';
import { keptSlips } from './chapter3/receipts';
import { replay } from './chapter3/replay';
import { scenes } from './chapter3/scenes';
import { soMuchAlike } from './chapter3/soMuchAlike';
import { standings } from './chapter3/standings';
import { stolen } from './chapter3/stolen';
import { storm } from './chapter3/storm';
import { wrongWayRound } from './chapter3/wrongWayRound';

export const chapter3: Catalogue = {
  ...scenes,
  ...inHisArms,
  ...atTheWheel,
  ...onTheKerb,
  ...keptSlips,
  ...oneKey,
  ...atTheWindow,
  ...wrongWayRound,
  ...cafeDog,
  ...hisKeys,
  ...match,
  ...standings,
  ...blink,
  ...fire,
  ...storm,
  ...mine,
  ...stolen,
  ...soMuchAlike,
  ...behindGlass,
  ...longWayHome,
  ...pastTheLamps,
  ...replay,
};
