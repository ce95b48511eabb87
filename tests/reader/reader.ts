/**
 * Reads the story as a person does: taps, swipes, picks answers, closes cards, through the same fingers and
 * events. It knows nothing of the chapters. When the story stops moving it says where, and what it did last.
 */
import { measure } from '#art/pack';
import { writtenPaths } from '#art/paths';
import type { Control } from '#engine';
import type { HuiGuRecord } from '#game/base/records';
import { leftAt } from '../headless/device';
import { type Game, startGame } from '../headless/game';
import type * as inside from '../headless/inside';
import type { ManagerClass } from '../story/steps';
import type { Move } from './eyes';
import { MANNERS, SCREENS } from './manners';

export interface Reading {
  seed?: number;
  /** Where to start, on the road of a loaded save slot; a new game without it. */
  chapter?: number;
  episode?: number;
  step?: number;
  index?: number;
  /** Ends with this chapter's end card. */
  until?: number;
  /** Ends where this episode of that chapter does. */
  untilEpisode?: number;
  /** Whom the heroine's choice in chapter 10 leads to: 1 Varen, 2 Halden, 3 Teoric. */
  route?: number;
  /** How close that lead comes in the end: it decides on the ending. */
  hearts?: number;
  /** Ends after so many new rows: enough to know that the story goes on from a place. */
  rows?: number;
  /** Always takes this answer, or the last one where there are fewer. */
  answer?: number;
  /** 8 means that every eighth picture is missing; which ones depends on the seed. */
  lacking?: number;
  /** Every seed has a device of its own. */
  screen?: { width: number; height: number };
  /** Another game than the story's: a module that exports what `tests/headless/inside.ts` does. */
  entry?: string;
  log?: (line: string) => void;
}

export interface Report {
  result: 'finished' | 'stuck';
  position: string;
  /** Every step that the reader came to, "10005.1 202", and every line that was said, "10005.1 203/0". */
  seen: Set<string>;
  /** What there is to see in the chapters on the way, in order. */
  rows: Set<string>;
  /** Warnings and errors on the console. */
  warnings: string[];
}

/** After so many touches without an effect the story has stopped. */
const PATIENCE = 250;
/** Also after so many without a new place, however much moves. */
const STAMINA = 800;

/** The question of chapter 10 that decides on the route. */
const CROSSROADS = { chapterId: 10010, episodeId: 3, step: 206 };
const LEADS = ['vr', 'hd', 'tqr'] as const;
const LAST_GAME = { chapter: 10011, episode: 4 };
/** So many points make four hearts. */
const MOST = 19;
/** Questions that a later chapter remembers, with two answers each. */
const ECHOES = [{ chapterId: 10005, episodeId: 2, step: 419 }];

/** What the built game is delivered with. */
const delivered = new Set(writtenPaths());
const sizes = new Map<string, ReturnType<typeof measure>>();

/** Hundreds of readers ask for the same files. */
function sizeOf(path: string): ReturnType<typeof measure> {
  const size = sizes.get(path) ?? measure(path);
  sizes.set(path, size);
  return size;
}

/** What there is to see in each chapter. */
const rowsOf = new Map<number, string[]>();

const pictures = [...delivered].filter(path => /\.(png|jpg)$/.test(path));

/** What none of these readers has seen. */
export function unread(reports: readonly Report[]): string[] {
  const seen = new Set(reports.flatMap(report => [...report.seen]));
  const rows = new Set(reports.flatMap(report => [...report.rows]));
  return [...rows].filter(row => !seen.has(row));
}

/** What the device remembers, and every place of the story that it was ever told. */
class Diary extends Map<string, string> {
  readonly seen = new Set<string>();

  override set(key: string, value: string): this {
    super.set(key, value);
    // An episode can begin with the number that ended the last one; then only its place in the table changes.
    if (key === 'Step' || key === 'Index')
      this.seen.add(`${this.get('chapterId')}.${this.get('episodeId')} ${this.get('Step')}`);
    if (key === '_huiguStr' && value) {
      const { huigu = [] }: { huigu?: HuiGuRecord[] } = JSON.parse(value);
      for (const { chapterId, episodeId, step, flag } of huigu)
        this.seen.add(`${chapterId}.${episodeId} ${step}/${flag}`);
    }
    return this;
  }
}

export async function read(reading: Reading): Promise<Report> {
  return new Reader(reading).read();
}

/** One reader takes up several places, the first in a new page and the others from save slots. */
export async function readFrom(
  places: readonly { episode: number; step: number }[],
  reading: Reading,
): Promise<Report[]> {
  let reader = new Reader({ ...reading, ...places[0] });
  const reports = [await reader.read()];
  for (const place of places.slice(1)) {
    if (reader.hasRead) {
      reader = new Reader({ ...reading, ...place });
      reports.push(await reader.read());
    } else reports.push(await reader.takeUp(place.episode, place.step));
  }
  return reports;
}

