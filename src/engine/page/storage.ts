/** The browser's own storage. Where it is forbidden or full, the reader plays on and only memory remembers. */
import type { TextStorage } from '../platform';

export function pageStorage(): TextStorage {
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
  return {
    read: key => memory.get(key) ?? attempt(() => localStorage.getItem(key)) ?? undefined,
    write(key, value) {
      const isKept = attempt(() => {
        localStorage.setItem(key, value);
        return true;
      });
      if (isKept) memory.delete(key);
      else memory.set(key, value);
    },
    remove(key) {
      memory.delete(key);
      attempt(() => localStorage.removeItem(key));
    },
  };
}
