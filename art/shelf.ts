/**
 * Made files by their paths, for as long as nothing changes that any of them is made from: whoever asks again has
 * them without a drawing being read.
 */
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { keep } from './cache';
import { ownPaths } from './own';
import { chapterCatalogues, stateOf, storyFiles } from './sources';

const MAKERS = ['./pack.ts', './crew-member.ts'].map(name => new URL(name, import.meta.url));
const SHELVES = new URL('../.cache/shelves/', import.meta.url);
/** Each change of a drawing begins a new shelf; after two days without one, an old shelf goes. */
const KEPT_FOR = 2 * 24 * 60 * 60 * 1000;

export class Shelf {
  constructor(
    readonly state = stateOf([...MAKERS, ...chapterCatalogues(), ...storyFiles()], ...ownPaths()),
  ) {}

  /** Where a file lies, or would. */
  place(path: string): URL {
    return new URL(`${this.state}/${path}`, SHELVES);
  }

  get(path: string): Uint8Array | undefined {
    const file = this.place(path);
    return isShelved(path) && existsSync(file) ? readFileSync(file) : undefined;
  }

  async put(path: string, file: Uint8Array): Promise<void> {
    if (isShelved(path)) await keep(this.place(path), file);
  }

  static tidy(): void {
    if (!existsSync(SHELVES)) return;
    for (const name of readdirSync(SHELVES)) {
      const shelf = new URL(name, SHELVES);
      if (Date.now() - statSync(shelf).mtimeMs > KEPT_FOR) rmSync(shelf, { recursive: true, force: true });
    }
  }
}

/** The font is cut to texts from everywhere. */
const isShelved = (path: string): boolean => !path.endsWith('.ttf');
