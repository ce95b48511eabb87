/**
 * npm run film -- --chapter 10005 [--episode 2 --step 104 --until 200] [--screen 390x664] [--answer 2]
 * [--choices '[{"chapterId":10010,…}]']: reads an episode in Chromium by itself, and lays out everything that it sees.
 *
 * `all` has every change on the screen, `pictures` only those of more than the words. What stands below a picture is
 * its episode and row. Two films at a time want two folders: --name.
 */
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { CDPSession, Page } from 'playwright-core';
import { contactSheets } from '#art/commands/contact-sheets';
import { asked, checkPlace } from '../reader/asked';
import type { Sight } from './look';
import { look, openAt, openGame, pass, SETTLED } from './stage';

const text = { type: 'string' } as const;
const values = asked({
  chapter: { ...text, default: '10001' },
  episode: { ...text, default: '1' },
  step: text,
  until: text,
  screen: { ...text, default: '390x844' },
  answer: { ...text, default: '1' },
  choices: text,
  name: text,
});
const [chapter, episode, until, answer] = [
  values.chapter,
  values.episode,
  values.until ?? Number.POSITIVE_INFINITY,
  values.answer,
].map(Number);
checkPlace(chapter, episode, values.step === undefined ? undefined : Number(values.step));
const name = values.name ?? [chapter, episode, values.step ?? 'start', values.screen].join('-');

/** Without a graphics card every pixel takes its time, so the phone is drawn smaller. */
const SHRINK = 0.72;
const [width, height] = values.screen.split('x').map(side => Math.round(Number(side) * SHRINK));
/**
 * After so many touches without an effect the film gives up. The road into the last arena takes eleven swipes, and
 * each is found anew.
 */
const PATIENCE = 90;
/** What a reader tries, one after another. */
const WAYS = 6;

interface Shot {
  label: string;
  file: Buffer;
}

class Film {
  readonly shots: Shot[] = [];
  private idle = 0;
  /** What helped last is tried first. */
  private habit = 0;
  /** Where the game lies in the window: a nearly square one has free sides. */
  private game = { x: 0, y: 0, width, height };

  constructor(
    private readonly page: Page,
    private readonly camera: CDPSession,
  ) {}

  /** Returns what ended it. */
  async take(): Promise<string> {
    let sight = await this.open();
    while (this.idle < PATIENCE) {
      const isOver = sight.chapter !== chapter || sight.episode !== episode || sight.step >= until;
      if (sight.hasEnded || isOver) return `ended at ${sight.episode}/${sight.step}`;
      await this.touch(sight);
      const next = await look(this.page);
      const hasChanged = await this.shoot(next);
      this.idle = next.progress !== sight.progress || (hasChanged && sight.wanted) ? 0 : this.idle + 1;
      sight = next;
    }
    const place = `${sight.episode}/${sight.step}`;
    // Nothing follows the last chapter.
    return sight.hasRead ? `ended at ${place}` : `LOST at ${place}: nothing that a reader would try leads on`;
  }

  private async open(): Promise<Sight> {
    await openAt(this.page, chapter, episode, values.step);
    this.game = (await this.page.locator('canvas').boundingBox()) ?? this.game;
    const sight = await look(this.page);
    await this.shoot(sight);
    return sight;
  }

  /** Whether the screen looks different now. */
  private async shoot({ episode, step }: Sight): Promise<boolean> {
    // Half as long as the page's own screenshot, which waits for more than the game.
    const { data } = await this.camera.send('Page.captureScreenshot', { optimizeForSpeed: true });
    const file = Buffer.from(data, 'base64');
    if (this.shots.at(-1)?.file.equals(file)) return false;
    this.shots.push({ label: `${episode}/${step}`, file });
    return true;
  }

  private async touch({ answers, wanted, goal, isInStrip, places }: Sight): Promise<void> {
    if (answers.length > 0) return this.tap(answers[Math.min(answer, answers.length) - 1]);
    if (wanted && this.idle < 6) return this.swipe(wanted, goal ?? wanted);
    const long = this.game.height / this.scale;
    const place = places[Math.floor(this.idle / WAYS) % Math.max(1, places.length)];
    const ways = [
      () => this.tap([600, long * 0.86]),
      () => this.swipe([375, long * 0.75], [375, long * 0.38]),
      () => place && this.tap(place),
      () => place && this.swipe(place, [place[0] < 375 ? 740 : 10, place[1]]),
      () => this.swipe([600, long * 0.6], [120, long * 0.6]),
      () => this.swipe([120, long * 0.6], [640, long * 0.6]),
    ];
    if (this.idle === 0 && isInStrip) this.habit = 1;
    else if (this.idle > 0) this.habit = (this.habit + 1) % WAYS;
    await ways[this.habit]();
  }

  private tap(place: readonly [number, number]): Promise<void> {
    return this.swipe(place, place);
  }

  private async swipe(from: readonly [number, number], to: readonly [number, number]): Promise<void> {
    const { mouse } = this.page;
    const moves = from === to ? 1 : 8;
    await this.moveTo(from[0], from[1]);
    await mouse.down();
    for (let i = 1; i <= moves; i++) {
      const [x, y] = from.map((start, axis) => start + ((to[axis] - start) * i) / moves);
      await this.moveTo(x, y);
      await pass(this.page, 1, false);
    }
    await mouse.up();
    await pass(this.page, SETTLED);
  }

  private moveTo(x: number, y: number): Promise<void> {
    return this.page.mouse.move(this.game.x + x * this.scale, this.game.y + y * this.scale);
  }

  private get scale(): number {
    return this.game.width / 750;
  }
}

/** Those that differ from the one before by more than words: they look different also when they are tiny. */
async function withoutTalk(shots: readonly Shot[]): Promise<Shot[]> {
  const kept: Shot[] = [];
  let last: Uint8ClampedArray | undefined;
  for (const shot of shots) {
    const pen = createCanvas(24, 28).getContext('2d');
    const image = await loadImage(shot.file);
    pen.drawImage(image, 0, 0, width, width * 1.18, 0, 0, 24, 28);
    const tiny = pen.getImageData(0, 0, 24, 28).data;
    const difference = tiny.reduce((sum, value, i) => sum + Math.abs(value - (last?.[i] ?? 999)), 0);
    if (difference < 3.5 * tiny.length) continue;
    kept.push(shot);
    last = tiny;
  }
  return kept;
}

const { page, close } = await openGame(width, height, page =>
  page.addInitScript(
    given => given && localStorage.setItem('_haoganStr', given),
    values.choices && JSON.stringify({ haogan: JSON.parse(values.choices) }),
  ),
);
const film = new Film(page, await page.context().newCDPSession(page));
console.log(await film.take());
await close();

const folder = new URL(`../../.cache/films/${name}/`, import.meta.url);
await rm(folder, { recursive: true, force: true });
await mkdir(folder, { recursive: true });
const reels = { all: film.shots, pictures: await withoutTalk(film.shots) };
const cell = Math.round((218 * height) / width) + 34;
for (const [reel, shots] of Object.entries(reels))
  for (const [i, sheet] of (await contactSheets(shots, 2, cell)).entries()) {
    const file = new URL(`${reel}-${i + 1}.png`, folder);
    await writeFile(file, sheet);
    console.log(fileURLToPath(file));
  }
process.exit(0);
