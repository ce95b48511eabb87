import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter13, coat, pack } from '../chapter13';

/** In his car: a doctor's orders, with ticks. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter13,
    back: [pack('screen2.png')],
    visits: [{ entry: 120, exits: { 134: 135 }, opens: { caption: '16:02  Teoric私家车内' } }],
    during: [
      { from: 120, to: 134, music: 1 },
      { from: 124, to: 125, drawn: pack('orders.png') },
      { from: 133, drawn: coat('heron') },
    ],
  };
}
