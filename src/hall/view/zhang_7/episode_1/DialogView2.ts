import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { shows } from '#game/common/kit/tracks';
import { chapter7, pack1, sound } from '../chapter7';

/** The lounge: a favour among sisters, and the first slip in which she says when she will be back. */
export class DialogView2 extends dialogView(
  dim(
    'slip',
    image({ skin: pack1('write1.png') }),
    image('line2', { skin: pack1('write2.png') }),
    image('line3', { skin: pack1('write3.png') }),
    image('line4', { skin: pack1('write4.png') }),
  ),
  animation('fillsIn', {
    line2: { visible: shows(5) },
    line3: { visible: shows(10) },
    line4: { visible: shows(15) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: [pack1('screen5.png')],
    visits: [
      { entry: 200, exits: { 219: 220 }, opens: { caption: '10:22  V.O.R.X休息室' } },
      { entry: 240, exits: { 259: 260 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 200, to: 219, music: 1 },
      { from: 201, to: 217, table: 'tea' },
      { from: 213, to: 217, drawn: pack1('errand/aside.png') },
      { from: 240, to: 259, music: 1 },
      { from: 241, to: 245, table: 'desk' },
    ],
    beats: {
      242: hotspot({ shows: () => this.slip, plays: () => this.fillsIn, sound: sound(10), waits: 1000 }),
    },
  };
}
