import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack1, pack2 } from '../chapter6';

/** Behind the arena: he watches her on a telephone, half a second ahead. */
export class DialogView2 extends dialogView(
  image('proud', { x: 235, y: 245, skin: pack2('drive/proud.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack1('screen13.png')],
    visits: [{ entry: 460, exits: { 479: 480 }, opens: { caption: '16:43  Teoric保姆车内' } }],
    during: [
      { from: 460, to: 479, music: 3 },
      { from: 461, to: 468, drawn: pack2('drive/watches.png') },
      { from: 467, to: 468, shows: ['proud'] },
    ],
  };
}
