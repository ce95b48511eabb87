/** One of the crew: gets a path, answers with the file, goes home when nobody is there any more. */
import type { Answer } from './crew';
import { gameFont } from './font';
import { Shelf } from './shelf';

// Before the drawings are read: one that changes meanwhile belongs to another shelf.
const shelf = new Shelf();

/** Reading all drawings takes seconds, and the font needs none. */
const make = async (path: string): Promise<Uint8Array | undefined> =>
  path.endsWith('.ttf') ? gameFont() : (await import('./pack')).make(path);

process.on('message', async (path: string) => {
  let answer: Answer;
  try {
    const file = await make(path);
    if (file) await shelf.put(path, file);
    answer = { file };
  } catch (error) {
    answer = { error: `${path}: ${error instanceof Error ? error.stack : error}` };
  }
  // Whoever asked may have gone home meanwhile.
  if (process.connected) process.send?.(answer);
});
