/** One of the crew: gets a path, answers with the file, goes home when nobody is there any more. */
import { gameFont } from './font';
import { Shelf } from './shelf';

/** An error comes as its text. */
export type Answer = { file?: Uint8Array; error?: string };

/** Of the sources that this member was bundled from. */
const shelf = new Shelf(process.argv[2]);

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
