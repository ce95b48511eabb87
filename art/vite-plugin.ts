/** Serves pictures, sounds and the font while the game is developed: each is made when the page first asks. */
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import { Crew } from './crew.ts';

/** What is in here, and in `artwork/` beside it. */
const ART = fileURLToPath(new URL('../art', import.meta.url));

const TYPES: Record<string, string> = {
  png: 'image/webp',
  jpg: 'image/webp',
  mp3: 'audio/mpeg',
  ogg: 'audio/mpeg',
  json: 'application/json',
  ttf: 'font/ttf',
  sk: 'application/json',
  atlas: 'application/json',
};

export function velmoraPack(): Plugin {
  return {
    name: 'velmora-pack',
    apply: 'serve',
    configureServer(server) {
      const crew = new Crew();
      server.watcher.on('all', (_, file) => {
        // Balloons are drawn from the words of the story.
        if (file.startsWith(ART) || file.endsWith('/words.ts')) crew.dismiss();
      });
      server.httpServer?.once('close', () => crew.dismiss());
      server.middlewares.use(async (request, response, next) => {
        try {
          const path = decodeURI(request.url?.slice(server.config.base.length).replace(/\?.*/, '') ?? '');
          const type = TYPES[path.slice(path.lastIndexOf('.') + 1)];
          if (!type || !/^(pack|res|font)\//.test(path)) return next();
          const file = await crew.make(path);
          if (!file) return next();
          response.setHeader('Content-Type', type);
          response.setHeader('Cache-Control', 'no-cache');
          response.end(file);
        } catch (error) {
          server.config.logger.error(String(error));
          response.statusCode = 500;
          response.end();
        }
      });
    },
  };
}
