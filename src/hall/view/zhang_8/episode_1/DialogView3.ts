import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack1 } from '../chapter8';

const floor = folder(pack1('floor'), '.png');

/** Her bedroom: he has slept badly, and is pleased that she has not. */
export class DialogView3 extends dialogView(
  image('lies', { skin: floor('lies') }),
  image('proud', { x: 40, y: 330, skin: floor('proud') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack1('screen5')),
    pansSteadily: true,
    visits: [
      { entry: 150, exits: { 169: 170 }, opens: { caption: '07:46 Lira卧室', from: 0, panTo: -1550 } },
    ],
    during: [
      { from: 150, to: 169, music: 1, x: -1550 },
      { from: 151, line: 1, drawn: 'lies' },
      { from: 152, to: 165, drawn: 'lies' },
      { from: 153, shows: ['proud'] },
      { from: 160, to: 163, shows: ['proud'] },
      { from: 165, shows: ['proud'] },
    ],
  };
}
