/** Every picture that chapter 9 shows. */
import { messages } from '#art/kit/phone/sets';
import type { Catalogue } from '#art/picture';
import { sunday } from '#game/hall/view/zhang_9/episode_1/words';
import { door } from './chapter9/door';
import { scenes } from './chapter9/scenes';
import { things } from './chapter9/things';
import { unseen } from './chapter9/unseen';

export const chapter9: Catalogue = {
  ...unseen,
  ...scenes,
  ...door,
  ...things,
  ...messages(sunday, 'halden'),
};
