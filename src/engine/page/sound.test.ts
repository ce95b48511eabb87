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

test.each([
  [['suspended'], 1],
  [['running'], 0],
  [['suspended', 'running'], 0],
])('a sound whose device is %j ends by itself %i times', async (states, times) => {
  vi.useFakeTimers();
  class Node {
    gain = { value: 1 };
    connect = (next: unknown) => next;
    disconnect(): void {}
    start(): void {}
  }
  const audio = {
    /** What is found at each look; the last one stays. */
    get state() {
      return states.length > 1 ? states.shift() : states[0];
    },
    currentTime: 0,
    destination: {},
    decodeAudioData: async () => ({ duration: 2 }),
  };
  vi.stubGlobal('AudioContext', function open() {
    return audio;
  });
  for (const name of ['GainNode', 'WaveShaperNode', 'AudioBufferSourceNode']) vi.stubGlobal(name, Node);
  vi.stubGlobal('document', { hidden: false });
  vi.stubGlobal('fetch', async () => new Response(new ArrayBuffer(8)));
  vi.resetModules();
  const { loadSound } = await import('./sound');
  const ended = vi.fn();
  (await loadSound('voice.mp3'))?.play({ volume: 1, loop: false, ended });
  await vi.advanceTimersByTimeAsync(5000);
  expect(ended).toHaveBeenCalledTimes(times);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
