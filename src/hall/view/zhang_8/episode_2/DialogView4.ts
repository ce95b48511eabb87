import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter8, pack2 } from '../chapter8';

/** A noodle shop: he brings news, and asks her to keep it. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    back: [pack2('screen6.png')],
    visits: [{ entry: 130, exits: { 139: 140 } }],
    during: [
      { from: 130, to: 139, music: 2 },
      { from: 131, to: 138, table: 'bowls' },
    ],
  };
}
