import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** The cake shop: two people who do not know each other. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen3')),
    visits: [{ entry: 140, exits: { 149: 150 } }],
    during: [
      { from: 140, to: 149, music: 1, x: -1300 },
      { from: 141, table: 'counter' },
    ],
  };
}
