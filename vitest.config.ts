import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,art,tests,scripts}/**/*.test.ts'],
    // PixiJS wants a little of a browser, also in tests of single modules.
    setupFiles: ['tests/headless/pixi.ts'],
  },
});
