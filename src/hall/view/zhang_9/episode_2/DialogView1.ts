import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan, pause } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { between, chapter9, pack2, playSound } from '../chapter9';

/** A street in the evening: three seconds with closed eyes. */
export class DialogView1 extends dialogView(
  image('light', { x: -708, y: -377, skin: pack2('light1.png') }),
  image('nearest', { skin: pack2('screen3.png') }),
  image('whoosh', { x: 375, y: 812, ...centred, skin: pack2('pop1.png') }),
  animation('sweeps', { light: { x: goes(-708, 758, 20), y: goes(-250, 514, 20) } }),
  animation('pops', {
    whoosh: {
      scale: [
        [0, 0],
        [2, 1.1],
        [5, 1],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack2('screen4.png')],
    visits: [{ entry: 100, exits: { 129: 130 }, opens: { caption: '18:42  居民区街道' } }],
    during: [
      { from: 100, to: 129, music: 2, ambience: 8, x: 0 },
      { from: 102, shows: ['light', 'nearest'] },
      { from: 103, to: 105, drawn: between('lids') },
      { from: 106, drawn: between('peeps') },
      { from: 105, shows: ['whoosh'] },
      { from: 107, to: 129, x: -1270 },
    ],
    beats: {
      102: pause(1000, () => {
        this.sweeps.play();
        playSound(10);
      }),
      105: pause(500, () => this.pops.play()),
      107: pan(-1270),
    },
  };
}
