/** One server for all tests in a browser, so that a fresh clone draws every picture once. */
import { createServer } from 'vite';
import type { TestProject } from 'vitest/node';
import { blankPack } from './blank';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the game is served. */
    address: string;
  }
}

export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const server = await createServer({
    logLevel: 'error',
    plugins: [blankPack()],
    server: { port: 0, hmr: false, watch: null },
  });
  await server.listen();
  project.provide('address', server.resolvedUrls?.local[0] ?? '');
  return () => server.close();
}
