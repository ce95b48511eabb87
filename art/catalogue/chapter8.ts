/** Every picture that chapter 8 shows. */
import type { Catalogue } from '#art/picture';
import { scenes } from './chapter8/scenes';
import { unseen } from './chapter8/unseen';

export const chapter8: Catalogue = {
  ...scenes,
  ...unseen,
};
