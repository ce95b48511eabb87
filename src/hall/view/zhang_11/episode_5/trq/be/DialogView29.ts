import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const paper = folder(pack5('trq/partner'), '.png');

/** An interview that she can not forget; and in the lounge a verdict on a hand that is tired of being blamed. */
export class DialogView29 extends dialogView(
  image('memory', { skin: pack5('screen10.png') }),
  image('form', { skin: paper('comesBack') }),
  image('partner', { x: 480, y: 570, skin: paper('partner') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen6')),
    visits: [
      { entry: 1310, exits: { 1319: 1320 }, opens: { from: -800 } },
      { entry: 1350, exits: { 1389: 1390 }, opens: { pause: 0, from: 0 } },
    ],
    during: [
      { from: 1310, to: 1319, music: 2, x: -800, shows: ['memory'] },
      { from: 1350, to: 1389, music: 2, x: 0, back: [pack5('screen17_day.png')] },
      { from: 1361, to: 1362, drawn: 'form' },
      { from: 1362, shows: ['partner'] },
    ],
  };
}
