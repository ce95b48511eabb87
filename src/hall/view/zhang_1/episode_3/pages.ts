/** His smallest flame beside her curtain, and the two of them after the vase. */
import { image } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { HallConfig } from '#game/common/comic/HallConfig';
import { Exchange } from '#game/common/kit/Exchange';
import { type Page, slide, still } from '#game/common/kit/page';
import { folder } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { sound, voice } from '../chapter1';

export const pack = folder('pack/bg_1_3', '.png');

export class MainbgView1 extends comicPage(image({ skin: pack('mainbg1') })) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 151,
    shift: 1,
    hasGuide: true,
    music: sound(43),
    strip: { end: 154, leadsTo: 155, isQuick: true },
    rules: [
      { up: 155, set: 156 },
      { down: 155, set: 154, to: slide },
    ],
  };

  /** The first touch already opens the strip, and the rest of the same swipe scrolls it. */
  override slowMouseStaticMove(_offset: number, fingerDir: FingerDir): void {
    if (UserData.userCmd.step !== 151 || !HallConfig.isStatic) return;
    if (fingerDir === 'UP') this.mouseUp('UP');
    if (fingerDir === 'DOWN') this.showGuide(true);
  }
}

export class MainbgView2 extends comicPage(
  image({ skin: pack('mainbg2') }),
  image('pop3', { x: 215, y: 1050, anchorX: 0.4, anchorY: 1, skin: pack('pop-03') }),
  image('pop4', { x: 416, y: 246, anchorX: 1, skin: pack('pop-04') }),
  image('pop5', { x: 232, y: 1050, anchorX: 0.4, anchorY: 1, skin: pack('pop-05') }),
  image('pop6', { x: 424, y: 249, anchorX: 1, skin: pack('pop-06') }),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 157,
    until: 158,
    shift: 1,
    music: sound(43),
    rules: [
      // From here only a tap leads on.
      { up: 158, set: 159, run: () => setPlayer({ taps: true }) },
      { up: 157, mode: still, run: () => this.talk('UP') },
      { down: 157, mode: still, run: () => this.talk('DOWN') },
      { down: 158, mode: still, set: 157, run: () => this.talk('DOWN') },
    ],
  };
  private quarrel!: Exchange;

  override init(): void {
    super.init();
    this.quarrel = new Exchange([[this.pop3], [this.pop4, voice(21)], [this.pop5], [this.pop6, voice(22)]]);
  }

  override enter(step?: number): void {
    super.enter(step);
    if (step === 158) this.quarrel.finish();
  }

  private talk(fingerDir: FingerDir): void {
    const hasAnswer = this.quarrel.swipe(fingerDir);
    if (!hasAnswer) UserData.setStep(156);
    else if (this.quarrel.isOver) UserData.setStep(158);
  }
}
