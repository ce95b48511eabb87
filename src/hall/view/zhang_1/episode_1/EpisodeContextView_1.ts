/*
 * Plays the first episode, in which comics and scenes take turns, and adds two things of its own:
 * the blow that ends the night strip, and the start page. Taps, swipes and replays are caught at
 * the steps that need these and otherwise go to the base class. Both are laid over the gui when
 * first needed, and the next scene to open takes them away.
 */
import { create } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { BaseEpisodeContext, type Episode, type SceneClass } from '#game/common/chapter/BaseEpisodeContext';
import type { Comic } from '#game/common/comic/Comic';
import { HallConfig } from '#game/common/comic/HallConfig';
import type { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { fade } from '#game/common/kit/Transition';
import { StepInfo } from '../StepInfo';
import { DarkAndLight } from './DarkAndLight';
import { MainbgView2 } from './MainbgView2';
import { MainbgView3 } from './MainbgView3';
import { MainbgView4 } from './MainbgView4';
import { MainbgView5 } from './MainbgView5';
import { night } from './night';
import { opening } from './opening';

/** The rows before it are the night in the game, which is a comic of its own between the cafe and the hospital. */
const OPENING = 120;
const STRIP = 5;

export class EpisodeContextView_1 extends BaseEpisodeContext {
  /**
   * The night is missing from this table, since openNight opens it by hand.
   */
  readonly episode: Episode = {
    steps: StepInfo,
    start: 'comic',
    entries: {
      13: MainbgView2,
      39: MainbgView3,
      79: { scene: MainbgView4, set: 82 },
      101: { scene: MainbgView4, set: 82 },
    },
    comic: opening,
    // The lines follow the order of reading, not of the numbers.
    resume: [
      { from: 120, play: 'comic', snap: { 121: 120, 200: 122 } },
      { from: 14, play: MainbgView2, snap: { 14: 13, 15: 13, 16: 13 } },
      { from: 38, play: 'comic', snap: { 38: 1 } },
      { from: 40, play: MainbgView3, snap: { 40: 39, 51: 50, 56: 58, 57: 58, 75: 74, 79: 74 } },
      { from: 101, play: MainbgView4, snap: { 101: 82 } },
      { from: 89, play: 'nothing' },
    ],
  };
  private startPage: MainbgView5 | undefined;
  private blow: DarkAndLight | undefined;

  /**
   * At 210 the start page is put in while the fade covers the screen. At 38 the night begins,
   * unless a transition is still running.
   */
  override mouseClick(): void {
    const { step } = UserData.userCmd;
    if (step === 210) this.transition.run(this, this.gui, fade, { covered: () => this.openStartPage() });
    else if (step === 38 && !this.transition.isRunning) this.openNight().enter();
    else super.mouseClick();
  }

  /**
   * The finger moves the dark only while the strip stands still. DarkAndLight sets the strip
   * sliding again once the reader has swiped back to step 8.
   */
  override slowMouseMove(offset: number, fingerDir: FingerDir): void {
    super.slowMouseMove(offset, fingerDir);
    if (HallConfig.isStatic) this.blow?.move(fingerDir);
  }

  /**
   * A comic can mean three things here: below 120 the night, from 120 to 209 the opening, from 210
   * the start page.
   */
  protected override replay(scene: SceneClass | 'comic'): void {
    const { step } = UserData.userCmd;
    if (scene === 'comic' && step < OPENING) this.replayNight();
    else if (scene === 'comic' && step >= 210) this.openStartPage();
    else super.replay(scene);
  }

  /**
   * Setting both to undefined matters as much as removing them: the ??= below would otherwise keep
   * a removed one.
   */
  protected override openScene(View: SceneClass): BaseDialogView {
    this.startPage?.onRemove();
    this.startPage = undefined;
    this.blow?.onRemove();
    this.blow = undefined;
    return super.openScene(View);
  }

  private openStartPage(): void {
    UserData.setStep(211);
    this.startPage ??= this.gui.top(1).addChild(create(MainbgView5, () => this.mouseClick()));
  }

  private openNight(): Comic {
    this.blow ??= this.gui.top(2).addChild(create(DarkAndLight, this.gui.maskbg, () => this.showCity()));
    return this.openComic(night);
  }

  /** After the blow the strip is gone, and the city lies there as if nothing had happened. */
  private showCity(): void {
    // Asks the step each time, so swiping back from 10 to 9 brings the strip back.
    this.gui.strip(STRIP).visible = UserData.userCmd.step < 10;
    this.comic?.settle();
  }

  private replayNight(): void {
    const { step } = UserData.userCmd;
    const isAfterStrip = step > 8;
    // The strip ends at 8, so it is replayed there, and the blow then restores the real step.
    // Saved at 11: replay at 8, resume(11), cover open, cry heard.
    if (isAfterStrip) UserData.setStep(8);
    this.openNight().replay();
    if (isAfterStrip) this.blow?.resume(step);
  }
}
