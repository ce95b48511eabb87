/** A hunter slides in over the second strip, too late. */
import { image } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { figures } from '#game/common/comic/Figures';
import { centred } from '#game/common/kit/parts';
import { pops, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { pack } from './pages';

const STEP = 16;
/** On the way back he goes when the panel before has come down to this share of the screen. */
const GOES = -0.5;

export class LateHunter extends figures(
  image(
    'hunter',
    { y: 822, skin: pack('Hunter_2') },
    image('pop20', { x: 122, y: -229, ...centred, skin: pack('pop_20') }),
  ),
) {
  private walk!: Scrub;
  private shout!: Scrub;

  init(): void {
    this.walk = scrub([slides(this.hunter, { x: 770 }, { x: 213 }, 557)]);
    this.shout = scrub([pops(this.pop20)]);
  }

  resize(): void {
    this.stand(this.hunter);
  }

  override mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    const isUp = fingerDir === 'UP';
    const top = this.topOf(STEP - 1) ?? 0;
    if (isUp ? step === STEP : step <= STEP && top > GOES * LayerManager.FitScreenLong)
      this.walk.move(offset, fingerDir);
  }

  override slowMouseStaticMove(_offset: number, fingerDir: FingerDir): void {
    if (UserData.userCmd.step === STEP && this.walk.isAtEnd) this.shout.touch(fingerDir);
  }

  override settle(): void {
    const place = UserData.userCmd.step < STEP ? 0 : 1;
    this.walk.jump(place);
    this.shout.jump(place);
  }
}
