/**
 * A phone with the game's page in it. Places on the screen are those of the design, 750 × 1624. The test moves the
 * clock of the page, so that nobody waits for a fade; only files take their own time.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, inject } from 'vitest';
import { answerWithBlanks } from './blank-files';
import { launch } from './launch';
import { holdTime } from './time';

/** The shape of a long phone, but small: a machine without a graphics card draws it fast. */
const VIEWPORT = { width: 90, height: 195 };
const SCALE = VIEWPORT.width / 750;
/** So many touches, or looks at the page, without what the test waits for mean that it never comes. */
const PATIENCE = 300;

/** Works in the page: from here on nobody looks, and without a graphics card drawing takes most of the time. */
function lookAway(): void {
  const nothing = (): void => {};
  Object.assign(WebGL2RenderingContext.prototype, { drawElements: nothing, texImage2D: nothing });
}

/** Works in the page: lets time pass until a place of the picture is golden. Places are shares of its width. */
async function waitForGold({ x, y, patience }: Record<'x' | 'y' | 'patience', number>): Promise<boolean> {
  const eye = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  for (let i = 0; i < patience; i++) {
    // What is on its way from the server takes its own time.
    await new Promise(done => setTimeout(done, 10));
    await window.pass(5);
    const canvas = document.querySelector('canvas');
    if (!canvas || !eye) continue;
    eye.drawImage(canvas, -x * canvas.width, -y * canvas.width);
    const [red, , blue] = eye.getImageData(0, 0, 1, 1).data;
    if (red > 200 && blue < 190) return true;
  }
  return false;
}

interface Device {
  /** What it remembers from earlier, by key. */
  remembers?: Record<string, object>;
  /** What else is unusual about it; the next test gets another one. */
  prepare?: (page: Page) => Promise<unknown>;
}

/** A browser for the tests of a file; the answer opens a page of the game on a phone of its own. */
export function phones(): (name: string, device?: Device) => Promise<Phone> {
  let browser: Browser;
  /** Pages of this test, and those for the next one: a new page takes longer than the way to the title. */
  let used: Page[] = [];
  let free: Page[] = [];

  beforeAll(async () => {
    browser = await launch();
  });
  afterEach(() => {
    for (const page of used) page.removeAllListeners();
    free = [...free, ...used];
    used = [];
  });
  afterAll(() => browser?.close());

  const takePage = async (): Promise<Page> => {
    const page = await browser.newPage({ viewport: VIEWPORT });
    await page.addInitScript(answerWithBlanks);
    await page.addInitScript(holdTime);
    return page;
  };

  return async (name, { remembers = {}, prepare } = {}) => {
    const page = (!prepare && free.pop()) || (await takePage());
    if (!prepare) used.push(page);
    await prepare?.(page);
    // A game that closes writes what it knows, so it is gone before the device forgets.
    await page.goto(new URL('config.json', inject('address')).href);
    await page.evaluate(records => {
      localStorage.clear();
      sessionStorage.clear();
      for (const [key, record] of Object.entries(records)) localStorage.setItem(key, JSON.stringify(record));
    }, remembers);
    const phone = new Phone(page);
    await page.goto(new URL(name, inject('address')).href);
    return phone;
  };
}

/** Readers of a chapter who take it up where they left it: the first save slot has the place. */
export function readersOf(chapterId: number): (episodeId: number, step: number) => Promise<Phone> {
  const open = phones();
  return async (episodeId, step) => {
    const slot = { txtTime: '', headbg: '', chapterId, episodeId, step, index: 0, itemPos: 0 };
    const cunlist = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, isCun: i === 0 ? 1 : 0, ...slot }));
    const phone = await open('index.html', { remembers: { _saveStr: { cunlist } } });
    await phone.titleIsReady();
    await phone.tap(375, 1250);
    return phone;
  };
}

export class Phone {
  /** What went wrong in the page, and what it said to the reader. */
  readonly errors: string[] = [];
  readonly alerts: string[] = [];

