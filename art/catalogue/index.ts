/** Which path shows which picture, chapter by chapter. */
import type { Catalogue } from '../picture';
import { common } from './common';

export const catalogues: Record<string, Catalogue> = { common };

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
