import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** The lounge of the club: seven people and eight bowls. */
export class DialogView11 extends dialogView(
  dim('bowls', image({ x: 25, y: 270, skin: pack5('vr/bowls.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 350, exits: { 369: 370 } }],
    during: [
      { from: 350, to: 369, music: 1 },
      { from: 357, shows: ['bowls'] },
    ],
  };
}