  constructor(readonly page: Page) {
    page.on('pageerror', error => this.errors.push(error.message));
    page.on('dialog', dialog => {
      this.alerts.push(dialog.message());
      void dialog.accept();
    });
  }

  /** What the device remembers under a key, read as JSON. */
  async stored(key: string) {
    return JSON.parse((await this.page.evaluate(name => localStorage.getItem(name), key)) ?? 'null');
  }

  /** Lets time pass in the page, and draws no more often than the game counts. */
  async frames(count: number): Promise<void> {
    await this.page.evaluate(`pass(${count / 2})`);
  }

  /** Lets time pass until something holds in the page. */
  async until(holds: string | (() => boolean)): Promise<void> {
    for (let i = 0; i < PATIENCE; i++) {
      if (await this.page.evaluate<boolean>(holds)) return;
      await this.frames(10);
    }
    throw new Error(`It never held that ${holds}. The story stands at ${await this.place()}`);
  }

  /** A tap, and as many frames as it takes to have its effect. */
  async tap(x: number, y: number, frames = 25): Promise<void> {
    await this.page.mouse.move(x * SCALE, y * SCALE);
    await this.page.mouse.down();
    await this.frames(3);
    await this.page.mouse.up();
    await this.frames(frames);
  }

  async swipeUp(length: number): Promise<void> {
    await this.drag([375, 1000], [375, 1000 - length]);
  }

  /** Carries something from one place to another, and waits until it has settled there. */
  async drag([x, y]: readonly [number, number], [toX, toY]: readonly [number, number]): Promise<void> {
    await this.page.mouse.move(x * SCALE, y * SCALE);
    await this.page.mouse.down();
    for (let i = 1; i <= 5; i++) {
      await this.page.mouse.move((x + ((toX - x) * i) / 5) * SCALE, (y + ((toY - y) * i) / 5) * SCALE);
      await this.frames(2);
    }
    await this.page.mouse.up();
    await this.frames(40);
  }

  /** Waits for the way into the story: the golden button of the title. */
  async titleIsReady(): Promise<void> {
    const isGolden = await this.page.evaluate(waitForGold, {
      x: 235 / 750,
      y: 1250 / 750,
      patience: PATIENCE,
    });
    if (!isGolden) throw new Error('The title has no golden button.');
    await this.page.evaluate(lookAway);
  }

  /** Taps beneath the words until the story has come to a step. */
  tapTo(step: number): Promise<void> {
    return this.goTo(step, 'taps', () => this.tap(600, 1500, 6));
  }

  swipeTo(step: number): Promise<void> {
    return this.goTo(step, 'swipes', () => this.swipeUp(700));
  }

  private async goTo(step: number, touches: string, touch: () => Promise<void>): Promise<void> {
    for (let i = 0; i < PATIENCE; i++) {
      if ((await this.stored('Step')) === step) return;
      await touch();
    }
    throw new Error(`${PATIENCE} ${touches} do not lead to step ${step}, but to ${await this.place()}`);
  }

  /** Chapter, episode and step. */
  private async place(): Promise<string> {
    const [chapter, episode, step] = await Promise.all(
      ['chapterId', 'episodeId', 'Step'].map(key => this.stored(key)),
    );
    return `${chapter}.${episode} ${step}`;
  }

  /** Reads on to a choice and picks an answer; says what the game remembers of it. */
  async answer(at: number, number: number): Promise<object> {
    await this.tapTo(at);
    await this.frames(60);
    await this.tap(450, 1125 + number * 100);
    return (await this.stored('_haoganStr')).haogan.at(-1);
  }

  /** The picture cards that the reader has won. */
  async cards(): Promise<number[]> {
    const { cgheart } = await this.stored('_cgHeartStr');
    return cgheart.flatMap(({ shareid, state }: { shareid: number; state: number }) =>
      state === 1 ? shareid : [],
    );
  }

  /** The cross in the corner of a picture card. */
  closeCard(): Promise<void> {
    return this.tap(650, 214);
  }
}
