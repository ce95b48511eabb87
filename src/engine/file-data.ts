/** The content of a picture file as a text that others can take over: a data address. */
import { fetchFile } from './page/files';
import { versions } from './versions';

/** Always said to be a PNG, as the apps expect; what it is, they see from its first bytes. */
export async function pictureData(path: string): Promise<string | undefined> {
  const file = await fetchFile(versions.of(path), found => found);
  if (!file) return undefined;
  let bytes = '';
  for (const byte of new Uint8Array(file)) bytes += String.fromCharCode(byte);
  return `data:image/png;base64,${btoa(bytes)}`;
}
