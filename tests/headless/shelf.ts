/** A folder for the bundles of one run, so that not every test file makes its own. Packages are found from there. */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { TestProject } from 'vitest/node';

/** What a broken run leaves here goes with the old shelves of pictures. */
const SHELVES = fileURLToPath(new URL('../../.cache/shelves/', import.meta.url));

export default function prepare(project: TestProject): () => void {
  mkdirSync(SHELVES, { recursive: true });
  const shelf = mkdtempSync(`${SHELVES}tests-`);
  const clear = (): void => rmSync(shelf, { recursive: true, force: true });
  process.env.VELMORA_BUNDLES = shelf;
  project.onTestsRerun(() => {
    clear();
    mkdirSync(shelf);
  });
  return clear;
}
