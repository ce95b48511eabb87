import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  // PixiJS in one file instead of hundreds.
  resolve: { alias: { 'pixi.js': new URL('node_modules/pixi.js/dist/pixi.mjs', import.meta.url).pathname } },
  test: {
    include: ['src/**/*.test.ts', 'art/**/*.test.ts', 'tests/**/*.test.ts'],
    globalSetup: ['tests/headless/shelf.ts', 'tests/browser/server.ts'],
    // A process goes on to the next file; `fresh.ts` gives it new modules.
    isolate: false,
    setupFiles: ['tests/fresh.ts'],
    maxConcurrency: availableParallelism(),
    // A whole chapter plays in a test, and machines without a graphics card draw its pages slowly.
    testTimeout: 300_000,
    hookTimeout: 120_000,
  },
});
