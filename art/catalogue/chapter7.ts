/** Every picture that chapter 7 shows. */
import type { Catalogue } from '#art/picture';
import { nights } from './chapter7/nights';
import { scenes } from './chapter7/scenes';
import { things } from './chapter7/things';
import { unseen } from './chapter7/unseen';
import { voices } from './chapter7/voices';

export const chapter7: Catalogue = {
  ...unseen,
  ...scenes,
  ...things,
  ...nights,
  ...voices,
};
