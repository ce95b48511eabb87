/** Which path shows which picture. A chapter's own file, `chapter8.ts` with `export const chapter8`, is found by its name. */
import { basename } from 'node:path';
import type { Catalogue } from '#art/picture';
import { chapterCatalogues } from '#art/sources';
import { bubbles } from './bubbles';
import { cards } from './cards';
import { common } from './common';
import { menus } from './menus';
import { people } from './people';
import { phones } from './phones';
import { tablePictures as tables } from './tables';

const chapters = await Promise.all(
  chapterCatalogues().map(async (file): Promise<[string, Catalogue]> => {
    const name = basename(file.pathname, '.ts');
    // Written out, so that `scripts/bundle.ts` finds it.
    const number = name.slice('chapter'.length);
    const found: Record<string, Catalogue> = await import(`./chapter${number}.ts`);
    if (!found[name]) throw new Error(`art/catalogue/${name}.ts has to export ${name}`);
    return [name, found[name]];
  }),
);

export const catalogues: Record<string, Catalogue> = {
  common,
  menus,
  cards,
  people,
  phones,
  tables,
  bubbles,
  ...Object.fromEntries(chapters),
};

export const catalogue: Catalogue = Object.assign({}, ...Object.values(catalogues));
