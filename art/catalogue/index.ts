/** Which path shows which picture. */
import type { Catalogue } from '../picture';
import { common } from './common';

export const catalogue: Catalogue = { ...common };
