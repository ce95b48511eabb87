/**
 * Owns one chapter while it is read: hands taps, swipes and auto-play ticks to the current episode, switches
 * episodes behind a transition, and resumes at a stored position. A chapter describes itself in `chapter`.
 */
import { Box, box, create, layout } from '#engine';
import type { EpisodeContext, EpisodeContextClass, FingerDir } from '#game/base/EpisodeContext';
import type { ChapterFiles } from '#game/base/resgroups/ResGroups';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { curtains } from '#game/common/kit/changeItemUI';
import { screen } from '#game/common/kit/parts';
import { type Change, fade, Transition } from '#game/common/kit/Transition';
import { Debug } from '#game/tool/Debug';
import { ChapterUpdate } from './ChapterUpdate';
import type { StepTable } from './StepTable';

export class ZhangContexViewUI extends layout(
  box('episode_1', screen),
  box('episode_2', screen),
  // The last chapter's routes lie above its second episode and below its third.
  box('episode_6', screen),
  box('episode_3', screen),
  box('episode_4', screen),
  box('episode_5', screen),
  curtains,
) {
  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
  }
}

/** An episode's end: the tap at this step, or at one of these, opens the next one. */
export interface Exit {
  at: number | readonly number[];
  to: number;
  by?: Change;
  /** What it frees, if not all that its episode and those before it leave behind. */
  frees?: () => void;
}

export interface ChapterScript {
  steps: typeof StepTable;
  /** Its pictures: at the end of an episode those that have been read are freed. */
  files?: ChapterFiles;
  /** The pictures with which the first episode begins, if that is no scene. */
  opening?: readonly string[];
  episodes: Record<number, EpisodeContextClass>;
  exits?: Record<number, Exit>;
  /**
   * By episode and row: a position stored there is taken up at another row. After the end card, for example, at the
   * last words.
   */
  rewinds?: Record<number, Record<number, number>>;
}

export abstract class BaseChapterMange {
  /** The direction of the last move of a finger. */
  static finger_Dir: FingerDir = 'UP';

  abstract readonly chapter: ChapterScript;
  gui: ZhangContexViewUI | undefined;
  /** The one episode that exists. While the next one fades in, it is no longer the current one. */
  private shown: { episodeId: number; context: EpisodeContext } | undefined;
  private readonly transition = new Transition();

  constructor(private readonly chapterBox: Box) {}

  init(): void {
    this.gui = this.chapterBox.addChild(create(ZhangContexViewUI));
    this.openEpisode();
  }

  onAdd(): void {
    EventCenter.instance.on(EventCenter.SHOWAUTOCURRSTEP, this, this.SHOWAUTOCURRSTEP);
  }

  /** The episode that is being read. */
  get context(): EpisodeContext | undefined {
    return this.shown?.episodeId === UserData.userCmd.episodeId ? this.shown.context : undefined;
  }

  mouseClick(): void {
    const exit = this.chapter.exits?.[UserData.userCmd.episodeId];
    if (exit && [exit.at].flat().includes(UserData.userCmd.step)) {
      // While the old episode is still the current one.
      if (exit.frees) exit.frees();
      else this.chapter.files?.clearTextureRes();
      this.changeEpisode(exit);
      return;
    }
    this.context?.mouseClick();
  }

  mouseUp(fingerDir: FingerDir): void {
    this.context?.mouseUp(fingerDir);
  }

  mouseMove(offset: number, fingerDir: FingerDir): void {
    BaseChapterMange.finger_Dir = fingerDir;
    this.context?.mouseMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    this.context?.slowMouseMove(offset, fingerDir);
  }

  autoPlay(): void {
    this.context?.autoPlay();
  }

  /** The pictures that show first at the stored position. Nothing is built to find them. */
  firstPictures(): readonly string[] {
    const { opening = [], episodes } = this.chapter;
    const { episodeId, index } = UserData.userCmd;
    const Context = episodes[episodeId];
    if (!Context) return [];
    if (episodeId === 1 && index <= 0 && opening.length > 0) return opening;
    // Made without `create`, an episode has its description and nothing else.
    return new Context(new Box()).firstPictures();
  }

  /** What the scenes and strips of the reader's episode are drawn on. */
  pictures(): readonly string[] {
    const Context = this.chapter.episodes[UserData.userCmd.episodeId];
    return Context ? new Context(new Box()).pictures() : [];
  }

  /** Starts the current episode again at the stored position. */
  SHOWAUTOCURRSTEP(): void {
    const { steps, rewinds } = this.chapter;
    const { chapterId, episodeId, step } = UserData.userCmd;
    if (chapterId !== 10000 + steps.story.chapter || !this.context) return;
    const place = rewinds?.[episodeId]?.[step];
    if (place !== undefined) UserData.setStep(place);
    this.context.resume();
  }

  clear(): void {
    BaseChapterMange.finger_Dir = 'UP';
    this.closeEpisode();
  }

  onRemove(): void {
    EventCenter.instance.off(EventCenter.SHOWAUTOCURRSTEP, this, this.SHOWAUTOCURRSTEP);
    this.transition.release(this);
    this.clear();
    this.gui?.destroy();
    this.gui = undefined;
    Debug.log('chapterManger___onRemove__');
  }

  protected changeEpisode({ to, by = fade }: Exit): void {
    if (!this.gui) return;
    UserData.userCmd.episodeId = to;
    this.startEpisode();
    ChapterUpdate.loadEpisode();
    const open = (): void => {
      this.closeEpisode();
      this.openEpisode();
      this.SHOWAUTOCURRSTEP();
    };
    const isFade = by.by === 'mask';
    this.transition.run(
      this,
      this.gui,
      { ...by, keepsVoice: true },
      {
        covered: open,
        ended: () => isFade && ChapterUpdate.loadYuYinSound(),
      },
    );
  }

  /** Puts the position at the new episode's first row. */
  protected startEpisode(): void {
    UserData.setIndex(0);
  }

  private openEpisode(): void {
    const { episodeId } = UserData.userCmd;
    const Context = this.chapter.episodes[episodeId];
    const place = episodeId > 5 ? 6 : episodeId;
    const home = this.gui?.[`episode_${place as 1 | 2 | 3 | 4 | 5 | 6}`];
    if (Context && home) this.shown = { episodeId, context: create(Context, home) };
  }

  private closeEpisode(): void {
    this.shown?.context.onRemove();
    this.shown = undefined;
  }
}
