import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** In front of the club: for the first time he is cold. */
export class DialogView15 extends dialogView() {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [{ entry: 730, exits: { 739: 740 } }],
    during: [
      { from: 730, to: 740, music: 1, x: -1400 },
      { from: 735, to: 737, drawn: pack5('hd/jersey/back.png') },
    ],
  };
}
