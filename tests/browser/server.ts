/** The built game for all tests in a browser: a page of it needs a handful of scripts instead of hundreds. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type Plugin, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { blankPack } from './blank';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the game is served. */
    address: string;
  }
}

export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const outDir = mkdtempSync(join(tmpdir(), 'velmora-'));
  // The other tests don't wait for it.
  const building = build({ logLevel: 'error', build: { outDir } });
  const whenBuilt: Plugin = {
    name: 'velmora-when-built',
    configurePreviewServer({ middlewares }) {
      middlewares.use((_request, _response, next) => void building.then(() => next(), next));
    },
  };
  const server = await preview({
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
    plugins: [whenBuilt, blankPack()],
  });
  project.provide('address', server.resolvedUrls?.local[0] ?? '');
  return async () => {
    await building;
    await server.close();
    rmSync(outDir, { recursive: true });
  };
}
