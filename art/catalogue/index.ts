/** Which path shows which picture, chapter by chapter. */
import type { Catalogue } from '../picture';
import { cards } from './cards';
import { chapter1 } from './chapter1';
import { common } from './common';
import { people } from './people';

export const catalogues: Record<string, Catalogue> = { common, cards, people, chapter1 };

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
