import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The lounge: a cup that nobody turns round, and two people who are in no hurry. */
export class DialogView19 extends dialogView(dim('cup', image({ y: 423, skin: pack5('hd/wu_bei1.png') }))) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17_day.png')],
    visits: [{ entry: 900, exits: { 919: 920 }, opens: { caption: '10:32 V.O.R.X休息室' } }],
    during: [
      { from: 900, to: 920, music: 1 },
      { from: 903, shows: ['cup'] },
    ],
    beats: { 902: hotspot({ shows: () => this.cup }) },
  };
}
