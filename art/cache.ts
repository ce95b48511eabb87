/** Keeps made files under .cache/ by what they were made from, so that nothing unchanged is made twice. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

const FOLDER = new URL('../.cache/art/', import.meta.url);

/** `recipe` is everything that the result depends on: a drawing's markup, a line with its voice. */
export async function kept(
  recipe: string | Uint8Array,
  make: () => Promise<Uint8Array>,
): Promise<Uint8Array> {
  const name = createHash('sha1').update(recipe).digest('hex');
  const file = new URL(name, FOLDER);
  const old = await readFile(file).catch(() => undefined);
  if (old) return old;
  const made = await make();
  await mkdir(FOLDER, { recursive: true });
  // Renamed when complete: somebody else may be making the same file right now.
  const draft = new URL(`${name}.${process.pid}.${Math.random()}`, FOLDER);
  await writeFile(draft, made);
  await rename(draft, file);
  return made;
}
