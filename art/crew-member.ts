/** A worker thread of the crew: gets a path, answers with the file. */
import { parentPort } from 'node:worker_threads';
import type { Answer } from './crew';
import { make } from './pack';

parentPort?.on('message', async (path: string) => {
  let answer: Answer;
  try {
    answer = { file: await make(path) };
  } catch (error) {
    answer = { error: `${path}: ${error instanceof Error ? error.stack : error}` };
  }
  parentPort?.postMessage(answer);
});
