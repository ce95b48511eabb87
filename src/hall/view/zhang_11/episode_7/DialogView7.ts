import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** Chengdu from the roof of the hospital: two people who count lamps. */
export class DialogView7 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen0')),
    visits: [
      { entry: 310, exits: { 319: 320 }, opens: { caption: '12:36  四川成都', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 310, to: 320, music: 1, x: -1000 },
      // The other one is hers.
      { from: 311, to: 318, table: 'bowls' },
    ],
  };
}
