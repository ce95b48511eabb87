import { defineConfig } from 'vite';
import { velmoraPack } from './art/vite-plugin.ts';
import { velmoraLicences } from './scripts/licences.ts';
import { velmoraPages } from './scripts/pages.ts';

export default defineConfig({
  // The built folder may lie anywhere on a server.
  base: './',
  // A file that does not exist is missing; it is not the start page.
  appType: 'mpa',
  plugins: [velmoraPages(), velmoraPack(), velmoraLicences()],
  server: {
    port: Number(process.env.PORT) || 5173,
    host: true,
    watch: { ignored: ['**/.cache/**', '**/dist/**'] },
  },
  // PixiJS and what all chapters share come in one file; `npm run bench` watches its size.
  build: { target: 'es2021', chunkSizeWarningLimit: 700 },
});
