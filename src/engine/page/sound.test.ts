import { expect, test, vi } from 'vitest';
import { listenForFirstTap, loadSound, rounded } from './sound';

test('what a voice, an effect and music add up to never passes full scale, and quiet sums stay as they are', () => {
  expect(rounded(0.5)).toBe(0.5);
  expect(rounded(-2.5)).toBeGreaterThanOrEqual(-1);
  expect(rounded(0.9)).toBeGreaterThan(rounded(0.8));
});

test('without Web Audio the game is silent, and taps do no harm', async () => {
  const listeners: (() => void)[] = [];
  const addEventListener = (_: string, listener: () => void): void => void listeners.push(listener);
  vi.stubGlobal('window', { addEventListener });
  vi.stubGlobal('document', { addEventListener, hidden: false });
  listenForFirstTap();
  for (const listener of listeners) listener();
  expect(await loadSound('click.mp3')).toBeUndefined();
  vi.unstubAllGlobals();
});
