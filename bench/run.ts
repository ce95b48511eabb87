/**
 * npm run bench: how much the engine and the game cost on top of PixiJS, as ratios that mean the same on every
 * machine, and how quick reading is.
 */
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { createCanvas } from '@napi-rs/canvas';
import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { build } from 'vite';
import { chromium as findChromium } from '../scripts/browser.mjs';
import { memoryGrowth, slowLineTimes, swipeTime, windowTime } from './reading';

const ROOT = fileURLToPath(new URL('../', import.meta.url));
const PAGES = join(ROOT, 'bench/pages');
const BUILT = join(ROOT, '.cache/bench');
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
};

/** Every picture is the same small one: what counts is the script, not the drawing of the pack. */
const dot = createCanvas(64, 64).toBuffer('image/png');

/** The benches' own, and the one that the title shows. */
const FIRST_PICTURE = /dot\.png|login\/login\.png/;

interface Opened {
  page: Page;
  cdp: CDPSession;
  /** The scripts that it had loaded until then. */
  scripts: string[];
}

const folder = (name: string): string => join(BUILT, name);

async function buildAll(): Promise<void> {
  await build({ root: ROOT, logLevel: 'error', build: { outDir: folder('game'), emptyOutDir: true } });
  for (const name of ['empty', 'pixi', 'engine']) {
    await build({
      configFile: false,
      root: PAGES,
      base: './',
      logLevel: 'error',
      build: {
        target: 'es2022',
        outDir: folder(name),
        emptyOutDir: true,
        rolldownOptions: { input: join(PAGES, `${name}.html`) },
      },
    });
  }
}

function serve(): Promise<string> {
  const server = createServer((request, response) => {
    const path = decodeURI(request.url ?? '/').replace(/\?.*/, '');
    try {
      const file = path.endsWith('.png') ? dot : readFileSync(join(BUILT, path));
      response.writeHead(200, { 'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream' });
      response.end(file);
    } catch {
      response.writeHead(404).end();
    }
  });
  return new Promise(resolve => {
    server.listen(0, () => resolve(`http://localhost:${(server.address() as AddressInfo).port}`));
    server.unref();
  });
}

/** Opens a page and comes back when its first picture has been drawn. */
async function open(browser: Browser, address: string): Promise<Opened> {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const cdp = await page.context().newCDPSession(page);
  // Time of the page's own thread, so that other programs of the machine do not count.
  await cdp.send('Performance.setTimeDomain', { timeDomain: 'threadTicks' });
  await cdp.send('Performance.enable');
  const scripts: string[] = [];
  page.on('request', request => {
    if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname);
  });
  const picture = page.waitForResponse(response => FIRST_PICTURE.test(response.url()));
  await page.goto(address);
  await picture;
  // What loads ahead behind the picture does not count.
  const needed = [...scripts];
  await page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))));
  return { page, cdp, scripts: needed };
}

/** Milliseconds of script that the page has run so far. */
async function scriptTime({ cdp }: Opened): Promise<number> {
  const { metrics } = await cdp.send('Performance.getMetrics');
  return 1000 * (metrics.find(metric => metric.name === 'ScriptDuration')?.value ?? 0);
}

async function frameTime(opened: Opened): Promise<number> {
  const frames = (): Promise<number> => opened.page.evaluate('watched.frames');
  await opened.page.waitForTimeout(1000);
  const [startFrames, startTime] = [await frames(), await scriptTime(opened)];
  await opened.page.waitForTimeout(4000);
  return ((await scriptTime(opened)) - startTime) / ((await frames()) - startFrames);
}

/** The quickest of many runs: the others were disturbed. */
async function moveTime({ page }: Opened): Promise<number> {
  return page.evaluate(`(() => {
    const times = Array.from({ length: 50 }, () => {
      const start = performance.now();
      for (let i = 0; i < 300; i++) watched.onePixelMoves(1000);
      return performance.now() - start;
    });
    return Math.min(...times);
  })()`);
}

/** One page at a time, so that they do not share the processor. */
async function running(browser: Browser, address: string): Promise<[frame: number, moves: number]> {
  const opened = await open(browser, address);
  const times: [number, number] = [await frameTime(opened), await moveTime(opened)];
  await opened.page.close();
  return times;
}

async function startTime(browser: Browser, address: string): Promise<number> {
  const times: number[] = [];
  for (let i = 0; i < 10; i++) {
    const opened = await open(browser, address);
    times.push(await scriptTime(opened));
    await opened.page.close();
  }
  return Math.min(...times);
}

function report(what: string, value: string, aim: string, isGood: boolean): void {
  console.log(`${isGood ? ' ' : '!'} ${what.padEnd(42)} ${value.padEnd(29)} aim: ${aim}`);
}

const times = (ratio: number): string => `${ratio.toFixed(2)} ×`;

console.log('Building…');
await buildAll();
const address = await serve();
console.log('Measuring: ! marks what misses its aim');
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--no-sandbox', '--enable-unsafe-swiftshader'],
});

const [bareFrame, bareMoves] = await running(browser, `${address}/pixi/pixi.html`);
const [frame, moves] = await running(browser, `${address}/engine/engine.html`);
const frames = frame / bareFrame;
report('a frame with 800 flying pictures', `${times(frames)} bare PixiJS`, 'below 1.3', frames < 1.3);
const pixels = moves / bareMoves;
report('1,000 moves by a pixel', `${times(pixels)} bare PixiJS`, 'below 2', pixels < 2);

const start =
  (await startTime(browser, `${address}/game/index.html`)) /
  (await startTime(browser, `${address}/empty/empty.html`));
report('script until the title shows', `${times(start)} an empty PixiJS page`, 'below 2', start < 2);

const { scripts } = await open(browser, `${address}/game/index.html`);
const size = scripts.reduce((sum, path) => sum + gzipSync(readFileSync(join(BUILT, path))).length / 1000, 0);
report('compressed script before the title', `${size.toFixed(0)} KB`, 'under 250 KB', size < 250);
await browser.close();

const line = await slowLineTimes();
const title = size / 200 + line.title / 1000;
report('the way in, at 1.6 Mbit/s', `${title.toFixed(1)} s`, 'under 4 s', title < 4);
const chapter = line.chapter / 1000;
report('from the chapter list to its first picture', `${chapter.toFixed(1)} s`, 'under 3 s', chapter < 3);

const swipe = await swipeTime();
report('a frame in which a finger moves a strip', `${swipe.toFixed(2)} ms`, 'under 1 ms', swipe < 1);
const slowest = await windowTime();
report('opening the slowest window', `${slowest.toFixed(0)} ms`, 'under two frames, 33 ms', slowest < 33);
const growth = await memoryGrowth();
report('memory after fifty changes of chapter', `${times(growth)} before`, 'below 1.05', growth < 1.05);
// The crew of the slow line still draws what nobody waits for any more.
process.exit();
