/**
 * Most of the game's state is static, so every start needs fresh modules. The game is bundled once into one
 * function; each call of it is a game of its own, which is forgotten with the test. Only PixiJS is shared.
 */
import vm from 'node:vm';
import { build } from 'vite';
import { pixi } from './pixi';

type Modules<Inside> = (gameConsole: object) => Inside;

const bundles = new Map<string, Promise<Modules<unknown>>>();

export function bundled<Inside>(entry: string): Promise<Modules<Inside>> {
  let found = bundles.get(entry);
  if (!found) {
    found = bundle(entry);
    bundles.set(entry, found);
  }
  return found as Promise<Modules<Inside>>;
}

async function bundle(entry: string): Promise<Modules<unknown>> {
  const result = await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      copyPublicDir: false,
      lib: { entry, formats: ['cjs'], fileName: 'game' },
      rolldownOptions: { external: /^pixi\.js/, output: { codeSplitting: false } },
    },
  });
  const [{ output }] = result as { output: { code: string }[] }[];
  const script = new vm.Script(`(function (require, exports, module, console) {${output[0].code}\n})`, {
    filename: `headless:${entry}`,
  });
  const run = script.runInThisContext() as (...given: unknown[]) => void;
  return gameConsole => {
    const module = { exports: {} };
    run(() => pixi, module.exports, module, gameConsole);
    return module.exports;
  };
}
