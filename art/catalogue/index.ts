/** Which path shows which picture, chapter by chapter. */
import type { Catalogue } from '#art/picture';
import { bubbles } from './bubbles';
import { cards } from './cards';
import { chapter1 } from './chapter1';
import { chapter5 } from './chapter5';
import { common } from './common';
import { menus } from './menus';
import { people } from './people';
import { phones } from './phones';

export const catalogues: Record<string, Catalogue> = {
  common,
  menus,
  cards,
  people,
  phones,
  bubbles,
  chapter1,
  chapter5,
};

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
