import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack2 } from '../chapter7';

/** Her parents' living room: whoever comes in gets a bowl first. */
export class DialogView6 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack2('screen3')),
    visits: [{ entry: 300, exits: { 329: 330 } }],
    during: [
      { from: 300, to: 329, music: 2, x: -900 },
      { from: 304, to: 323, table: 'supper' },
      { from: 309, to: 311, drawn: pack2('parents/thirdBowl.png') },
      { from: 314, to: 316, drawn: pack2('parents/eatsSlowly.png') },
      { from: 319, to: 320, drawn: pack2('parents/asleep.png') },
    ],
  };
}
