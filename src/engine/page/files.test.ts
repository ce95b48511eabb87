import { afterEach, expect, test, vi } from 'vitest';
import { loadPicture, loadText } from './files';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a picture is awaited while a train is in a tunnel', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  const gaveUp = vi.fn();
  void loadPicture('a.png').then(gaveUp);
  await vi.advanceTimersByTimeAsync(25_000);
  expect(gaveUp).not.toHaveBeenCalled();
  await vi.runAllTimersAsync();
  expect(gaveUp).toHaveBeenCalledWith(undefined);
});

test.each([
  { network: 'gone for a moment', answers: [undefined, 200], text: 'words', asked: 2 },
  { network: 'gone for good', answers: [], text: undefined, asked: 3 },
  { network: 'there, but the file is not', answers: [404], text: undefined, asked: 1 },
])('when the network is $network, a file is asked for $asked times', async ({ answers, text, asked }) => {
  vi.useFakeTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const fetch = vi.fn(async () => {
    const status = answers.shift();
    if (!status) throw new TypeError('Failed to fetch');
    return new Response('words', { status });
  });
  vi.stubGlobal('fetch', fetch);
  const file = loadText('a.txt');
  await vi.runAllTimersAsync();
  expect(await file).toBe(text);
  expect(fetch).toHaveBeenCalledTimes(asked);
  expect(warn).toHaveBeenCalledTimes(text ? 0 : 1);
});
