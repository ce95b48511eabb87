/** An angel walks in while the strip waits, says that she was first, and walks off. */
import { image } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { figures } from '#game/common/comic/Figures';
import { HallConfig } from '#game/common/comic/HallConfig';
import { pops, type Scrub, scrub, slides, takeUp } from '#game/common/kit/scrub';
import { voice } from '../chapter1';
import { pack } from './pages';

const STEP = 4;

export class CrossAngel extends figures(
  image(
    'angel',
    { y: 541, skin: pack('F-angel_1') },
    image('pop1', { x: 484, y: 860, anchorX: 0.5, anchorY: 1, skin: pack('pop_1') }),
  ),
) {
  private walk!: Scrub;

  init(): void {
    const away = { x: -850 };
    const here = { x: 0 };
    this.walk = scrub(
      [slides(this.angel, away, here, 850), pops(this.pop1, voice(40)), slides(this.angel, here, away, 850)],
      { next: HallConfig.slide, back: HallConfig.slide, resumes: 2 },
    );
  }

  resize(): void {
    this.stand(this.angel);
  }

  override mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    if (this.isOn) this.walk.move(offset, fingerDir);
  }

  override slowMouseStaticMove(_offset: number, fingerDir: FingerDir): void {
    if (this.isOn) this.walk.touch(fingerDir);
  }

  override settle(): void {
    takeUp({ [STEP]: this.walk }, UserData.userCmd.step);
  }

  private get isOn(): boolean {
    return UserData.userCmd.step === STEP && HallConfig.isStatic;
  }
}
