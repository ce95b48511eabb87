/** The archery story: thanks for a wristband, and a hall with a target that nobody hits. */
import { messages } from '#art/kit/phone/sets';
import { place } from '#art/kit/places/place';
import { words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { thanks } from '#game/hall/view/zhang_19/episode_1/words';
import { atTheTargets } from './sideStories/archery';

/** Which is whose. */
const numbers = (): Drawing =>
  ['4', '5', '6'].map((number, i) => words(number, 186 + i * 189, 926, 62, '#5a3a4c')).join('');

export const chapter19: Catalogue = {
  ...atTheTargets,
  // only its left half is shown
  'pack/chapter20/screen1.png': picture(1, 1, () => ''),
  'pack/chapter20/screen1_1.jpg': view(750, 1624, () =>
    place('archery', { width: 750, height: 1624, time: 'day', people: numbers() }),
  ),
  ...messages(thanks, 'teoric'),
};
