/** The licences of what the built game carries: its packages, which Vite lists, and its font. */
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const FILE = 'licences.md';
const FONT = new URL('../node_modules/@expo-google-fonts/zcool-kuaile/LICENSE_FONT', import.meta.url);

export function velmoraLicences(): Plugin {
  return {
    name: 'velmora-licences',
    enforce: 'post',
    config: () => ({ build: { license: { fileName: FILE } } }),
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const list = bundle[FILE];
        if (list?.type !== 'asset') throw new Error(`${FILE} is missing`);
        list.source = `${list.source}\n## font/FZY3JW.ttf\n\n${readFileSync(FONT, 'utf8')}`;
      },
    },
  };
}
