/** Picture cards 1 to 25: the moments of the story, in the order in which they are won. */
import type { Moment } from '#art/kit/interface/picture-card';
import { anAccident, firstMeeting, forbiddenName, hotPot, newCoat, rivals } from './story/chapters1to4';
import {
  carried,
  champions,
  friends,
  littleFool,
  oneUmbrella,
  pinched,
  privateLesson,
  strongest,
  thread,
} from './story/chapters5to8';
import {
  backAgain,
  children,
  destiny,
  hisEyes,
  nap,
  onTheSeats,
  partners,
  photoBooth,
  sisters,
  tower,
} from './story/chapters9to11';

export const story: Moment[] = [
  firstMeeting,
  hotPot,
  newCoat,
  rivals,
  forbiddenName,
  anAccident,
  pinched,
  strongest,
  carried,
  champions,
  oneUmbrella,
  friends,
  privateLesson,
  thread,
  littleFool,
  children,
  tower,
  onTheSeats,
  sisters,
  hisEyes,
  backAgain,
  photoBooth,
  nap,
  destiny,
  partners,
];
