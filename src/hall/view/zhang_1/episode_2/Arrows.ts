/** Everybody shoots at him. The arrows fly while the first panel scrolls, and the last one dies in a spark. */
import { animation, image } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { figures } from '#game/common/comic/Figures';
import { centred } from '#game/common/kit/parts';
import { cue, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { goes } from '#game/common/kit/tracks';
import { playSound } from '../chapter1';
import { pack } from './pages';

const ROOF = 3;
/** Between these heights of the screen the panel's top has arrows, and above the last one the last arrow. */
const FIRST = 0.62;
const LAST = -0.41;

export class Arrows extends figures(
  image('arrow1', { y: 529, anchorY: 1, skin: pack('arrow_1') }),
  image('arrow2', { x: 718, y: 313, anchorX: 1, skin: pack('arrow_2') }),
  image('arrow3', { x: 691, y: 1241, anchorX: 1, skin: pack('arrow_3') }),
  image('spark', { x: 263, y: 786, ...centred, skin: pack('spark_1') }),
  image('arrow4', { skin: pack('arrow_6') }),
  animation('flash', { spark: { scale: goes(0, 1, 4), alpha: goes(1, 0, 6, 4) } }),
) {
  private flights!: readonly Scrub[];
  private last!: Scrub;

  init(): void {
    const { arrow1, arrow2, arrow3, arrow4 } = this;
    const grows = { from: { scale: 0 }, to: { scale: 1 } };
    const flies = cue(
      () => playSound(6),
      () => {},
    );
    this.flights = [
      scrub([
        { part: arrow1, ...grows, moves: 333 },
        flies,
        slides(arrow1, { x: 0, y: 529 }, { x: 778, y: 0 }, 529),
      ]),
      scrub([{ part: arrow2, from: { scale: 1 }, to: { scale: 0 }, moves: 400 }]),
      scrub([
        { part: arrow3, ...grows, moves: 286 },
        slides(arrow3, { x: 691, y: 1241 }, { x: 207, y: 1654 }, 590),
      ]),
    ];
    const dies = cue(
      () => {
        playSound(8);
        this.flash.play();
      },
      () => this.flash.rewind(),
    );
    this.last = scrub([
      slides(arrow4, { x: 775, y: 1319, scale: 1 }, { x: 239, y: 768, scale: 0 }, 400),
      dies,
    ]);
  }

  override mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    const top = this.topOf(ROOF);
    if (top === undefined || UserData.userCmd.step < ROOF) return;
    const height = top / LayerManager.FitScreenLong;
    if (height <= -1 || height >= FIRST) return;
    for (const flight of this.flights) flight.move(offset, fingerDir);
    if (height < LAST) this.last.move(offset, fingerDir);
    this.showFlying();
  }

  override settle(): void {
    const isOver = UserData.userCmd.step > ROOF;
    for (const flight of [...this.flights, this.last]) {
      if (isOver) flight.finish();
      else flight.jump(0);
    }
    this.flash.rewind();
    this.showFlying();
  }

  /** Nobody sees an arrow before it has been shot. */
  private showFlying(): void {
    [this.arrow1, this.arrow2, this.arrow3].forEach((arrow, i) => {
      arrow.visible = !this.flights[i].isAtStart;
    });
  }
}
