import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, left, pack1 } from '../chapter8';

/** The street where he fell. A child is drawing a sun there. */
export class DialogView3 extends dialogView() {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack1('screen12')),
    visits: [
      { entry: 120, exits: { 129: 130 }, opens: { pause: 0 } },
      { entry: 140, exits: { 149: 150 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 120, to: 129, music: 2, x: -600 },
      { from: 140, to: 149, music: 2, x: -600 },
      { from: 121, line: 1, drawn: left('chalk') },
      { from: 122, to: 123, drawn: left('chalk') },
      { from: 142, to: 144, drawn: left('sun') },
    ],
  };
}
