import { type Browser, chromium } from 'playwright-core';
import { chromium as installed } from '../../scripts/browser.mjs';

/** Chromium on a machine without a graphics card: only the game draws with what stands in for one, not the page. */
export const launch = (): Promise<Browser> =>
  chromium.launch({
    executablePath: installed(),
    args: [
      '--no-sandbox',
      '--use-angle=swiftshader',
      '--disable-gpu-compositing',
      '--disable-gpu-rasterization',
      // The other cores have tests of their own.
      '--js-flags=--single-threaded',
    ],
  });
