/** The game in Chromium, at any place of the story. Time stands still there until `pass` moves it. */
import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { launch } from '../browser/launch';
import { holdTime } from '../browser/time';
import type { Sight } from './look';

/** Frames in which a touch has had its effect. */
export const SETTLED = 70;

export async function openGame(
  width: number,
  height: number,
  prepare?: (page: Page) => Promise<unknown>,
): Promise<{ page: Page; close: () => Promise<void> }> {
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  const browser = await launch();
  const page = await browser.newPage({ viewport: { width, height } });
  page.setDefaultTimeout(0);
  page.on('pageerror', ({ message }) => console.log(`The page failed: ${message}`));
  page.on('dialog', dialog => void dialog.accept());
  // The compiler names functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = one => one');
  await page.addInitScript(holdTime);
  await prepare?.(page);
  await page.goto(new URL('index.html', server.resolvedUrls?.local[0]).href);
  const close = async (): Promise<void> => {
    await browser.close();
    await server.close();
  };
  return { page, close };
}

/** Draws the last of these frames, which is the slowest part of it, if somebody looks at it. */
export const pass = (page: Page, frames: number, isWatched = true): Promise<unknown> =>
  page.evaluate(`pass(${frames}, ${isWatched})`);

export const look = (page: Page): Promise<Sight> =>
  page.evaluate("import('/tests/film/look.ts').then(({ look }) => look())");

export async function openAt(
  page: Page,
  chapter: number,
  episode: number,
  step?: number | string,
): Promise<void> {
  const place = [chapter, episode, step].filter(Boolean).join(', ');
  await page.evaluate(`import('/scripts/open-at.ts').then(({ openAt }) => openAt(${place}))`);
  while (!(await look(page)).isReading) await pass(page, 10, false);
  await pass(page, SETTLED);
}
