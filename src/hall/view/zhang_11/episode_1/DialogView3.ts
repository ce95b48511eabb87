import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';

/** The top of the steps: three people want something of her. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack1('screen2')),
    visits: [{ entry: 160, exits: { 189: 200 } }],
    during: [
      { from: 160, to: 189, music: 2, ambience: 13, x: -1000 },
      { from: 161, line: 1, drawn: pack1('walk/threeRun.png') },
      { from: 162, drawn: pack1('walk/threeRun.png') },
      { from: 171, to: 173, drawn: pack1('walk/eyes.png') },
    ],
  };
}
