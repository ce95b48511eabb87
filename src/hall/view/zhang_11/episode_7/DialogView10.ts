import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, pan } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { blinks } from '#game/common/kit/tracks';
import { chapter11, pack5 } from '../chapter11';

const STAGE = -1800;
const SIGN = 0;
const FIRST_ROW = -800;

/** The finals: who has come, who sits for once, and a telephone that says good night. */
export class DialogView10 extends dialogView(
  dim('dark', image('telephone', { x: 196, y: 520, visible: false, skin: pack5('hd/goodNight.png') })),
  animation('saysGoodNight', { telephone: { visible: blinks([12, 19], [30, 37]) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('hd/finals')),
    visits: [
      { entry: 560, exits: { 579: 580 }, opens: { caption: '19:18 总决赛现场', from: 0, panTo: STAGE } },
    ],
    during: [
      { from: 560, to: 580, music: 1, x: STAGE },
      { from: 563, x: SIGN },
      { from: 564, to: 580, x: FIRST_ROW },
      { from: 568, before: 579, shows: ['dark'] },
    ],
    beats: { 563: pan(SIGN), 564: pan(FIRST_ROW), 569: moment(() => this.saysGoodNight.play()) },
  };
}
