import { afterEach, expect, test, vi } from 'vitest';
import { pageStorage } from './storage';

const refuse = (): never => {
  throw new DOMException('no');
};

afterEach(() => vi.unstubAllGlobals());

test.each([
  { what: 'full', getItem: () => 'old', before: 'old' },
  { what: 'forbidden', getItem: refuse, before: undefined },
])('storage that is $what costs one line on the console, and the page remembers', ({ getItem, before }) => {
  vi.stubGlobal('localStorage', { getItem, setItem: refuse, removeItem: refuse });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const storage = pageStorage();
  expect(storage.read('step')).toBe(before);
  storage.write('step', '12');
  storage.write('step', '13');
  expect(storage.read('step')).toBe('13');
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
