import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';

/** The river: she talks, and he has stopped. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack1('screen4.png')],
    visits: [{ entry: 120, exits: { 159: 160 } }],
    during: [
      { from: 120, to: 159, music: 2, ambience: 13, x: 0 },
      { from: 126, to: 127, drawn: pack1('walk/overTheBridge.png') },
      { from: 128, to: 159, x: -1000 },
    ],
  };
}
