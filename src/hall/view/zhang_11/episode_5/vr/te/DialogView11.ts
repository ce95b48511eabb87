import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The shopping street, late: half a sweet potato each. */
export class DialogView11 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('vr/street')),
    visits: [{ entry: 540, exits: { 549: 550 } }],
    during: [{ from: 540, to: 549, music: 23 }],
  };
}
