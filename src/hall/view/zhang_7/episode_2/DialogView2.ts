import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { Rain } from '#game/common/kit/props/Rain';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack1, pack2 } from '../chapter7';

const deep = folder(pack2('deep'), '.png');

/** The gate at night: a piece of luggage, a cake that nobody has ordered, and deep water. */
export class DialogView2 extends dialogView(
  // It rains on what is drawn, too.
  image('held', { skin: deep('held') }),
  image('gone', { y: 340, skin: deep('gone') }),
  image('jumps', { skin: deep('jumps') }),
  image('strains', { x: 290, y: 330, skin: deep('strains') }),
  image('sees', { x: 190, y: 380, skin: deep('sees') }),
  component('rain', Rain),
  image('cake', { skin: pack2('cake.png') }),
  image('water', { skin: pack2('water.png') }),
  image('wall', { skin: pack2('wall.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen2')),
    visits: [
      {
        entry: 120,
        exits: { 229: 230 },
        opens: { caption: '21:58   V.O.R.X基地门口', from: -220, panTo: -1044, ms: 3000 },
      },
    ],
    during: [
      { from: 120, to: 229, music: 3, ambience: 9, x: -1044, shows: ['rain'] },
      { from: 130, before: 170, x: -220 },
      { from: 137, to: 150, drawn: pack2('luggage/labelled.png'), withLira: true },
      { from: 152, to: 157, drawn: pack2('luggage/onHisBack.png') },
      { from: 184, to: 187, drawn: pack2('luggage/steady.png') },
      { from: 198, shows: ['cake'] },
      { from: 204, drawn: pack2('luggage/crouches.png') },
      { from: 213, shows: ['water'] },
      { from: 214, to: 219, drawn: deep('drowning') },
      { from: 216, to: 218, shows: ['held'] },
      { from: 217, to: 218, shows: ['gone'] },
      { from: 219, shows: ['jumps'] },
      { from: 220, to: 221, drawn: deep('given') },
      { from: 221, shows: ['strains'] },
      { from: 222, to: 223, drawn: deep('hangs') },
      { from: 223, shows: ['sees'] },
      { from: 225, shows: ['wall'] },
    ],
    beats: { 130: pan(-220), 170: pan(-1044) },
    choices: {
      150: choice(answer('以牙还牙', 152), { ...answer('不跟他计较', 161), isForgotten: true }),
      180: choice(answer('你不是让我去拿蛋糕吗？', 182, 'teoric'), {
        ...answer('我不是按时回来了吗？', 191),
        isForgotten: true,
      }),
    },
    jumps: { 160: 170, 190: 192 },
  };
}
