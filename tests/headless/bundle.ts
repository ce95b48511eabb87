/**
 * Most of the game's state is static, so every start needs fresh modules. The game is bundled once into one
 * function; each call of it is a game of its own, which is forgotten with the test. Only PixiJS is shared.
 */
import { readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import vm from 'node:vm';
import { codeOf } from '../../scripts/codeOf';
import { pixi } from './pixi';

type Modules<Inside> = (gameConsole: object) => Inside;

const bundles = new Map<string, Promise<Modules<unknown>>>();

export function bundled<Inside>(entry: string): Promise<Modules<Inside>> {
  let found = bundles.get(entry);
  if (!found) {
    found = load(entry);
    bundles.set(entry, found);
  }
  return found as Promise<Modules<Inside>>;
}

async function load(entry: string): Promise<Modules<unknown>> {
  const script = new vm.Script(`(function (require, exports, module, console) {${await shared(entry)}\n})`, {
    filename: `headless:${entry}`,
  });
  const run = script.runInThisContext() as (...given: unknown[]) => void;
  return gameConsole => {
    const module = { exports: {} };
    run(() => pixi, module.exports, module, gameConsole);
    return module.exports;
  };
}

/** Processes that test together find each other's bundles in a folder that `shelf.ts` has made for them. */
async function shared(entry: string): Promise<string> {
  const { VELMORA_BUNDLES: shelf } = process.env;
  if (!shelf) return bundle(entry);
  const place = join(shelf, entry.replaceAll('/', '-'));
  return readFile(place, 'utf8').catch(async () => {
    const code = await bundle(entry);
    // Renamed when complete: somebody else may be reading.
    await writeFile(`${place}.${process.pid}`, code);
    await rename(`${place}.${process.pid}`, place);
    return code;
  });
}

const bundle = (entry: string): Promise<string> =>
  codeOf({ lib: { entry, formats: ['cjs'], fileName: 'game' }, rolldownOptions: { external: /^pixi\.js/ } });
