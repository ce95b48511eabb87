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

test('what was refused is written as soon as there is room, and what can be spared makes room', () => {
  const kept: Record<string, string> = {};
  let room = 20;
  const setItem = (key: string, value: string): void => {
    const others = Object.entries(kept).filter(([name]) => name !== key);
    if ([...others, [key, value]].join('').length > room) refuse();
    Object.defineProperty(kept, key, { value, enumerable: true, configurable: true });
  };
  const methods = {
    getItem: (key: string) => kept[key] ?? null,
    setItem,
    removeItem: (key: string) => delete kept[key],
  };
  vi.stubGlobal('localStorage', new Proxy(kept, { get: (_, name) => methods[name as keyof typeof methods] }));
  vi.spyOn(console, 'warn').mockReturnValue();
  const storage = pageStorage(key => key === 'recap');
  storage.write('recap', 'twelve words');
  storage.write('choice', 'second');
  expect([kept, storage.read('recap')]).toEqual([{ choice: 'second' }, 'twelve words']);
  storage.write('cards', 'a long list');
  expect(kept).toEqual({ choice: 'second' });
  room = 60;
  storage.write('step', '12');
  expect(kept).toEqual({ choice: 'second', recap: 'twelve words', cards: 'a long list', step: '12' });
});
