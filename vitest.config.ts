import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'art/**/*.test.ts', 'tests/**/*.test.ts'],
    globalSetup: 'tests/browser/server.ts',
    setupFiles: ['tests/headless/pixi.ts'],
    // A whole chapter plays in a test, and machines without a graphics card draw its pages slowly.
    testTimeout: 300_000,
    hookTimeout: 120_000,
  },
});