class Reader {
  private game!: Game<typeof inside>;
  private readonly diary = new Diary();
  private readonly chapters = new Set<number>();
  private readonly rows = new Set<string>();
  /** What there was to touch, and where. Whatever is new was worth the touch. */
  private readonly offers = new Set<string>();
  private readonly lastTouches: string[] = [];
  private readonly warnings: string[] = [];
  private manner = MANNERS[0];
  private state: number;
  private readonly screen: { width: number; height: number };
  /** Of the screen, in the design's pixels. */
  private readonly height: number;

  constructor(private readonly reading: Reading) {
    const { seed = 1, screen = SCREENS[seed % SCREENS.length] } = reading;
    this.state = seed * 7919;
    this.screen = screen;
    this.height = (750 * screen.height) / screen.width;
  }

  async read(): Promise<Report> {
    const { screen } = this;
    const { seed = 1, entry, lacking = 0, chapter = 10001, episode = 1, step, index } = this.reading;
    if (step !== undefined) this.diary.set('_saveStr', JSON.stringify(leftAt(chapter, episode, step, index)));
    // A demo chapter is not delivered, and whatever it asks for is there.
    const lost = new Set(pictures.filter((_, i) => (i + seed) % lacking === 0));
    const has = entry ? undefined : (path: string) => delivered.has(path) && !lost.has(path);
    this.game = await startGame({ seed, screen, entry, storage: this.diary, measure: sizeOf, has });
    this.takeRoute();
    this.rememberAnswers();
    await this.openBook(step === undefined ? this.reading.chapter : undefined);
    return this.readOn();
  }

  /** A save slot of the open game leads to another place. */
  async takeUp(epsiode: number, step: number): Promise<Report> {
    const { ChapterCmd, openChapter } = this.game.inside;
    openChapter(new ChapterCmd({ chapter: this.reading.chapter, epsiode, step, state: 1, isSaved: true }));
    while (this.game.shown('box_loading')) await this.game.advance(100);
    this.diary.seen.clear();
    return this.readOn();
  }

  /** The chapter counts as read from now on, so this reader would be finished at once. */
  get hasRead(): boolean {
    const { until } = this.reading;
    return until !== undefined && this.game.inside.eyes.hasRead(until);
  }

  private async readOn(): Promise<Report> {
    const { seen } = this.diary;
    let idle = 0;
    let news = { seen: 0, touches: 0 };
    for (let touches = 0; idle < PATIENCE && touches < news.touches + STAMINA; touches++) {
      if (seen.size > news.seen) news = { seen: seen.size, touches };
      if (this.isFinished()) return this.report('finished');
      this.takeHearts();
      if (touches % 40 === 0) {
        this.learnRows();
        await this.changeManner();
      }
      const before = this.position();
      await this.touch(idle);
      await this.game.advance(this.manner.pause);
      const isNew = this.hasNewOffer();
      idle = this.position() === before && !isNew ? idle + 1 : 0;
      if (this.position() !== before) this.say(this.position());
    }
    return this.report('stuck');
  }

  /** Answers the question of the route beforehand, for readings that begin after it. */
  private takeRoute(): void {
    const { route, chapter = 10001 } = this.reading;
    if (!route || chapter <= CROSSROADS.chapterId) return;
    const answer = { ...CROSSROADS, selectid: route, vr: 0, hd: 0, tqr: 0, [LEADS[route - 1]]: 1 };
    this.diary.set('_haoganStr', JSON.stringify({ haogan: [answer] }));
  }

  /** During the last game, whatever has been answered so far, the lead comes as close as this reading wants. */
  private takeHearts(): void {
    const { route, hearts } = this.reading;
    const { UserData, heartsOf } = this.game.inside;
    const { chapterId, episodeId } = UserData.userCmd;
    if (!route || hearts === undefined || chapterId !== LAST_GAME.chapter || episodeId !== LAST_GAME.episode)
      return;
    const lead = LEADS[route - 1];
    for (let points = -MOST; heartsOf(lead) !== hearts && points <= MOST; points++) {
      const [vr, hd, tqr] = LEADS.map(one => (one === lead ? points : 0));
      UserData.saveHaoGanProgress(1, vr, hd, tqr);
    }
  }

  /** Whoever begins in a later chapter has read the earlier ones, and answered. */
  private rememberAnswers(): void {
    const { chapter, seed = 1, answer = 1 + (seed % 2) } = this.reading;
    if (!chapter) return;
    const { haogan = [] }: { haogan?: object[] } = JSON.parse(this.diary.get('_haoganStr') ?? '{}');
    const earlier = ECHOES.filter(({ chapterId }) => chapterId < chapter).map(question => ({
      ...question,
      selectid: Math.min(answer, 2),
      vr: 0,
      hd: 0,
      tqr: 0,
    }));
    if (earlier.length > 0) this.diary.set('_haoganStr', JSON.stringify({ haogan: [...haogan, ...earlier] }));
  }

