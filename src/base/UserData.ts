/**
 * Where the reader is, kept in storage at every change, and what else the whole game knows of the reader. A page that
 * is closed at any moment opens again at the same row.
 */
import { type AnyClass, registry } from '#engine';
import type { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { FIRST_CHAPTER, LAST_CHAPTER, LAST_MAIN_CHAPTER, mainChapters, sideStories } from './chapterLists';
import { ReadingPosition } from './ReadingPosition';
import { type Place, records } from './records';
import { SaveTools } from './SaveTools';
import { QuickUtils } from './tools/QuickUtils';

/** What the position asks of the current chapter's step table. */
interface StoryTable {
  readonly setpArr: readonly unknown[];
  episode(episodeId: number): readonly unknown[];
  getMaxStep(): number;
  getIndexByStep(step: number): number;
  getStepByIndex(index: number): number;
  getDataByStep(step: number): { state?: number } | undefined;
}

export class UserData extends ReadingPosition {
  static readonly chapterlist = mainChapters();
  static readonly fanlist = sideStories();
  /** The chapter up to which the list opens. */
  static newChpaterId: string | number = '10001';
  /** 1 closes the chapters after `lastUpdateChapterId`. */
  static isLimitByUpdate = 0;
  static lastUpdateChapterId = 0;

  /** Set by the end of the story: the chapter player then begins a new game. */
  static isNewGame = false;
  /** Whether the title is the screen below the windows. */
  static isInLogin = true;
  /** Whether the title has shown its loading bar. */
  static isShowLoading = false;

  /** 0 off, 1 auto-play, 2 quick. */
  static get isAuto(): number {
    return QuickUtils.getLocalVar('isAuto', 0);
  }

  static set isAuto(value: number) {
    QuickUtils.setLocalVar('isAuto', value);
  }

  /** Moves to a step; beyond the last it is the last. */
  static setStep(_step: number): void {
    const { userCmd, table } = this;
    userCmd.step = Math.max(0, Math.min(_step, table?.getMaxStep() ?? 0));
    if (table) userCmd.index = table.getIndexByStep(userCmd.step);
    this.updateCurrStep();
  }

  /** Moves to a row by its place in the table; −1 in a table without rows. */
  static setIndex(index1: number): void {
    const { userCmd, table } = this;
    const last = (table?.setpArr.length ?? 0) - 1;
    userCmd.index = Math.min(Math.max(0, index1), last);
    if (table) userCmd.step = table.getStepByIndex(userCmd.index);
    this.updateCurrStep();
  }

  /** Moves to a place that was stored. A step that the story no longer has is found by its old place in the table. */
  static returnTo(step: number, index: number): void {
    if (this.table?.getDataByStep(step)) this.setStep(step);
    else this.setIndex(index);
  }

  /** The chapter to which `restorePosition` goes back; its story has to be there first. */
  static get savedChapter(): number {
    return this.savedPlace?.chapterId ?? FIRST_CHAPTER;
  }

  /** Takes up the reading where it was left. */
  static restorePosition(): void {
    const { savedPlace, userCmd } = this;
    if (savedPlace) {
      userCmd.episodeId = savedPlace.episodeId;
      userCmd.chapterId = savedPlace.chapterId;
      this.itemPos = savedPlace.itemPos;
    }
    if (savedPlace && this.table?.setpArr.length) {
      this.returnTo(savedPlace.step, savedPlace.index);
      return;
    }
    this.startOver();
  }

  /** A new device, or a place that is in no story: the reader begins the chapter, or the first where there is none. */
  static startOver(): void {
    const { userCmd } = this;
    userCmd.episodeId = 1;
    if (!this.table?.setpArr.length) userCmd.chapterId = FIRST_CHAPTER;
    if (userCmd.chapterId === FIRST_CHAPTER) this.setStep(0);
    else this.setIndex(0);
  }

  /** Whether there is a place to lose: the chapter has begun, and neither it nor the story has been read to its end. */
  static get isOnTheWay(): boolean {
    const { table } = this;
    const { episodeId, index } = this.userCmd;
    const isAtEnd = index + 1 === table?.setpArr.length && table.episode(episodeId + 1).length === 0;
    return !this.isNewGame && !isAtEnd && (episodeId > 1 || index > 0);
  }

  /** Opens the rows of the lists up to where the reader has come. */
  static setChapterList(): void {
    this.newChpaterId = this.getLocalSaveChapterInfo();
    if (this.isLimitByUpdate !== 1) {
      this.initChapterlist(-1);
    } else if (this.lastUpdateChapterId >= FIRST_CHAPTER) {
      this.initChapterlist(this.lastUpdateChapterId);
      this.initFanlist(this.lastUpdateChapterId);
    }
  }

  /** A negative id opens what the reader has reached and locks nothing. */
  static initChapterlist(_lastChapterId: number): void {
    if (_lastChapterId >= 0) {
      openUpTo(this.chapterlist, _lastChapterId);
      return;
    }
    const reached = Math.max(Number(this.newChpaterId) || 0, this.afterLastFinished());
    for (const row of this.chapterlist) if (row.chapter <= reached) row.state = 1;
  }

  static initFanlist(_lastChapterId: number): void {
    if (_lastChapterId >= 0) openUpTo(this.fanlist, _lastChapterId);
  }

  /** The chapter that an end card has moved on to. */
  static localSaveChapterInfo(chapterid: string | number): void {
    this.newChpaterId = chapterid;
    QuickUtils.setLocalVar('chapterKey', chapterid);
  }

  static getLocalSaveChapterInfo(): number {
    return QuickUtils.getLocalVar('chapterKey', 1);
  }

  /** The phone number of the last login. */
  static localSaveRegisterInfo(phone: string): void {
    QuickUtils.setLocalVar('registerKey', phone);
  }

  /** "1" while there is none. */
  static getLocalRegisterInfo(): string | number {
    return QuickUtils.getLocalVar('registerKey', '1');
  }

  static getIsRegister(isRegister: string | number): boolean {
    return isRegister !== '' && String(isRegister) !== '1';
  }

  /** What the first save slot says. Where it is lost or damaged, the position itself is still there. */
  private static get savedPlace(): (Place & Pick<SaveSlot, 'index' | 'itemPos'>) | undefined {
    const slot = this.saveSlots?.find(({ id, isCun }) => id === 1 && isCun === 1);
    const { chapterId, episodeId } = this.userCmd;
    const step = QuickUtils.getLocalVar('Step', 0);
    if (slot && slot.chapterId >= FIRST_CHAPTER && slot.chapterId <= LAST_CHAPTER) {
      const isHere = slot.chapterId === chapterId && slot.episodeId === episodeId && slot.step === step;
      // The slot is written at every step, a strip's place with every move.
      return isHere && this.itemStep === step ? { ...slot, itemPos: this.itemPos } : slot;
    }
    return step > 0 ? { chapterId, episodeId, step, index: this.Index, itemPos: this.itemPos } : undefined;
  }

  /** The rows of the current chapter; nothing before its story has been loaded. */
  private static get table(): (AnyClass & StoryTable) | undefined {
    const number = this.userCmd.chapterId - 10000;
    return registry.find(number === 1 ? 'StepInfo' : `StepInfo${number}`);
  }

  private static updateCurrStep(): void {
    const { userCmd } = this;
    ReadingPosition.isPlaced = true;
    this.Step = userCmd.step;
    this.Index = userCmd.index;
    userCmd.state = this.table?.getDataByStep(userCmd.step)?.state ?? 0;
    SaveTools.saveAutoProgress2();
  }

  /** Reading an early chapter again must not lock later ones. */
  private static afterLastFinished(): number {
    const finished = records.finishedChapters.list
      .map(one => one.chapterId)
      .filter(id => id <= LAST_MAIN_CHAPTER);
    return Math.max(0, ...finished) + 1;
  }
}

function openUpTo(rows: readonly ChapterCmd[], lastChapterId: number): void {
  for (const row of rows) row.state = row.chapter <= lastChapterId ? 1 : 0;
}
