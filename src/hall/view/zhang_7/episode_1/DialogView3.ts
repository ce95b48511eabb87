import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter7, pack1 } from '../chapter7';

/** The corridor behind the kitchen: she offers to collect the slips, and turns a star to the wall. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter7,
    back: [pack1('screen6.png')],
    visits: [{ entry: 220, exits: { 239: 240 } }],
    during: [{ from: 220, to: 239, music: 1 }],
  };
}
