/** Which version of a file to fetch, so that a browser never shows an old one after an update. */
import { platform } from './platform';

class Versions {
  private paths = new Map<string, string>();

  /** A JSON map from a path to its versioned path. Without one, every path stands for itself. */
  async load(path: string): Promise<void> {
    const text = await platform().loadText(path);
    if (text === undefined) return;
    try {
      this.paths = new Map(Object.entries(JSON.parse(text) as Record<string, string>));
    } catch {
      console.warn(`Not a version map: ${path}`);
    }
  }

  of(path: string): string {
    return this.paths.get(path) ?? path;
  }
}

export const versions = new Versions();
