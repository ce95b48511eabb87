import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

const path = (file: string): string => new URL(file, import.meta.url).pathname;

const some = Math.ceil(availableParallelism() * 0.6);

export default defineConfig({
  // What comes in hundreds of modules comes in one file.
  resolve: {
    alias: {
      'pixi.js': path('node_modules/pixi.js/dist/pixi.mjs'),
      '#art/pack': path('tests/headless/drawings.ts'),
      '#art/paths': path('tests/headless/drawings.ts'),
    },
  },
  test: {
    server: { deps: { external: [/\.cache/] } },
    include: ['src/**/*.test.ts', 'art/**/*.test.ts', 'tests/**/*.test.ts'],
    globalSetup: ['tests/headless/shelf.ts', 'tests/browser/server.ts'],
    // A process goes on to the next file; `fresh.ts` gives it new modules.
    isolate: false,
    setupFiles: ['tests/fresh.ts'],
    // So many test files at a time, and as many robots; browsers need the rest. With more, all of them lose time.
    maxWorkers: some,
    maxConcurrency: some,
    // A core that compiles for a neighbour is missing there.
    execArgv: ['--single-threaded'],
    // A whole chapter plays in a test, and machines without a graphics card draw its pages slowly.
    testTimeout: 300_000,
    hookTimeout: 120_000,
  },
});
