/** Varen's route and endings. */
import type { Catalogue } from '#art/picture';
import { hands } from './hands';
import { hisSummer } from './hisSummer';
import { hearing } from './varenHearing';
import { price } from './varenPrice';
import { river } from './varenRiver';
import { things } from './varenThings';
import { voices } from './varenVoices';

export const varen: Catalogue = {
  ...river,
  ...price,
  ...things,
  ...hisSummer,
  ...hearing,
  ...hands,
  ...voices,
};
