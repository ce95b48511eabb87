/** A folder for the bundles of one run, so that not every test file makes its own. */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';

export default function prepare(project: TestProject): () => void {
  const shelf = mkdtempSync(join(tmpdir(), 'velmora-'));
  const clear = (): void => rmSync(shelf, { recursive: true, force: true });
  process.env.VELMORA_BUNDLES = shelf;
  project.onTestsRerun(() => {
    clear();
    mkdirSync(shelf);
  });
  return clear;
}
