import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The training room: he will go, and everybody waits for somebody to say something. */
export class DialogView32 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen6')),
    visits: [
      { entry: 1500, exits: { 1519: 1520 }, opens: { caption: '14:26 V.O.R.X训练室', from: 0, panTo: -800 } },
    ],
    during: [
      { from: 1500, to: 1519, music: 1, x: -800 },
      { from: 1507, line: 1, drawn: pack5('trq/looks.png') },
      { from: 1508, to: 1509, drawn: pack5('trq/looks.png') },
    ],
  };
}
