/** Every picture that chapter 6 shows. */
import type { Catalogue } from '#art/picture';
import { door } from './chapter6/door';
import { memories } from './chapter6/memories';
import { scenes } from './chapter6/scenes';

export const chapter6: Catalogue = { ...scenes, ...memories, ...door };
