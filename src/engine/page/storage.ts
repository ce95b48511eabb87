/** The browser's own storage. Where it is forbidden or full, the reader plays on and only memory remembers. */
import type { TextStorage } from '../platform';

/** `isSpare` names what goes first when space is short. */
export function pageStorage(isSpare: (key: string) => boolean = () => false): TextStorage {
  /** What was refused, in the order in which it was written. */
  const memory = new Map<string, string>();
  let isWarned = false;
  const attempt = <Result>(action: () => Result): Result | undefined => {
    try {
      return action();
    } catch (error) {
      if (!isWarned)
        console.warn('The browser keeps no data: progress lasts until the page is closed.', error);
      isWarned = true;
      return undefined;
    }
  };
  const keep = (key: string, value: string): boolean =>
    attempt(() => {
      localStorage.setItem(key, value);
      return true;
    }) ?? false;
  const makeRoom = (): boolean =>
    attempt(() => {
      const spare = Object.keys(localStorage).filter(isSpare);
      for (const key of spare) {
        memory.set(key, localStorage.getItem(key) ?? '');
        localStorage.removeItem(key);
      }
      return spare.length > 0;
    }) ?? false;
  return {
    read: key => memory.get(key) ?? attempt(() => localStorage.getItem(key)) ?? undefined,
    write(key, value) {
      memory.delete(key);
      memory.set(key, value);
      // What was refused before may have room now.
      for (const [name, text] of [...memory]) {
        const isKept = keep(name, text) || (!isSpare(name) && makeRoom() && keep(name, text));
        if (isKept) memory.delete(name);
      }
    },
    remove(key) {
      memory.delete(key);
      attempt(() => localStorage.removeItem(key));
    },
  };
}
