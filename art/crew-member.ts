/** One of the crew: gets a path, answers with the file, goes home when nobody is there any more. */
import type { Answer } from './crew';
import { Shelf } from './shelf';

// Before the drawings are read: one that changes meanwhile belongs to another shelf.
const shelf = new Shelf();
const pack = import('./pack');

process.on('message', async (path: string) => {
  let answer: Answer;
  try {
    const { make } = await pack;
    const file = await make(path);
    if (file) await shelf.put(path, file);
    answer = { file };
  } catch (error) {
    answer = { error: `${path}: ${error instanceof Error ? error.stack : error}` };
  }
  process.send?.(answer);
});
