import { image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, wipeTo } from '#game/common/kit/beats';
import type { Entrance } from '#game/common/kit/box';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter1, playSound } from '../chapter1';
import { pack } from './pages';

/** He leans closer before he speaks. */
const leansIn =
  (scale: number): Entrance =>
  ({ vrbg }, done) => {
    vrbg.visible = true;
    tween.to(vrbg, { scaleX: scale, scaleY: scale }, 300, { ended: done });
  };

/** He is there, closer than anybody asked for. */
const leapsIn: Entrance = ({ vrbg, ani4 }, done) => {
  Object.assign(vrbg, { visible: true, scale: 1, blur: 5 });
  ani4.play({
    ended: () => {
      vrbg.blur = 0;
      done();
    },
  });
};

/** She reads the hero's page aloud, and the hero listens. */
export class DialogView1 extends dialogView(
  // The power is still out.
  dim('dark'),
  image('reads', { skin: pack('reads') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: { entrances: { 9: leapsIn, 10: leansIn(1.2), 11: leansIn(1.4), 12: leansIn(1.4) } },
    back: wide('pack/big/dark'),
    visits: [
      {
        entry: 1,
        exits: { 13: 13 },
        opens: { after: moment(() => playSound(19), 'next') },
      },
    ],
    during: [
      { from: 1, to: 13, music: 43, x: -1500, shows: ['dark'] },
      { from: 1, to: 3, shows: ['reads'] },
    ],
    beats: { 5: wipeTo() },
  };
}
