/**
 * Fetches files. Unless a file is missing, a failed request is repeated after growing pauses: phones lose their
 * network, servers are busy, and some networks answer everything with their own sign-in page. A file that does not
 * come costs one line on the console.
 */
import { ImageSource, Texture } from 'pixi.js';

/** Milliseconds without new data after which a request is given up. Each repetition gets as much more. */
const SILENCE = 20_000;
/** Milliseconds before each new try. */
const RETRIES = [1000, 1000];
/** Retry delays for pictures, JSON and fonts, in ms. */
const LONG_RETRIES = [1000, 2000, 4000, 8000, 15_000];

/** The server has no such file. */
class Missing extends Error {}

export async function fetchFile<Result>(
  path: string,
  read: (file: ArrayBuffer) => Result | Promise<Result>,
  pauses: readonly number[] = RETRIES,
  patience = SILENCE,
): Promise<Result | undefined> {
  try {
    return await read(await download(path, patience));
  } catch (error) {
    const [pause, ...others] = pauses;
    if (pause && !(error instanceof Missing)) {
      await new Promise(resolve => setTimeout(resolve, pause));
      return fetchFile(path, read, others, patience + SILENCE);
    }
    console.warn(`Could not load ${path}: ${error instanceof Error ? error.message : error}`);
    return undefined;
  }
}

/** A slow download may take as long as it needs. */
async function download(path: string, patience: number): Promise<ArrayBuffer> {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const listen = (): void => {
    clearTimeout(silence);
    silence = setTimeout(() => request.abort(), patience);
  };
  listen();
  try {
    const { ok, status, headers, body } = await fetch(path, { signal: request.signal });
    if (status === 404 || status === 410) throw new Missing('there is no such file');
    if (!ok) throw new Error(`the server says ${status}`);
    if (headers.get('Content-Type')?.startsWith('text/html')) throw new Error('a page came in its place');
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      parts.push(part.value);
      listen();
    }
    return joined(parts);
  } finally {
    clearTimeout(silence);
  }
}

/** In the page's own memory: a `Blob` lies with the browser, and each look into one takes a way there and back. */
function joined(parts: readonly Uint8Array[]): ArrayBuffer {
  const file = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let end = 0;
  for (const part of parts) {
    file.set(part, end);
    end += part.length;
  }
  return file.buffer;
}

export const jsonOf = (file: ArrayBuffer): unknown => JSON.parse(new TextDecoder().decode(file));

export const loadJson = (path: string): Promise<unknown> => fetchFile(path, jsonOf, LONG_RETRIES);

export const loadPicture = (path: string): Promise<Texture | undefined> =>
  fetchFile(path, file => textureOf(file, path), LONG_RETRIES);

async function textureOf(file: ArrayBuffer, label: string): Promise<Texture> {
  if (isCut(file)) throw new Error('only a part of it came');
  // An image element, which keeps the packed file until somebody looks: a chapter has hundreds, and their
  // pixels would fill a phone.
  const resource = new Image();
  const loaded = new Promise((resolve, reject) => {
    resource.onload = resolve;
    resource.onerror = () => reject(new Error('not a picture'));
  });
  resource.src = URL.createObjectURL(new Blob([file]));
  await loaded.finally(() => URL.revokeObjectURL(resource.src));
  return new Texture({ source: new ImageSource({ resource, label }) });
}

/** Browsers draw half a file as half a picture, without an error. A WebP contains its own length. */
function isCut(file: ArrayBuffer): boolean {
  const isWebp = new TextDecoder().decode(file.slice(8, 12)) === 'WEBP';
  return isWebp && file.byteLength < new DataView(file).getUint32(4, true) + 8;
}

export async function loadFont(family: string, path: string): Promise<boolean> {
  const font = await fetchFile(path, file => new FontFace(family, file).load(), LONG_RETRIES);
  if (font) document.fonts.add(font);
  return font !== undefined;
}
