/** The swimming story: a present is discussed, and then worn. */
import { panorama } from '#art/kit/panorama';
import { messages } from '#art/kit/phone/sets';
import type { Catalogue } from '#art/picture';
import { present } from '#game/hall/view/zhang_17/episode_1/words';

export const chapter17: Catalogue = {
  ...panorama('pack/chapter16/screen1', 'pool', 'day'),
  ...messages(present, 'halden'),
};
