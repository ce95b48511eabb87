import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** In front of the club: a name plate comes back, and a neighbour has to sign. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [{ entry: 190, exits: { 209: 210 } }],
    during: [{ from: 190, to: 210, music: 22, ambience: 13, x: -953 }],
  };
}
