import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, wipeTo } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter1, playSound } from '../chapter1';
import { pack } from './pages';
import { RoleItem3 } from './RoleItem3';

/** She reads the hero's page aloud, and the hero listens. */
export class DialogView1 extends dialogView(
  // The power is still out.
  dim('dark'),
  image('lira', { skin: pack('lirabg') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: RoleItem3,
    back: wide('pack/big/screen4'),
    visits: [
      {
        entry: 1,
        exits: { 13: 13 },
        opens: { after: moment(() => playSound(19), 'next') },
      },
    ],
    during: [
      { from: 1, to: 13, music: 43, x: -1500, shows: ['dark'] },
      { from: 1, to: 3, shows: ['lira'] },
    ],
    beats: { 5: wipeTo() },
  };
}