  /** From the title into the story: where the reader left off, or at a chapter, as the chapter list does it. */
  private async openBook(chapter?: number): Promise<void> {
    for (let i = 0; i < 60 && !this.game.shown('btn_start'); i++) await this.game.advance(500);
    if (chapter) this.chooseChapter(chapter);
    else await this.game.tapOn(this.game.find('btn_start'));
    for (let i = 0; i < 60 && !this.game.shown('box_click'); i++) await this.game.advance(200);
  }

  private chooseChapter(chapter: number): void {
    const { episode = 1, index = 0 } = this.reading;
    const { ChapterCmd, openChapter } = this.game.inside;
    openChapter(new ChapterCmd({ chapter, epsiode: episode, index }));
  }

  /** Now and then the reader changes the pace, or leaves and comes back. */
  private async changeManner(): Promise<void> {
    if (this.manner.auto) await this.tapIfShown(this.manner.auto);
    if (this.chance() < 0.15) await this.leaveAndComeBack();
    this.manner = MANNERS[Math.floor(this.chance() * MANNERS.length)];
    if (this.manner.auto) await this.tapIfShown(this.manner.auto);
  }

  /** Every other page is closed without a word: the phone was switched off, or the browser killed. */
  private async leaveAndComeBack(): Promise<void> {
    const { EventCenter, HallConfig, UserData } = this.game.inside;
    const isTold = this.chance() < 0.5;
    this.say(isTold ? '(leaves, and opens the page again)' : '(is gone, and opens the page again)');
    if (isTold) EventCenter.instance.event(EventCenter.OPEN_ONHIDE);
    const left = { step: UserData.userCmd.step, itemPos: UserData.itemPos, isInStrip: HallConfig.isSliding };
    this.warnings.push(...this.strange());
    this.game = await this.game.reload();
    this.offers.clear();
    await this.openBook();
    const now = this.game.inside.UserData;
    const hasMoved =
      left.isInStrip && left.step === now.userCmd.step && Math.abs(now.itemPos - left.itemPos) > 3;
    if (hasMoved) this.warnings.push(`the strip has moved from ${left.itemPos} to ${this.position()}`);
  }

  /** The longer nothing happens, the more a reader tries. */
  private async touch(idle: number): Promise<void> {
    const { eyes } = this.game.inside;
    const seen = eyes.look();
    if (eyes.openAnswers(seen).length > 0) return this.choose();
    const close = eyes.cardToClose(seen);
    if (close) return this.tap(close, 'card');
    const news = eyes.chapterEnd(seen);
    if (news) return this.tap(news, 'chapter end');
    if (this.manner.auto && idle < 8 && seen.has('automask')) return;
    const move = eyes.nextMove(seen);
    if (move && this.chance() < 0.5) return this.make(move);
    const places = eyes.placesToTap(seen);
    const isAtALoss = idle > 12 && places.length > 0 && this.chance() < 0.6;
    const way = isAtALoss ? 0 : (idle + Math.floor(this.chance() * 2)) % 3;
    if (way === 0 && places.length > 0) {
      const place = places[Math.floor(this.chance() * places.length)];
      // What does not answer to taps may want to be somewhere else.
      return idle > 6 && this.chance() < 0.6 ? this.carry(place) : this.tap(place, 'place');
    }
    if (way === 1) return idle % 5 === 4 ? this.swipeAcross() : this.swipe();
    this.remember('tap');
    await this.game.tap(375, this.height * (0.45 + this.chance() * 0.3));
  }

  private async make({ touched, goal }: Move): Promise<void> {
    if (!goal) return this.tap(touched, 'move');
    this.remember(`carry ${touched.name} to ${goal.name}`);
    const [from, to] = [touched, goal].map(this.game.inside.eyes.middleOf);
    await this.game.swipe([from.x, from.y], [to.x, to.y], 300);
  }

  private async swipe(): Promise<void> {
    const { back, isClumsy } = this.manner;
    const isBack = this.chance() < back;
    const way = ((0.12 + this.chance() * 0.43) / 2) * (isBack ? -1 : 1) * (isClumsy ? this.chance() : 1);
    const lean = isClumsy ? (this.chance() - 0.5) * 700 : 3;
    const ms = isClumsy ? this.chance() * 700 : 150;
    this.remember(isBack ? 'swipe down' : 'swipe up');
    await this.game.swipe(
      [375 - lean, this.height * (0.5 + way)],
      [375 + lean, this.height * (0.5 - way)],
      ms,
    );
  }

