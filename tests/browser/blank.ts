/**
 * Serves what the walks don't look at: pictures of the right size with nothing on them, people who don't move, and
 * short silences. Only the title is real. `npm run build` draws and speaks everything.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { pathToFileURL } from 'node:url';
import type { Plugin } from 'vite';
import { bundle } from '../../scripts/bundle';

const MAKER = new URL('./blank-maker.ts', import.meta.url);

export function blankPack(): Plugin {
  const files = new Map<string, Promise<Uint8Array | undefined>>();
  let hired: Promise<ChildProcess> | undefined;
  const hire = async (): Promise<ChildProcess> => {
    const program = await bundle(MAKER, pathToFileURL(`${process.env.VELMORA_BUNDLES}/blank-maker.mjs`));
    return fork(program, { serialization: 'advanced' }).setMaxListeners(0);
  };
  const make = async (path: string): Promise<Uint8Array | undefined> => {
    hired ??= hire();
    const maker = await hired;
    return new Promise(done => {
      const answer = ([of, file]: [string, Uint8Array | undefined]): void => {
        if (of !== path) return;
        maker.off('message', answer);
        done(file);
      };
      maker.on('message', answer).send(path);
    });
  };
  return {
    name: 'velmora-blank-pack',
    configurePreviewServer({ httpServer, middlewares }) {
      httpServer.once('close', () => void hired?.then(maker => maker.disconnect()));
      middlewares.use(async (request, response, next) => {
        const path = decodeURI(request.url ?? '').replace(/^\/|\?.*/g, '');
        if (!/^((pack|res|font)\/|blanks)/.test(path)) return next();
        const file = files.get(path) ?? make(path);
        files.set(path, file);
        const found = await file;
        if (!found) response.statusCode = 404;
        response.end(found);
      });
    },
  };
}
