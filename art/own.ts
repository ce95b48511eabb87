/** Files of your own lie in artwork/, under the game's paths, and win over drawn and spoken ones. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { SkeletonFile } from '#game/engine/skeleton-format';

export const artwork = { folder: new URL('../artwork/', import.meta.url) };

/** Nobody lives in it, so the still picture stays. */
const nobody: SkeletonFile = { parts: [], animations: [] };
/** Beside her own lines the heroine has a small picture. */
const STILL: Record<string, string> = { lira: 'role7' };

export function own(path: string): Uint8Array | undefined {
  const place = placeOf(path);
  if (place) return readFileSync(place);
  const name = basename(path, '.sk');
  const isStill = path.endsWith('.sk') && placeOf(`pack/combg/${STILL[name] ?? name}.png`);
  return isStill ? Buffer.from(JSON.stringify(nobody)) : undefined;
}

export const isOwn = (path: string): boolean => placeOf(path) !== undefined;

export const ownPaths = (): string[] =>
  existsSync(artwork.folder)
    ? readdirSync(artwork.folder, { recursive: true })
        .map(String)
        .filter(path => /^(pack|res|font)\/.*\.\w+$/.test(path))
    : [];

/** A sound is the same file under both of its names. */
function placeOf(path: string): URL | undefined {
  const twin = path.replace(/(mp3|ogg)$/, kind => (kind === 'mp3' ? 'ogg' : 'mp3'));
  return [path, twin]
    .map(name => new URL(name, artwork.folder))
    .find(file => file.href.startsWith(artwork.folder.href) && existsSync(file));
}
