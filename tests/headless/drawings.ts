/**
 * Stands in for `#art/pack` and `#art/paths` in the tests. They only ask how large a picture is, and would wait for
 * hundreds of drawings, each a module of its own.
 */
import { pathToFileURL } from 'node:url';
import { bundle } from '../../scripts/bundle';

const file = pathToFileURL(`${process.env.VELMORA_BUNDLES}/drawings.mjs`);
const all: typeof import('./all-drawings') = await import(
  /* @vite-ignore */ await bundle(new URL('./all-drawings.ts', import.meta.url), file)
);

export const { allPaths, make, measure, writtenPaths } = all;
