import { create } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import type { Comic } from '#game/common/comic/Comic';
import type { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { fade } from '#game/common/kit/Transition';
import { HallConfig } from '#game/hall/HallConfig';
import { StepInfo } from '../StepInfo';
import { DarkAndLight } from './DarkAndLight';
import { MainbgView2 } from './MainbgView2';
import { MainbgView3 } from './MainbgView3';
import { MainbgView4 } from './MainbgView4';
import { MainbgView5 } from './MainbgView5';
import { night } from './night';
import { opening } from './opening';

/** The night in the game: a comic of its own, between the cafe and the hospital. */
const NIGHT = 1;
const STRIP = 5;

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    scenes: { 2: MainbgView2, 3: MainbgView3, 4: MainbgView4 },
    start: 'comic',
    entries: { 13: 2, 39: 3, 79: { scene: 4, set: 82 }, 101: { scene: 4, set: 82 } },
    comic: opening,
  };
  private startPage: MainbgView5 | undefined;
  private blow: DarkAndLight | undefined;

  override mouseClick(): void {
    const { step } = UserData.userCmd;
    if (step === 210) this.transition.run(this, this.gui, fade, { covered: () => this.openStartPage() });
    else if (step === 38 && !this.transition.isRunning) this.openNight().enter();
    else super.mouseClick();
  }

  override slowMouseStaticMove(offset: number, fingerDir: FingerDir): void {
    super.slowMouseStaticMove(offset, fingerDir);
    if (HallConfig.isStatic) this.blow?.move(fingerDir);
  }

  override replay(scene: number | 'comic'): void {
    if (scene === NIGHT) this.replayNight();
    else if (scene === 'comic' && UserData.userCmd.step >= 210) this.openStartPage();
    else super.replay(scene);
  }

  protected override openScene(number: number): BaseDialogView {
    this.startPage?.onRemove();
    this.startPage = undefined;
    this.blow?.onRemove();
    this.blow = undefined;
    return super.openScene(number);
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
    this.gui.strip(STRIP).visible = UserData.userCmd.step < 10;
    this.comic?.settle();
  }

  private replayNight(): void {
    const { step } = UserData.userCmd;
    const isAfterStrip = step > 8;
    if (isAfterStrip) UserData.setStep(8);
    this.openNight().replay();
    if (isAfterStrip) this.blow?.resume(step);
  }
}
