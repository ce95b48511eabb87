/** Which path shows which picture. A chapter's own file, `chapter8.ts` with `export const chapter8`, is found by its name. */
import { readdirSync } from 'node:fs';
import type { Catalogue } from '#art/picture';
import { bubbles } from './bubbles';
import { cards } from './cards';
import { common } from './common';
import { menus } from './menus';
import { people } from './people';
import { phones } from './phones';

const HERE = new URL('./', import.meta.url);

const chapters = await Promise.all(
  readdirSync(HERE)
    .filter(file => /^chapter\d+\.ts$/.test(file))
    .sort()
    .map(async (file): Promise<[string, Catalogue]> => {
      const name = file.replace('.ts', '');
      const found: Record<string, Catalogue> = await import(new URL(file, HERE).href);
      if (!found[name]) throw new Error(`art/catalogue/${file} has to export ${name}`);
      return [name, found[name]];
    }),
);

export const catalogues: Record<string, Catalogue> = {
  common,
  menus,
  cards,
  people,
  phones,
  bubbles,
  ...Object.fromEntries(chapters),
};

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
