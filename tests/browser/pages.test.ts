import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { chromium as installed } from '../../scripts/browser.mjs';

let server: ViteDevServer;
let browser: Browser;

beforeAll(async () => {
  server = await createServer({ logLevel: 'error', server: { port: 0 } });
  await server.listen();
  browser = await chromium.launch({
    executablePath: installed(),
    args: ['--no-sandbox', '--use-angle=swiftshader'],
  });
});

afterEach(() => Promise.all(browser.contexts().map(context => context.close())));

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** A page of the game on a phone that remembers nothing, with what went wrong and what it said to the reader. */
async function open(
  name: string,
  hostScript?: string,
): Promise<{ page: Page; errors: string[]; alerts: string[] }> {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  const errors: string[] = [];
  const alerts: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  page.on('dialog', dialog => {
    alerts.push(dialog.message());
    void dialog.accept();
  });
  if (hostScript) {
    await page.route('**/host-stub.js', route =>
      route.fulfill({ contentType: 'text/javascript', body: hostScript }),
    );
  }
  await page.goto(new URL(name, server.resolvedUrls?.local[0]).href);
  return { page, errors, alerts };
}

const hasSaved = (): boolean => localStorage.getItem('_saveStr')?.includes('"isCun":1') ?? false;

test.each(['index.html', 'host.html', 'bare.html'])('%s starts the game', async name => {
  const { page, errors } = await open(name);
  await page.waitForFunction(hasSaved);
  expect(errors).toEqual([]);
});

test('the pages without the game do their own work', async () => {
  const analytics = await open('analytics.html');
  const login = await open('login.html');
  await expect.poll(() => login.alerts).toEqual(['close not', 'yqInitSucc end---------', 'undefined']);
  expect([...analytics.errors, ...login.errors]).toEqual([]);
});

test('in a host app, a page that goes to the background is saved there, and again when the host refuses', async () => {
  const { page } = await open(
    'host.html',
    `pushes = [];
     saveBookHistory = (book, slot, current, title, text, answer) => {
       pushes.push({ slot, text });
       answer({ code: 1 });
     };
     report = sendRequest = () => {};`,
  );
  await page.waitForFunction(hasSaved);
  await page.evaluate('pushes.length = 0; onEventNotify("5")');
  await page.waitForFunction('pushes.filter(({ slot }) => slot === 1).length > 1');
  const [first, again] = await page.evaluate<{ text: string }[]>('pushes.filter(({ slot }) => slot === 1)');
  expect(first.text).toContain('"isCun":1');
  expect(again.text).toBe(await page.evaluate(() => localStorage.getItem('_saveStr')));
});
