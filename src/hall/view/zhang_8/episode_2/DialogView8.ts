import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter8, left, pack2 } from '../chapter8';

const evidence = folder(pack2('evidence'), '.png');

/** The dormitory of the camp: a room-mate with evidence, and a window that somebody throws stones at. */
export class DialogView8 extends dialogView(
  image('screw', { x: 60, y: 180, skin: evidence('screw') }),
  image('zero', { x: 400, y: 560, scale: 0.42, rotation: -4, skin: pack2('chengji.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: [pack2('screen3.png')],
    visits: [
      { entry: 260, exits: { 319: 320 }, opens: { caption: '10:06 青训营宿舍' } },
      { entry: 380, exits: { 399: 400 }, opens: { caption: '18:42 青训营宿舍' } },
    ],
    during: [
      { from: 260, to: 319, music: 1 },
      { from: 264, to: 267, drawn: left('blanket') },
      { from: 282, to: 288, shows: ['zero'] },
      { from: 294, to: 319, back: [left('evidence')] },
      { from: 295, to: 298, drawn: evidence('locker') },
      { from: 297, to: 298, shows: ['screw'] },
      { from: 305, drawn: evidence('breathless') },
      { from: 380, to: 399, music: 2 },
      { from: 388, to: 389, drawn: pack2('nobodyOpens/night.png') },
      { from: 388, to: 399, back: [left('lightsOut')] },
    ],
    choices: { 261: choice(answer('灰心丧气', 263), answer('不甘心', 281, 'everybody')) },
    jumps: { 280: 293 },
  };
}
