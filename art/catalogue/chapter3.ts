/** Every picture that chapter 3 shows. */
import type { Catalogue } from '#art/picture';
import { scenes } from './chapter3/scenes';

export const chapter3: Catalogue = { ...scenes };
