/** The pages of the game: what all of them have in common, and where the scripts of others come from. */
import { readFileSync } from 'node:fs';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { settings } from '../src/base/settings.ts';

const PAGES = ['index.html', 'host.html', 'login.html', 'analytics.html', 'bare.html'];

const NAMED = {
  viewport: 'width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no',
  'mobile-web-app-capable': 'yes',
  'apple-mobile-web-app-capable': 'yes',
  'full-screen': 'yes',
  'pelio-fullscreen': 'true',
  'tavo-fullscreen': 'true',
  renderer: 'webkit',
};

const HEADERS = { expires: '0', 'cache-control': 'no-siteapp', 'x-ua-compatible': 'IE=edge' };

const STYLE = `
  html, body { height: 100%; margin: 0; overflow: hidden; background: #000; touch-action: none }
  [role=alert] {
    position: fixed; top: 40%; left: 8%; right: 8%; margin: 0; padding: 24px; border-radius: 12px;
    background: #fff; color: #222; font: 18px/1.6 sans-serif; text-align: center;
  }
  [role=alert] button { display: block; margin: 16px auto 0; padding: 8px 24px; font: inherit }
`;

const FIRST_WORDS = readFileSync(new URL('first-words.js', import.meta.url), 'utf8');

/** Where `npm start` was told to begin. */
const openAt = (place: string): HtmlTagDescriptor => ({
  tag: 'script',
  attrs: { type: 'module' },
  children: `import { openAt } from '/scripts/open-at.ts'; openAt(${place});`,
});

export function velmoraPages(): Plugin {
  return {
    name: 'velmora-pages',
    config: () => ({ build: { rolldownOptions: { input: PAGES } } }),
    transformIndexHtml: {
      order: 'pre',
      handler: (html, { server }) => ({
        // In a page, %hostBridge% is the setting of that name.
        html: html.replace(/%(\w+)%/g, (text, name) => settings[name as keyof typeof settings] ?? text),
        tags: [
          { tag: 'meta', attrs: { charset: 'utf-8' } },
          ...Object.entries(NAMED).map(([name, content]) => ({ tag: 'meta', attrs: { name, content } })),
          ...Object.entries(HEADERS).map(([name, content]) => ({
            tag: 'meta',
            attrs: { 'http-equiv': name, content },
          })),
          // Without one, browsers ask for a file that is not there.
          { tag: 'link', attrs: { rel: 'icon', href: 'data:,' } },
          { tag: 'style', children: STYLE },
          ...(html.includes('/src/main.ts') ? [{ tag: 'script', children: FIRST_WORDS }] : []),
          ...(server && process.env.OPEN_AT ? [openAt(process.env.OPEN_AT)] : []),
        ],
      }),
    },
  };
}
