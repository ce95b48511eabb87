/** Which version of a file to fetch, so that a browser never shows an old one after an update. */
import { platform } from './platform';

class Versions {
  private paths = new Map<string, string>();

  /** A JSON map from a path to its versioned path. Without one, every path stands for itself. */
  async load(path: string): Promise<void> {
    const paths = (await platform().loadJson(path)) ?? {};
    this.paths = new Map(Object.entries(paths as Record<string, string>));
  }

  of(path: string): string {
    return this.paths.get(path) ?? path;
  }
}

export const versions = new Versions();
