import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { aside, chapter8, left, offered, pack1, pack2, pack3 } from '../chapter8';

/** The training room: her name is gone from the wall, her machine is still on. */
export class DialogView2 extends dialogView(
  // As much of it as he can't hide behind his back.
  image('results', { x: 110, y: 510, scale: 0.72, rotation: -3, skin: pack2('chengji.png') }),
  image('reaches', { x: 420, y: 360, skin: offered('switch') }),
  image('bag', { x: 470, y: 1270, scale: 0.42, skin: pack3('bao1.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack1('screen6')),
    pansSteadily: true,
    visits: [
      { entry: 110, exits: { 119: 120 }, opens: { from: -800 } },
      { entry: 150, exits: { 179: 180 }, opens: { caption: '18:06 V.O.R.X训练室', from: 0, panTo: -1442 } },
      { entry: 350, exits: { 379: 380 }, opens: { caption: '15:53 V.O.R.X训练室', from: 0, panTo: -1442 } },
    ],
    during: [
      { from: 110, to: 119, music: 2, x: -800 },
      { from: 111, drawn: left('plates') },
      { from: 115, drawn: offered('plate') },
      { from: 150, to: 179, music: 1, x: -1442 },
      { from: 151, to: 153, drawn: offered('supper') },
      { from: 158, to: 159, shows: ['results'] },
      { from: 163, to: 164, drawn: aside('quarrel') },
      { from: 169, to: 172, drawn: offered('dent') },
      { from: 172, shows: ['reaches'] },
      { from: 350, to: 379, music: 2, x: -1442 },
      { from: 361, shows: ['bag'] },
      { from: 351, to: 360, table: 'training' },
      { from: 362, table: 'training' },
    ],
    choices: { 154: choice(answer('成绩已经出来了吗？', 156), answer('Teoric呢？', 161, 'teoric')) },
    jumps: { 160: 179 },
  };
}
