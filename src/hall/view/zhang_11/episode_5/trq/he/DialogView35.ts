import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** In front of the club: a machine may be switched off. */
export class DialogView35 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      {
        entry: 1610,
        exits: { 1629: 1630 },
        opens: { caption: '14:46 V.O.R.X俱乐部', from: 0, panTo: -1000 },
        isSilentAfter: true,
      },
    ],
    during: [{ from: 1610, to: 1629, music: 4, ambience: 13, x: -1000 }],
  };
}
