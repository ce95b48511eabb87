/** Varen's route and endings. */
import type { Catalogue } from '#art/picture';
import { price } from './varenPrice';
import { river } from './varenRiver';
import { things } from './varenThings';
import { voices } from './varenVoices';

export const varen: Catalogue = { ...river, ...price, ...things, ...voices };
