/** Every picture that chapter 11 shows. */
import type { Catalogue } from '#art/picture';
import { againstTheWind } from './chapter11/againstTheWind';
import { armrest } from './chapter11/armrest';
import { atEleven } from './chapter11/atEleven';
import { atTheGate } from './chapter11/atTheGate';
import { aWholeDay } from './chapter11/aWholeDay';
import { betweenGames } from './chapter11/betweenGames';
import { carWindow } from './chapter11/carWindow';
import { victory } from './chapter11/champions';
import { comingBack } from './chapter11/comingBack';
import { common } from './chapter11/common';
import { courtyard } from './chapter11/courtyard';
import { everybodyLooks } from './chapter11/everybodyLooks';
import { everybodysPulse } from './chapter11/everybodysPulse';
import { exceptFamily } from './chapter11/exceptFamily';
import { firstRow } from './chapter11/firstRow';
import { firstTea } from './chapter11/firstTea';
import { fourRooms } from './chapter11/fourRooms';
import { halden } from './chapter11/halden';
import { heroes } from './chapter11/heroes';
import { hisLetter } from './chapter11/hisLetter';
import { lastPage } from './chapter11/lastPage';
import { leftBlank } from './chapter11/leftBlank';
import { machineFive } from './chapter11/machineFive';
import { missingLamp } from './chapter11/missingLamp';
import { moreSalt } from './chapter11/moreSalt';
import { neverMet } from './chapter11/neverMet';
import { newAddress } from './chapter11/newAddress';
import { noHurry } from './chapter11/noHurry';
import { notThePulse } from './chapter11/notThePulse';
import { onHerShoulder } from './chapter11/onHerShoulder';
import { partners } from './chapter11/partners';
import { places } from './chapter11/places';
import { secondPlace } from './chapter11/secondPlace';
import { sharedSpoons } from './chapter11/sharedSpoons';
import { sixSteps } from './chapter11/sixSteps';
import { sixteenRules } from './chapter11/sixteenRules';
import { sixtyPlates } from './chapter11/sixtyPlates';
import { sweetSoup } from './chapter11/sweetSoup';
import { tallerToday } from './chapter11/tallerToday';
import { teoric } from './chapter11/teoric';
import { thirdPlane } from './chapter11/thirdPlane';
import { threeGoodbyes } from './chapter11/threeGoodbyes';
import { toothbrush } from './chapter11/toothbrush';
import { twelfth } from './chapter11/twelfth';
import { twoClicks } from './chapter11/twoClicks';
import { underTheBridge } from './chapter11/underTheBridge';
import { varen } from './chapter11/varen';
import { washBasin } from './chapter11/washBasin';
import { welcomeHome } from './chapter11/welcomeHome';
import { whileHeIsAway } from './chapter11/whileHeIsAway';
import { withoutHim } from './chapter11/withoutHim';
import { wrongRoom } from './chapter11/wrongRoom';

export const chapter11: Catalogue = {
  ...places,
  ...common,
  ...varen,
  ...halden,
  ...teoric,
  ...victory,
  ...betweenGames,
  ...fourRooms,
  ...lastPage,
  ...heroes,
  ...machineFive,
  ...twelfth,
  ...twoClicks,
  ...atEleven,
  ...tallerToday,
  ...sixSteps,
  ...sixtyPlates,
  ...sweetSoup,
  ...atTheGate,
  ...underTheBridge,
  ...notThePulse,
  ...courtyard,
  ...carWindow,
  ...armrest,
  ...washBasin,
  ...moreSalt,
  ...toothbrush,
  ...onHerShoulder,
  ...sharedSpoons,
  ...newAddress,
  ...everybodysPulse,
  ...threeGoodbyes,
  ...leftBlank,
  ...missingLamp,
  ...thirdPlane,
  ...aWholeDay,
  ...whileHeIsAway,
  ...comingBack,
  ...welcomeHome,
  ...withoutHim,
  ...wrongRoom,
  ...firstRow,
  ...partners,
  ...hisLetter,
  ...everybodyLooks,
  ...neverMet,
  ...noHurry,
  ...secondPlace,
  ...againstTheWind,
  ...exceptFamily,
  ...sixteenRules,
  ...firstTea,
};
