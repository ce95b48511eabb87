/** What reading costs: the real game without a page, so that only its own script counts. */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { measure } from '#art/pack';
import type { Control, Image } from '#engine';
import { type Game, startGame } from '../tests/headless/game';
import type * as inside from '../tests/headless/inside';
import { SlowLine } from './slow-line';

type Book = Game<typeof inside>;

setFlagsFromString('--expose_gc');
const collectGarbage = runInNewContext('gc') as () => void;

/** Phones draw 60 frames a second. */
const DRAWN = 1000 / 60;

/** Milliseconds on a slow line until the title offers its way in, and from the chapter list to the first picture. */
export async function slowLineTimes(): Promise<{ title: number; chapter: number }> {
  const line = new SlowLine();
  const game = await startGame({ measure, line: path => line.bring(path) });
  const until = async (holds: () => boolean): Promise<number> => {
    let ms = 0;
    for (; !holds(); ms += DRAWN) {
      await line.advance(DRAWN);
      game.world.advance(DRAWN);
      game.engine.clock.advance(DRAWN);
      await game.advance(0);
    }
    return ms;
  };
  const title = await until(() => game.shown('btn_start') !== undefined);
  askFor(game, 10005);
  const chapter = await until(() => hasPicture(game.shown('chapter')));
  line.hangUp();
  return { title, chapter };
}

/** Whether something that fills the screen has come. */
const hasPicture = (control: Control | undefined): boolean =>
  control?.visible === true &&
  ((/chapter|big/.test((control as Image).skin) && control.width >= 700 && control.height >= 1000) ||
    control.children.some(hasPicture));

const open = async (storage?: Map<string, string>): Promise<Book> => {
  const game = await startGame({ measure, storage });
  await game.advance(6000);
  return game;
};

/** On the road of a chapter that is picked from the list. */
async function goTo(game: Book, chapter: number, epsiode = 1, index = 0): Promise<void> {
  askFor(game, chapter, epsiode, index);
  await game.advance(8000);
}

function askFor(game: Book, chapter: number, epsiode = 1, index = 0): void {
  const { ChapterCmd, openChapter } = game.inside;
  openChapter(new ChapterCmd({ chapter, epsiode, index }));
}

const timeOf = (run: () => void): number => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** Milliseconds of a frame in which the finger moves a strip by 60 pixels: two panels with twelve bubbles and an overlay. */
export async function swipeTime(): Promise<number> {
  const game = await open();
  const { clock, ENGINE_FRAME } = game.engine;
  const { UserData } = game.inside;
  await goTo(game, 10005, 2);
  UserData.setStep(255);
  await goTo(game, 10005, 2, UserData.userCmd.index);
  const times: number[] = [];
  for (let swipe = 0; swipe < 40; swipe++) {
    const way = swipe % 2 === 0 ? -60 : 60;
    game.press(375, 800);
    for (let i = 1; i <= 10; i++) {
      game.move(375, 800 + i * way);
      times.push(timeOf(() => clock.advance(ENGINE_FRAME)));
    }
    game.release();
  }
  return median(times);
}

/** How much larger the memory is after fifty changes of chapter than after the first ten. */
export async function memoryGrowth(): Promise<number> {
  const game = await open();
  const sizes: number[] = [];
  for (let i = 1; i <= 60; i++) {
    await goTo(game, i % 2 === 0 ? 10001 : 10005);
    if (i % 50 !== 10) continue;
    collectGarbage();
    sizes.push(process.memoryUsage().heapUsed);
  }
  return sizes[1] / sizes[0];
}

/** Milliseconds until the slowest window is there. The quickest of a few: the others were disturbed. */
export async function windowTime(): Promise<number> {
  return Math.min(await slowestWindow(), await slowestWindow(), await slowestWindow());
}

/** Each is opened for the first time, for somebody who has read it all. */
async function slowestWindow(): Promise<number> {
  const note = Array.from({ length: 20 }, (_, i) => ({ chapterId: 10001 + i }));
  const huigu = Array.from({ length: 400 }, (_, i) => ({
    chapterId: 10001,
    episodeId: 1 + (i % 4),
    step: Math.floor(i / 4),
    flag: 1,
  }));
  const read = { _noteStr: { note }, _huiguStr: { huigu } };
  const game = await open(
    new Map(Object.entries(read).map(([key, record]) => [key, JSON.stringify(record)])),
  );
  const { GameStateManger, GameStateType } = game.inside;
  const { GS_mainSystem, GS_chapter, GS_huigu, GS_note } = GameStateType;
  return Math.max(
    ...[GS_mainSystem, GS_chapter, GS_huigu, GS_note].map(window =>
      timeOf(() => GameStateManger.instance.changeGameStateTo(window)),
    ),
  );
}

const median = (times: number[]): number => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];
