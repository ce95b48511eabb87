/** Every picture that chapter 4 shows. */
import type { Catalogue } from '#art/picture';
import { cafe } from './chapter4/cafe';
import { crossing } from './chapter4/crossing';
import { duel } from './chapter4/duel';
import { fanGroup } from './chapter4/fanGroup';
import { post } from './chapter4/letters';
import { tryOut } from './chapter4/tryOut';
import { unseen } from './chapter4/unseen';
import { aftermath } from './chapter4/verdict';
import { voices } from './chapter4/voices';
import { walk } from './chapter4/walk';
import { walkScenes } from './chapter4/walkScenes';

export const chapter4: Catalogue = {
  ...unseen,
  ...walkScenes,
  ...walk,
  ...fanGroup,
  ...duel,
  ...post,
  ...cafe,
  ...voices,
  ...tryOut,
  ...aftermath,
  ...crossing,
};
