import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter3, pack2 } from '../chapter3';

/** The training room of KORVA: a recording stops on her map. */
export class DialogView4 extends dialogView(image('replay', { skin: pack2('replay.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    back: wide(pack2('screen6')),
    visits: [
      {
        entry: 270,
        exits: { 272: 272 },
        opens: { caption: '20:26  KORVA训练室', from: -1900, panTo: -760 },
        end: '第三章 完',
      },
    ],
    during: [
      { from: 270, to: 272, x: -760, music: 2 },
      { from: 275, drawn: 'replay' },
    ],
  };
}
