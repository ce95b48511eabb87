/** The common episodes. */
import { halves, panorama } from '#art/kit/panorama';
import { type Catalogue, view } from '#art/picture';
import { atTheHospital } from './atTheHospital';
import { branches } from './branches';
import { care } from './care';
import { dayOff } from './dayOff';
import { finals } from './finals';
import { holiday } from './holiday';
import { lastGame } from './lastGame';
import { places } from './places';
import { river, topOfTheSteps } from './river';
import { steps } from './steps';
import { unseen } from './unseen';
import { voices } from './voices';
import { wayHome } from './wayHome';

const HIGH = 1624;

export const common: Catalogue = {
  ...unseen,
  ...voices,
  ...steps,
  ...care,
  ...wayHome,
  ...atTheHospital,
  ...holiday,
  ...dayOff,
  ...finals,
  ...branches,
  ...lastGame,
  // She remembers.
  'pack/chapter11/bg_1/baisebg.png': places['pack/chapter11/bg_5/screen10.png'],
  ...panorama('pack/chapter11/bg_1/screen6', 'cafe', 'day'),
  'pack/chapter11/bg_1/screen4.png': view(1750, HIGH, river),
  ...halves('pack/chapter11/bg_1/screen2', topOfTheSteps),
  ...panorama('pack/chapter11/bg_2/screen9', 'mall', 'day'),
  ...panorama('pack/chapter11/bg_2/screen4', 'canteen', 'dusk'),
  ...panorama('pack/chapter11/bg_2/screen1', 'campHall', 'day'),
};
