/** A hunter runs over another one for the price on his head, a third one claims it, and he helps them to form a queue. */
import { image, timer, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { Exchange } from '#game/common/kit/Exchange';
import { openStrip, type Page, still } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { fades, folds, pops, scrub, slides } from '#game/common/kit/scrub';
import { voice } from '../chapter1';
import { flight, pack } from './pages';

export class MainbgView4 extends comicPage(
  image('street', { skin: pack('bg_3') }),
  image('racer2', { ...centred, skin: pack('people_1-2') }),
  image('racer1', { ...centred, skin: pack('people_1') }),
  image('pop12', { x: 130, y: 1214, anchorY: 0.8, skin: pack('pop_12') }),
  image('dots', { y: 1195, skin: pack('Dot_1') }, image({ y: -62, skin: pack('Hunter_1') })),
  image('pop13', { x: 326, y: 1182, anchorY: 1, skin: pack('pop_13') }),
  image(
    'pair',
    { x: -21, y: 73, alpha: 0, skin: pack('people_2') },
    image('pop14', { x: 553, y: 436, anchorX: 1, anchorY: 0.5, skin: pack('pop_14') }),
    image('pop15', { x: 604, y: 477, anchorX: 0.5, skin: pack('pop_15') }),
    image('pop16', { x: 260, y: 876, anchorX: 0.4, anchorY: 1, skin: pack('pop_16') }),
    image('pop17', { x: 598, y: 459, anchorX: 0.5, skin: pack('pop_17') }),
    image('pop18', { x: 624, y: 464, anchorX: 0.5, skin: pack('pop_18') }),
  ),
) {
  override readonly page: Page<this> = {
    ...flight,
    layer: 4,
    at: 12,
    until: 14,
    fills: ['street'],
    middle: ['pop12'],
    foot: ['dots', 'pop13'],
    rules: [
      { up: 14, mode: still, run: () => this.talk('UP') },
      { down: 14, mode: still, run: () => this.talk('DOWN') },
    ],
  };
  private queue!: Exchange;

  override init(): void {
    super.init();
    this.queue = new Exchange([
      [this.pop14, voice(31)],
      [this.pop15, voice(15)],
      [this.pop16],
      [this.pop17, voice(32)],
      [this.pop18, voice(33)],
    ]);
  }

  override enter(step?: number): void {
    super.enter(step);
    if (step === 14) this.showPair(true);
  }

  override settle(): void {
    super.settle();
    this.racer2.alpha = 0;
    this.queue.finish(true);
  }

  protected override scenes() {
    const { bOffset } = LayerManager;
    return {
      12: scrub(
        [
          slides(this.racer1, { x: 1011, y: 2082 }, { x: -353 - bOffset, y: 470 + 4 * bOffset }, 806),
          slides(this.racer2, { x: -269, y: 1931 }, { x: 358, y: 948 + bOffset }, 983),
          pops(this.pop12, voice(36)),
          folds(this.pop12, voice(36)),
        ],
        { next: 13, back: 11 },
      ),
      13: scrub(
        [
          fades(this.dots, 0, 1),
          pops(this.pop13),
          folds(this.pop13),
          { part: this.dots, from: { alpha: 1 }, to: { alpha: 0 }, beside: 500 },
        ],
        { next: 14, back: 12 },
      ),
    };
  }

  private talk(fingerDir: FingerDir): void {
    const hasAnswer = this.queue.swipe(fingerDir);
    const isUp = fingerDir === 'UP';
    this.showPair(isUp || hasAnswer);
    if (!isUp && !hasAnswer) UserData.setStep(13);
    if (!isUp || !this.queue.isOver) return;
    timer.once(1000, this, this.vanish);
    openStrip();
  }

  /** He has said goodbye, and the street is empty. */
  private vanish(): void {
    this.queue.hush();
    tween.to(this.pair, { alpha: 0 }, 500);
  }

  /** He comes, and the one who has lost the race goes. */
  private showPair(isThere: boolean): void {
    timer.clear(this, this.vanish);
    tween.to(this.pair, { alpha: isThere ? 1 : 0 }, 250);
    tween.to(this.racer2, { alpha: isThere ? 0 : 1 }, 250);
  }
}
