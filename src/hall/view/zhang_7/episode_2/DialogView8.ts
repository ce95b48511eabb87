import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter7, pack2 } from '../chapter7';

/** The roof: what somebody heard at a door, two years ago. */
export class DialogView8 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter7,
    back: [pack2('screen2.png')],
    visits: [{ entry: 370, exits: { 399: 400 } }],
    during: [
      { from: 370, to: 399, music: 2, ambience: 8 },
      { from: 377, to: 379, drawn: pack2('mirela/atTheDoor.png') },
    ],
  };
}
