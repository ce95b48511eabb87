/** Keeps made files under .cache/ by what they were made from, so that nothing unchanged is made twice. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

const FOLDER = new URL('../.cache/art/', import.meta.url);

/** `recipe` is everything that the result depends on: a drawing's markup with its painter, a line with its voice. */
export async function kept(
  recipe: string | Uint8Array,
  make: () => Promise<Uint8Array>,
): Promise<Uint8Array> {
  const file = new URL(createHash('sha1').update(recipe).digest('hex'), FOLDER);
  const old = await readFile(file).catch(() => undefined);
  if (old) return old;
  const made = await make();
  await keep(file, made);
  return made;
}

/** Renamed when complete: somebody else may be making the same file right now. */
export async function keep(file: URL, content: Uint8Array): Promise<void> {
  await mkdir(new URL('./', file), { recursive: true });
  const draft = new URL(`${file}.${process.pid}.${Math.random()}`);
  await writeFile(draft, content);
  await rename(draft, file);
}
