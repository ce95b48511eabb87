import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { blinks } from '#game/common/kit/tracks';
import { chapter11, pack5 } from '../../../chapter11';

const DESK = -800;

/** The training room: the correct word, a cup that nobody has turned round, and a lamp. */
export class DialogView23 extends dialogView(
  box(
    'desk',
    {},
    image({ y: 330, skin: pack5('hd/desk.png') }),
    image('lit', { x: 310, y: 310, visible: false, skin: pack5('hd/blink.png') }),
  ),
  animation('saysGoodNight', { lit: { visible: blinks([10, 17], [26, 33]) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen6')),
    visits: [
      {
        entry: 1000,
        exits: { 1019: 1020 },
        opens: { caption: '09:32 V.O.R.X训练室', from: 0, panTo: DESK },
        end: '第十一章 完',
      },
    ],
    during: [
      { from: 1000, to: 1020, music: 1, x: DESK },
      { from: 1008, before: 1010, shows: ['desk'] },
    ],
    beats: { 1009: moment(() => this.saysGoodNight.play()) },
    card: { id: 26, role: 5, at: 1004, leadsTo: 'wait' },
  };
}
