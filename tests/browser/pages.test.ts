/*
 * Opens each page of the build and checks that it does its part: three start the game, two work
 * without it, and a broken start shows the reader a message. Tests that pass prepare get a page of
 * their own that is not used again, since its routes and init scripts would stay on it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { phones } from './phone';

const open = phones();

/**
 * This is sent to the page as source text, so it can use nothing from this file. A missing record
 * counts as not saved.
 */
const hasSaved = (): boolean => localStorage.getItem('_saveStr')?.includes('"isCun":1') ?? false;

test.each(['index.html', 'host.html', 'bare.html'])('%s starts the game', async name => {
  const phone = await open(name);
  await phone.until(hasSaved);
  expect(phone.errors).toEqual([]);
});

test.each<[reader: string, prepare: (page: Page) => Promise<unknown>, says: string]>([
  [
    'whose browser is too old',
    page => page.addInitScript('delete Array.prototype.findLast'),
    '这个浏览器太旧，打不开这个故事。请更新系统或浏览器，或换一个浏览器打开。',
  ],
  [
    'who loses the connection',
    page => page.route('**/main-*.js', route => route.abort()),
    '没有连上。再试一次',
  ],
])('a reader %s reads why nothing comes', async (_, prepare, says) => {
  const { page } = await open('index.html', { prepare });
  expect(await page.textContent('[role=alert]')).toBe(says);
});

test('the pages without the game do their own work', async () => {
  const analytics = await open('analytics.html');
  const login = await open('login.html');
  await expect.poll(() => login.alerts).toEqual(['close not', 'yqInitSucc end---------', 'undefined']);
  expect([...analytics.errors, ...login.errors]).toEqual([]);
});

test('in a host app, a page that goes to the background is saved there, and again when the host refuses', async () => {
  const hostScript = `pushes = [];
    saveBookHistory = (book, slot, current, title, text, answer) => {
      pushes.push({ slot, text });
      answer({ code: 1 });
    };
    report = sendRequest = () => {};`;
  const phone = await open('host.html', {
    prepare: page =>
      page.route('**/host-stub.js', route =>
        route.fulfill({ contentType: 'text/javascript', body: hostScript }),
      ),
  });
  await phone.until(hasSaved);
  const { page } = phone;
  // The list is emptied first, so that what was pushed while the game started does not count.
  await page.evaluate('pushes.length = 0; onEventNotify("5")');
  // The stub answers each push with code 1, so a second push for slot 1 shows that the game tried
  // again.
  await phone.until('pushes.filter(({ slot }) => slot === 1).length > 1');
  const [first, again] = await page.evaluate<{ text: string }[]>('pushes.filter(({ slot }) => slot === 1)');
  expect(first.text).toContain('"isCun":1');
  // The second push must carry the record exactly as it lies in localStorage.
  expect(again.text).toBe(await page.evaluate(() => localStorage.getItem('_saveStr')));
});