  /** Where neither taps nor swipes help, something may want to be drawn aside. */
  private async swipeAcross(): Promise<void> {
    const isLeft = this.chance() < 0.5;
    this.remember(isLeft ? 'swipe left' : 'swipe right');
    const y = this.height * 0.6;
    await this.game.swipe([isLeft ? 600 : 150, y], [isLeft ? 150 : 600, y], 200);
  }

  private async tap(control: Control, what: string): Promise<void> {
    this.remember(`${what} ${control.name}`);
    await this.game.tapOn(control);
  }

  /** Somewhere into the picture, or straight across the screen. */
  private async carry(control: Control): Promise<void> {
    this.remember(`carry ${control.name}`);
    const { x, y } = this.game.inside.eyes.middleOf(control);
    const isAcross = this.chance() < 0.4;
    const to: [number, number] = isAcross
      ? [x < 375 ? 740 : 10, y]
      : [150 + this.chance() * 450, this.height * (0.2 + this.chance() * 0.45)];
    await this.game.swipe([x, y], to, 300);
  }

  private async tapIfShown(name: string): Promise<void> {
    const control = this.game.shown(name);
    if (control) await this.tap(control, 'button');
  }

  /** Who has no favourite may already tap while the others are still on their way. */
  private async choose(): Promise<void> {
    const { route } = this.reading;
    const isAtCrossroads = this.position().startsWith('10010.3 206 ');
    const answer = isAtCrossroads && route ? route : this.reading.answer;
    if (answer) await this.game.advance(600);
    const open = this.game.inside.eyes.openAnswers();
    const choice = answer ? Math.min(answer, open.length) : Math.ceil(this.chance() * open.length);
    await this.tap(open[choice - 1], 'answer');
  }

  private hasNewOffer(): boolean {
    const offer = [this.position(), ...this.game.inside.eyes.placesToTap().map(place => place.name)].join(
      ' ',
    );
    const isNew = !this.offers.has(offer);
    this.offers.add(offer);
    return isNew;
  }

  private isFinished(): boolean {
    const { until, untilEpisode, rows = Number.POSITIVE_INFINITY } = this.reading;
    if (this.diary.seen.size > rows) return true;
    const { eyes, UserData } = this.game.inside;
    const { chapterId, episodeId } = UserData.userCmd;
    if (untilEpisode !== undefined && chapterId === until && episodeId > untilEpisode) return true;
    return until !== undefined && eyes.hasRead(until);
  }

  private learnRows(): void {
    const { chapterId } = this.game.inside.UserData.userCmd;
    if (this.chapters.has(chapterId)) return;
    const rows = rowsOf.get(chapterId) ?? this.rowsIn(chapterId);
    if (!rows) return;
    rowsOf.set(chapterId, rows);
    this.chapters.add(chapterId);
    for (const row of rows) this.rows.add(row);
  }

  /** What a chapter has to offer: words and pictures, and beats at which something happens. */
  private rowsIn(chapterId: number): string[] | undefined {
    const { engine, namedSteps } = this.game.inside;
    const Manager = engine.registry.find<ManagerClass>(`ChapterManger_${chapterId - 10000}`);
    if (!Manager) return undefined;
    const moments = new Set(namedSteps(Manager).map(({ episode, step }) => `${episode} ${step}`));
    const { story } = new Manager(new engine.Box()).chapter.steps;
    return Object.entries(story.episodes).flatMap(([episode, rows]) =>
      rows.flatMap(({ step, state, lines = [] }) => [
        ...(state > 0 || moments.has(`${episode} ${step}`) ? [`${chapterId}.${episode} ${step}`] : []),
        ...lines.map((_, line) => `${chapterId}.${episode} ${step}/${line}`),
      ]),
    );
  }

  private position(): string {
    const { userCmd, itemPos } = this.game.inside.UserData;
    return `${userCmd.chapterId}.${userCmd.episodeId} ${userCmd.step} ${Math.round(itemPos)}`;
  }

  private report(result: Report['result']): Report {
    this.warnings.push(...this.strange());
    const position =
      result === 'finished' ? this.position() : `${this.position()} after ${this.lastTouches.join(', ')}`;
    return { result, position, seen: new Set(this.diary.seen), rows: this.rows, warnings: this.warnings };
  }

  private strange(): string[] {
    const isExpected = (line: string): boolean =>
      this.reading.lacking !== undefined && /Could not load/.test(line);
    return this.game.console.filter(line => /^(warn|error)/.test(line) && !isExpected(line));
  }

  private remember(touch: string): void {
    this.lastTouches.push(touch);
    if (this.lastTouches.length > 12) this.lastTouches.shift();
  }

  private say(line: string): void {
    this.reading.log?.(line);
  }

  /** The reader's own moods, apart from the game's chance. */
  private chance(): number {
    this.state = (this.state * 48271) % 2147483647;
    return this.state / 2147483647;
  }
}
