import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5, pack8 } from '../chapter11';

const seat = folder(pack8('seat'), '.png');

/** The final, from the one seat in which nobody has ever sat. */
export class DialogView8 extends dialogView(image('says', { x: 100, y: 270, skin: seat('says') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('trq/finals')),
    visits: [
      { entry: 610, exits: { 629: 630 }, opens: { caption: '19:18 总决赛现场', from: 0, panTo: -1800 } },
    ],
    during: [
      { from: 610, to: 629, music: 2, x: -1800 },
      { from: 613, to: 629, x: 0 },
      { from: 614, to: 629, x: -800 },
      { from: 615, to: 619, drawn: seat('watches') },
      { from: 618, to: 619, shows: ['says'] },
    ],
    beats: { 613: pan(0), 614: pan(-800) },
  };
}
