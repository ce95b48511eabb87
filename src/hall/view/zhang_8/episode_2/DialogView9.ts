import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack2 } from '../chapter8';

/** The canteen of the camp: the ace has an opinion, and does not see who stands behind him. */
export class DialogView9 extends dialogView(
  image('caught', { x: 90, y: 430, skin: pack2('behindHim/caught.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack2('screen4')),
    pansSteadily: true,
    visits: [
      { entry: 320, exits: { 349: 350 }, opens: { caption: '11:46 青训营食堂', from: 0, panTo: -1150 } },
    ],
    during: [
      { from: 320, to: 349, music: 2, ambience: 9, x: -1150 },
      { from: 332, to: 349, x: -286 },
      // He stands there before anybody says so.
      { from: 330, to: 333, drawn: pack2('behindHim/coach.png') },
      { from: 332, to: 333, shows: ['caught'] },
      { from: 322, to: 330, table: 'canteen' },
    ],
    beats: { 332: pan(-286) },
  };
}
