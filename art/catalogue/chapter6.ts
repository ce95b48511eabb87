/** Every picture that chapter 6 shows. */
import type { Catalogue } from '#art/picture';
import { asides } from './chapter6/asides';
import { atHerLeft } from './chapter6/atHerLeft';
import { door } from './chapter6/door';
import { drives } from './chapter6/drives';
import { fiveReasons } from './chapter6/fiveReasons';
import { inHisRoom } from './chapter6/inHisRoom';
import { keptForHer } from './chapter6/keptForHer';
import { leftBehind } from './chapter6/leftBehind';
import { lookingUp } from './chapter6/lookingUp';
import { match } from './chapter6/match';
import { memories } from './chapter6/memories';
import { nineStops } from './chapter6/nineStops';
import { oneChair } from './chapter6/oneChair';
import { onTheSill } from './chapter6/onTheSill';
import { records } from './chapter6/records';
import { scenes } from './chapter6/scenes';
import { sixthFloor } from './chapter6/sixthFloor';
import { stage } from './chapter6/stage';
import { teamPhoto } from './chapter6/teamPhoto';
import { twentySteps } from './chapter6/twentySteps';
import { unseen } from './chapter6/unseen';
import { voices } from './chapter6/voices';
import { byTheWindow } from './chapter6/window';

export const chapter6: Catalogue = {
  ...unseen,
  ...scenes,
  ...records,
  ...stage,
  ...memories,
  ...door,
  ...match,
  ...byTheWindow,
  ...onTheSill,
  ...atHerLeft,
  ...voices,
  ...asides,
  ...drives,
  ...inHisRoom,
  ...oneChair,
  ...fiveReasons,
  ...keptForHer,
  ...leftBehind,
  ...lookingUp,
  ...teamPhoto,
  ...sixthFloor,
  ...twentySteps,
  ...nineStops,
};
