/** One of the crew: gets a path, answers with the file, goes home when nobody is there any more. */
import type { Answer } from './crew';
import { make } from './pack';

process.on('message', async (path: string) => {
  let answer: Answer;
  try {
    answer = { file: await make(path) };
  } catch (error) {
    answer = { error: `${path}: ${error instanceof Error ? error.stack : error}` };
  }
  process.send?.(answer);
});
