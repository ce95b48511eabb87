import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

const path = (file: string): string => new URL(file, import.meta.url).pathname;

/** A process that gets one of these last keeps everybody waiting. */
const LONGEST = [
  'reader/chapters',
  'art/pack',
  'browser/chapter-1-flight',
  'browser/chapter-5',
  'demo/demo',
  'people/people',
  'browser/',
  'sound/sound',
  'skeletons/skeletons',
];

/** Vitest itself only knows after the first run which ones are long. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const place = ({ moduleId }: TestSpecification): number => {
      const found = LONGEST.findIndex(name => moduleId.includes(name));
      return found < 0 ? LONGEST.length : found;
    };
    return files.toSorted((a, b) => place(a) - place(b));
  }
}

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
    sequence: { sequencer: LongestFirst },
    setupFiles: ['tests/fresh.ts'],
    // So many test files at a time, and as many robots; browsers need the rest. With more, all of them lose time.
    maxWorkers: some,
    maxConcurrency: some,
    // One thread per process: background compilation would take cores from the other test processes.
    execArgv: ['--single-threaded'],
    // A whole chapter plays in a test, and machines without a graphics card draw its pages slowly.
    testTimeout: 300_000,
    hookTimeout: 120_000,
  },
});
