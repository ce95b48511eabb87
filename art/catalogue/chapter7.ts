/** Every picture that chapter 7 shows. */
import type { Catalogue } from '#art/picture';
import { scenes } from './chapter7/scenes';
import { things } from './chapter7/things';
import { unseen } from './chapter7/unseen';

export const chapter7: Catalogue = {
  ...unseen,
  ...scenes,
  ...things,
};
