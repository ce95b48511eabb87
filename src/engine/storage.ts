/** What the reader's device remembers: texts under keys. */
import { clock } from './clock';
import { platform } from './platform';

/**
 * Some keys change on every pixel of a swipe, so changes are kept in memory and written once a frame, and at
 * once when the page is hidden or closed.
 */
class Storage {
  private known = new Map<string, string | undefined>();
  private changed = new Set<string>();

  constructor() {
    clock.onFrame(() => this.flush());
  }

  get(key: string): string | undefined {
    if (!this.known.has(key)) this.known.set(key, platform().storage.read(key));
    return this.known.get(key);
  }

  set(key: string, value: string): void {
    if (this.get(key) === value) return;
    this.known.set(key, value);
    this.changed.add(key);
  }

  remove(key: string): void {
    this.known.set(key, undefined);
    this.changed.add(key);
  }

  flush(): void {
    for (const key of this.changed) {
      const value = this.known.get(key);
      if (value === undefined) platform().storage.remove(key);
      else platform().storage.write(key, value);
    }
    this.changed.clear();
  }
}

export const storage = new Storage();
