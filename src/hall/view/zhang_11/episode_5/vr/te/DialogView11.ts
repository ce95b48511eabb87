import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The shopping street, late: half a sweet potato each, and a cheek that he has owed her since May. */
export class DialogView11 extends dialogView(
  image('offered', { skin: pack5('vr/hand/offered.png') }),
  image('pinched', { y: 400, skin: pack5('vr/hand/pinched.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('vr/street')),
    visits: [{ entry: 540, exits: { 549: 550 } }],
    during: [
      { from: 540, to: 549, music: 23 },
      { from: 545, to: 549, drawn: 'offered' },
      { from: 545, line: 1, shows: ['pinched'] },
      { from: 549, shows: ['pinched'] },
    ],
  };
}
