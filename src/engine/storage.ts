/** What the reader's device remembers: texts under keys. */
import { clock } from './clock';
import { platform } from './platform';

interface Change {
  key: string;
  value: string | undefined;
}

/**
 * Some keys change on every pixel of a swipe, so changes are kept in memory and written once a frame, and at
 * once when the page is hidden or closed. They are written in the order in which they were made: a page that
 * dies in the middle leaves a state that the game was in.
 */
class Storage {
  private known = new Map<string, string | undefined>();
  private changes: Change[] = [];
  private isClosed = false;

  constructor() {
    clock.onFrame(() => this.flush());
  }

  get(key: string): string | undefined {
    if (!this.known.has(key)) this.known.set(key, platform().storage.read(key));
    return this.known.get(key);
  }

  /** As the device has it now: another page of the game may have written it in the meantime. */
  getAgain(key: string): string | undefined {
    this.restore();
    if (!this.changes.some(change => change.key === key)) this.known.delete(key);
    return this.get(key);
  }

  /** Whether another page of the game has written it since this one knew it. */
  isOutdated(key: string): boolean {
    this.flush();
    this.restore();
    return this.known.has(key) && this.known.get(key) !== platform().storage.read(key);
  }

  set(key: string, value: string): void {
    if (this.get(key) !== value) this.change(key, value);
  }

  remove(key: string): void {
    if (this.get(key) !== undefined) this.change(key, undefined);
  }

  /** From now on nothing is written any more: another page of the game knows better. */
  close(): void {
    this.isClosed = true;
  }

  flush(): void {
    const changes = this.isClosed ? [] : this.changes;
    if (changes.length > 0) this.restore();
    this.changes = [];
    for (const { key, value } of changes) {
      if (value === undefined) platform().storage.remove(key);
      else platform().storage.write(key, value);
    }
  }

  /** Browsers delete a site's data by themselves, even under an open page. What is known is then written again. */
  private restore(): void {
    if (this.isClosed) return;
    const isChanged = (key: string): boolean => this.changes.some(change => change.key === key);
    const stored: [string, string][] = [];
    for (const [key, value] of this.known) {
      if (value === undefined || isChanged(key)) continue;
      if (platform().storage.read(key) !== undefined) return;
      stored.push([key, value]);
    }
    for (const [key, value] of stored) platform().storage.write(key, value);
  }

  private change(key: string, value: string | undefined): void {
    this.known.set(key, value);
    const last = this.changes.at(-1);
    if (last?.key === key) last.value = value;
    else this.changes.push({ key, value });
  }
}

export const storage = new Storage();
