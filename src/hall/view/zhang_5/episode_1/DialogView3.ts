import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, moment, pan } from '#game/common/kit/beats';
import { centred, dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter5, pack1, sound } from '../chapter5';

/** The training room: a first match by day, and the long wait for the second one. */
export class DialogView3 extends dialogView(
  dim('box_time', image('zhongbg', { x: 52, y: 309 })),
  image('subbg2', { skin: pack1('screen3.png') }),
  image('taken', { y: 280, skin: pack1('chair/taken.png') }),
  dim(
    'box_sub',
    image(
      { y: 395, skin: pack1('diannao.png') },
      image('win', { x: 375, y: 262, ...centred, skin: pack1('win.png') }),
    ),
  ),
  animation('ani1', {
    win: {
      scale: [
        [0, 0],
        [5, 1.1],
        [7, 1],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    back: wide(pack1('screen6')),
    visits: [
      { entry: 320, exits: { 344: 360 } },
      { entry: 400, exits: { 421: 450 }, opens: { from: 0, panTo: -800 } },
    ],
    during: [
      { from: 320, to: 421, music: 1, x: -800 },
      { from: 325, before: 335, x: -1442 },
      { from: 325, to: 328, drawn: pack1('chair/free.png') },
      { from: 325, line: 1, shows: ['taken'] },
      { from: 326, to: 328, shows: ['taken'] },
      { from: 411, to: 413, shows: ['box_time'] },
      { from: 420, to: 421, x: -1957 },
      { from: 420, shows: ['subbg2'] },
      { from: 432, shows: ['subbg2'] },
    ],
    beats: {
      325: pan(-1442),
      335: pan(-800),
      411: moment(() => this.showClock(1)),
      412: moment(() => this.showClock(2)),
      413: moment(() => this.showClock(3)),
      420: pan(-1957),
      430: hotspot({ shows: () => this.box_sub, plays: () => this.ani1, sound: sound(10) }),
    },
  };

  private showClock(face: number): void {
    this.zhongbg.skin = pack1(`shizhong${face}.png`);
  }
}
