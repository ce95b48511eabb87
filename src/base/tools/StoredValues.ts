/** What the device remembers, with types: a value is read as what its default is. */
import { storage } from '#engine';

export class StoredValues {
  /** Without a default, a missing value is nothing; with one, the default is stored as well. */
  static getLocalVar(key: string): string | null;
  static getLocalVar(key: string, defaultValue: number): number;
  static getLocalVar(key: string, defaultValue: string): string | number;
  static getLocalVar(key: string, defaultValue?: string | number): string | number | null {
    // An empty text counts as missing.
    const stored = storage.get(key) || null;
    if (defaultValue === undefined) return stored;
    if (stored === null) {
      storage.set(key, String(defaultValue));
      return defaultValue;
    }
    if (/^[+-]?\d+$/.test(String(defaultValue))) return Number.parseInt(stored, 10);
    if (typeof defaultValue === 'number') return Number.parseFloat(stored);
    return stored;
  }

  static setLocalVar(key: string, value: string | number | null | undefined): void {
    if (value === null || value === undefined) storage.remove(key);
    else storage.set(key, String(value));
  }

  static removeLocalVar(key: string): void {
    storage.remove(key);
  }
}
