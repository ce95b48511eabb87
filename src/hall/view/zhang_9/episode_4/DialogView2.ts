import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter9, pack4 } from '../chapter9';

/** Outside: he walks too fast, and Dorin has to buy a fish. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack4('screen4')),
    visits: [{ entry: 240, exits: { 269: 270 } }],
    during: [{ from: 240, to: 269, music: 2, ambience: 8 }],
  };
}
