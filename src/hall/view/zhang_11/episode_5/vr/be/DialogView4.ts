import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5, summer } from '../../../chapter11';

/** The training room: an afternoon and an evening, every day. */
export class DialogView4 extends dialogView(image('backwards', { skin: summer('backwards') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen6')),
    visits: [
      {
        entry: 220,
        exits: { 239: 240 },
        end: '第十一章 完',
        opens: { caption: '14:26 V.O.R.X训练室', from: 0, panTo: -800 },
      },
    ],
    during: [
      { from: 220, to: 239, music: 2, x: -800 },
      { from: 225, drawn: 'backwards' },
    ],
    card: { id: 30, role: 5, at: 230, leadsTo: 'wait' },
  };
}
