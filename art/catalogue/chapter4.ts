/** Every picture that chapter 4 shows. */
import type { Catalogue } from '#art/picture';
import { walk } from './chapter4/walk';

export const chapter4: Catalogue = { ...walk };
