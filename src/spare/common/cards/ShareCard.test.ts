/*
 * Puts a `ShareCard` on a stage with stubbed `fetch` and `shareImage`, and drives it by engine
 * frames and taps. Each offer sets a picture, plays the card, shows the button and taps it twice,
 * where only the later tap may reach the host. Three offers share one card and one text cache, so
 * the fetches add up over them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock, create, ENGINE_FRAME, openStage, pointer, stage, startEngine } from '#engine';
import { World } from '../../../../tests/headless/world';
import { ShareCard } from './ShareCard';

/**
 * A response body can be read only once, so each fetch gets a new one. The bytes 1, 2, 255 are
 * `AQL/` in Base64.
 */
const fetched = vi.fn(() => Promise.resolve(new Response(Uint8Array.of(1, 2, 255))));
const shareImage = vi.fn();

beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  openStage(750, 1624);
  vi.stubGlobal('fetch', fetched);
  vi.stubGlobal('shareImage', shareImage);
});

afterEach(() => vi.unstubAllGlobals());

test('the host gets the picture of the card, which is fetched once', async () => {
  const card = stage.addChild(create(ShareCard));
  const offer = async (path: string): Promise<void> => {
    card.setData(path);
    card.play();
    expect(card.btn_share.visible).toBe(false);
    card.btn_share.visible = true;
    await vi.waitFor(() => expect(card.btn_share.width).toBeGreaterThan(0));
    // The mock keeps counting over all offers, so each compares with its own start.
    const times = shareImage.mock.calls.length;
    for (let frame = 0; frame < 55; frame += 1) {
      // Too early a tap shares nothing.
      if (frame === 30) tap();
      clock.advance(ENGINE_FRAME);
    }
    expect(shareImage).toHaveBeenCalledTimes(times);
    tap();
    await vi.waitFor(() => expect(shareImage).toHaveBeenCalledTimes(times + 1));
  };
  for (const path of ['pack/share/share7.png', 'pack/share/share7.png', 'pack/share/other.png'])
    await offer(path);
  // Three offers, two fetches: the second share7 comes from the cache, and other.png does not
  // match the pattern and falls back to card 1.
  expect(fetched.mock.calls.map(([path]: unknown[]) => path)).toEqual([
    'pack/share/share7.png',
    'pack/share/share1.png',
  ]);
  expect(shareImage).toHaveBeenLastCalledWith(8472, 'data:image/png;base64,AQL/');
});

function tap(): void {
  pointer.down(300, 1320);
  pointer.up(300, 1320);
}
