/**
 * The blow: the reader's finger closes the dark over the strip, and opens it on the city, where somebody cries out
 * and nobody is left. Swiping back takes all of it back.
 */
import { type Control, dispose, easing, image, layout, timer, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { HallConfig } from '#game/common/comic/HallConfig';
import { centred } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { playSound, voice } from '../chapter1';

/** How much darker or lighter one tick of the finger makes the screen. */
const TICK = 0.07;

export class DarkAndLight extends layout(
  image('cry', { x: 356, y: 1024, ...centred, scale: 0, skin: 'pack/big/pop_13.png' }),
) {
  /** The cover of the whole screen, and what the dark has changed when it lifts. */
  constructor(
    private readonly cover: Control,
    private readonly changed: () => void,
  ) {
    super();
  }

  resize(): void {
    this.cry.y += LayerManager.bOffset;
  }

  /** Several `if`s may run in one tick: each may advance the step for the next. */
  move(fingerDir: FingerDir): void {
    if (fingerDir === 'UP') this.goOn();
    if (fingerDir === 'DOWN') this.goBack();
  }

  /** Takes the story up in the middle. */
  resume(step: number): void {
    UserData.setStep(step);
    HallConfig.stand();
    this.changed();
    this.cover.alpha = step === 9 ? 1 : 0;
    if (step > 10) this.cryOut();
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private goOn(): void {
    const { userCmd } = UserData;
    if (userCmd.step === 8) UserData.setStep(9);
    if (userCmd.step === 9 && this.darken(TICK) === 1) {
      UserData.setStep(10);
      this.changed();
    }
    if (userCmd.step === 10 && this.darken(-TICK) === 0) {
      UserData.setStep(11);
      playSound(10);
    }
    if (userCmd.step === 11) {
      if (this.cry.scale === 1) UserData.setStep(12);
      else timer.once(100, this, this.cryOut);
    }
    if (userCmd.step === 12) {
      // The next tap wakes up in the hospital.
      setPlayer({ swipes: false });
      UserData.setStep(39);
    }
  }

  private goBack(): void {
    const { userCmd } = UserData;
    if (userCmd.step === 12) UserData.setStep(11);
    if (userCmd.step === 11) {
      timer.clear(this, this.cryOut);
      if (this.cry.scale === 0) UserData.setStep(10);
      else tween.to(this.cry, { scaleX: 0, scaleY: 0 }, 200);
    }
    if (userCmd.step === 10 && this.darken(TICK) === 1) {
      UserData.setStep(9);
      this.changed();
    }
    if (userCmd.step === 9 && this.darken(-TICK) === 0) {
      UserData.setStep(8);
      HallConfig.slide();
    }
  }

  private cryOut(): void {
    if (this.cry.scale !== 0) return;
    BaseSoundPlay.instance.playSound(voice(43));
    tween.to(this.cry, { scaleX: 1, scaleY: 1 }, 250, { ease: easing.cubicIn });
  }

  private darken(by: number): number {
    this.cover.alpha = Math.min(1, Math.max(0, this.cover.alpha + by));
    return this.cover.alpha;
  }
}
