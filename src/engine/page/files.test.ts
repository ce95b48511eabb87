import { afterEach, expect, test, vi } from 'vitest';
import { fetchFile, loadPicture } from './files';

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

const words = (): Response => new Response('words');
const noNetwork = (): never => {
  throw new TypeError('Failed to fetch');
};
const busy = (): Response => new Response('', { status: 503 });
const nothingThere = (): Response => new Response('', { status: 404 });
const signIn = (): Response => new Response('Sign in', { headers: { 'Content-Type': 'text/html' } });
const silence = (signal: AbortSignal): Promise<never> =>
  new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

test.each([
  { network: 'gone for a moment', answers: [noNetwork, words], text: 'words' },
  { network: 'gone for good', answers: [noNetwork, noNetwork, noNetwork], text: undefined },
  { network: 'there, but the file is not', answers: [nothingThere], text: undefined },
  { network: 'there, and the server busy', answers: [busy, words], text: 'words' },
  { network: 'one that wants the reader to sign in', answers: [signIn, words], text: 'words' },
  { network: 'lost on the way', answers: [silence, words], text: 'words' },
])('when the network is $network, a file is asked for as often as it helps', async ({ answers, text }) => {
  vi.useFakeTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const asked = vi.fn();
  vi.stubGlobal('fetch', async (path: string, { signal }: { signal: AbortSignal }) => {
    asked(path);
    return answers[asked.mock.calls.length - 1]?.(signal);
  });
  const file = fetchFile('a.txt', found => new TextDecoder().decode(found));
  await vi.runAllTimersAsync();
  expect(await file).toBe(text);
  expect(asked).toHaveBeenCalledTimes(answers.length);
  expect(warn).toHaveBeenCalledTimes(text ? 0 : 1);
});

test('half a picture is no picture, though a browser would draw it', async () => {
  vi.useFakeTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const file = new Uint8Array([
    ...new TextEncoder().encode('RIFF'),
    200,
    0,
    0,
    0,
    ...new TextEncoder().encode('WEBP'),
  ]);
  vi.stubGlobal('fetch', async () => new Response(file));
  const picture = loadPicture('half.png');
  await vi.runAllTimersAsync();
  expect(await picture).toBeUndefined();
  expect(warn.mock.lastCall?.join()).toContain('only a part of it came');
});
