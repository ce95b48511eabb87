/**
 * Puts a module and all that it imports into one file: a process that needs the drawings reads it in half a second,
 * and their hundreds of sources in five.
 */
import { existsSync } from 'node:fs';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Plugin } from 'vite';
import { keep } from '../art/cache.ts';
import { codeOf } from './codeOf.ts';

/** PixiJS comes in one file, too; as a package it would run before what it needs. */
const pixi = fileURLToPath(new URL('../node_modules/pixi.js/dist/pixi.mjs', import.meta.url));

/** Also from there a module finds what lies beside its source. */
const ownPlace: Plugin = {
  name: 'own-place',
  transform: (code, id) => ({
    code: code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(id).href)),
    map: null,
  }),
};

/** `file` has to lie in the project, where packages are found; if it is there, it stays as it is. */
export async function bundle(module: URL, file: URL): Promise<string> {
  if (!existsSync(file)) {
    const code = await codeOf(
      { ssr: fileURLToPath(module), sourcemap: 'inline' },
      { plugins: [ownPlace], resolve: { alias: { 'pixi.js': pixi } } },
    );
    await keep(file, Buffer.from(code));
  }
  return fileURLToPath(file);
}
