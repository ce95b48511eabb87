/** Fetches files. One that is missing, broken or too slow costs a line on the console and nothing else. */
import { ImageSource, Texture } from 'pixi.js';

/** So that one hanging request never blocks a loading bar. */
const TIME_LIMIT = 20_000;
/** Phones lose their network for a moment. Milliseconds before each new try. */
const BLINK = [1000, 1000];
/** A picture is worth a longer wait: a button without one could not even be tapped. */
const TUNNEL = [1000, 2000, 4000, 8000, 15_000];

export async function fetchFile<Result>(
  path: string,
  read: (response: Response) => Promise<Result>,
  pauses: readonly number[] = BLINK,
): Promise<Result | undefined> {
  try {
    const response = await fetch(path, { signal: AbortSignal.timeout(TIME_LIMIT) });
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    return await read(response);
  } catch (error) {
    const isOffline = error instanceof TypeError;
    const [pause, ...others] = pauses;
    if (isOffline && pause) {
      await new Promise(resolve => setTimeout(resolve, pause));
      return fetchFile(path, read, others);
    }
    console.warn(`Could not load ${path}: ${error instanceof Error ? error.message : error}`);
    return undefined;
  }
}

export const loadText = (path: string): Promise<string | undefined> =>
  fetchFile(path, response => response.text());

export const loadPicture = (path: string): Promise<Texture | undefined> =>
  fetchFile(path, response => textureOf(response, path), TUNNEL);

async function textureOf(response: Response, label: string): Promise<Texture> {
  // An image element, which keeps the packed file until somebody looks: a chapter has hundreds, and their
  // pixels would fill a phone.
  const resource = new Image();
  const loaded = new Promise((resolve, reject) => {
    resource.onload = resolve;
    resource.onerror = () => reject(new Error('not a picture'));
  });
  resource.src = URL.createObjectURL(await response.blob());
  await loaded.finally(() => URL.revokeObjectURL(resource.src));
  return new Texture({ source: new ImageSource({ resource, label }) });
}

export async function loadFont(family: string, path: string): Promise<void> {
  const file = await fetchFile(path, response => response.arrayBuffer());
  if (!file) return;
  try {
    document.fonts.add(await new FontFace(family, file).load());
  } catch (error) {
    console.warn(`Not a font: ${path}`, error);
  }
}
