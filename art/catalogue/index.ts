/** Which path shows which picture, chapter by chapter. */
import type { Catalogue } from '../picture';
import { cards } from './cards';
import { common } from './common';

export const catalogues: Record<string, Catalogue> = { common, cards };

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
