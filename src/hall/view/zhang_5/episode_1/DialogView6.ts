import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter5, pack1 } from '../chapter5';

/** The training room before breakfast: somebody has been there longer. */
export class DialogView6 extends dialogView(
  image('hears', { x: 130, y: 400, skin: pack1('team/hears.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    back: wide(pack1('screen6')),
    visits: [
      { entry: 510, exits: { 519: 519 }, opens: { caption: '07:46 KORVA训练室', from: 0, panTo: -1442 } },
    ],
    during: [
      { from: 510, to: 519, music: 1 },
      { from: 515, to: 518, drawn: pack1('team/steps.png'), withLira: true },
      { from: 516, to: 517, shows: ['hears'] },
    ],
  };
}
