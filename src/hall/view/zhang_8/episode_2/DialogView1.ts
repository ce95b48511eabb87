import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, offered, pack2 } from '../chapter8';

/** The base: everybody has something for her, and nobody asks. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack2('screen5')),
    visits: [
      { entry: 100, exits: { 109: 110 }, opens: { caption: '16:12 V.O.R.X基地', from: 0, panTo: -1150 } },
    ],
    during: [
      { from: 100, to: 109, music: 2, x: -1150 },
      { from: 105, to: 106, drawn: offered('gifts') },
    ],
  };
}
