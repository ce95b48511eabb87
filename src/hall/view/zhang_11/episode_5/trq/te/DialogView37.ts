import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The club: the last minute of the final, in which somebody stood on his chair. */
export class DialogView37 extends dialogView(image('stage', { skin: pack5('trq/victory.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      {
        entry: 1700,
        exits: { 1779: 1780 },
        opens: { caption: '14:46 V.O.R.X俱乐部', from: 0, panTo: -1000 },
      },
    ],
    during: [
      { from: 1700, to: 1779, music: 2, ambience: 13, x: -1000 },
      { from: 1703, shows: ['stage'] },
    ],
    beats: { 1703: wipeTo(), 1704: wipeTo() },
  };
}
