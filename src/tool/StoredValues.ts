/** What the device remembers, with types: a value is read as what its default is. */
import { storage } from '#engine';

export class StoredValues {
  /** Without a default, a missing value is nothing; with one, the default is stored as well. */
  static getLocalVar(key: string): string | null;
  static getLocalVar(key: string, defaultValue: number): number;
  static getLocalVar(key: string, defaultValue: string): string | number;
  static getLocalVar(key: string, defaultValue?: string | number): string | number | null {
    // An empty text counts as missing, and so does one that should be a number and is none.
    const stored = storage.get(key) || null;
    if (defaultValue === undefined) return stored;
    const value = stored === null ? Number.NaN : readLike(defaultValue, stored);
    if (!Number.isNaN(value)) return value;
    storage.set(key, String(defaultValue));
    return defaultValue;
  }

  static setLocalVar(key: string, value: string | number | null | undefined): void {
    if (value === null || value === undefined) storage.remove(key);
    else storage.set(key, String(value));
  }

  static removeLocalVar(key: string): void {
    storage.remove(key);
  }
}

function readLike(example: string | number, text: string): string | number {
  const isWhole = typeof example === 'number' ? Number.isInteger(example) : /^[+-]?\d+$/.test(example);
  if (isWhole) return Number.parseInt(text, 10);
  return typeof example === 'number' ? Number.parseFloat(text) : text;
}
