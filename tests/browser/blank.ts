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
  const make = (maker: ChildProcess, path: string): Promise<Uint8Array | undefined> =>
    new Promise(done => {
      const answer = ([of, file]: [string, Uint8Array | undefined]): void => {
        if (of !== path) return;
        maker.off('message', answer);
        done(file);
      };
      maker.on('message', answer).send(path);
    });
  return {
    name: 'velmora-blank-pack',
    async configurePreviewServer({ httpServer, middlewares }) {
      const program = await bundle(MAKER, pathToFileURL(`${process.env.VELMORA_BUNDLES}/blank-maker.mjs`));
      const maker = fork(program, { serialization: 'advanced' });
      maker.setMaxListeners(0);
      httpServer.once('close', () => maker.disconnect());
      middlewares.use(async (request, response, next) => {
        const path = decodeURI(request.url ?? '').replace(/^\/|\?.*/g, '');
        if (!/^((pack|res|font)\/|blanks)/.test(path)) return next();
        const file = files.get(path) ?? make(maker, path);
        files.set(path, file);
        const found = await file;
        if (!found) response.statusCode = 404;
        response.end(found);
      });
    },
  };
}
