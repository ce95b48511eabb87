import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan, wipeTo } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack1, pack2 } from '../chapter7';
import { ResGroupsConfigs7 } from '../files';

/** The training room, four times: one sentence, forty defeats, one win, and his left hand. */
export class DialogView7 extends dialogView(image('mirror', { y: 140, skin: pack2('lesson/mirror.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen7')),
    visits: [
      { entry: 330, exits: { 369: 370 } },
      { entry: 400, exits: { 409: 410 }, opens: { pause: 0 } },
      {
        entry: 500,
        exits: { 519: 520 },
        opens: { caption: '15:48  V.O.R.X训练室', from: 0, panTo: -800, ms: 3000 },
      },
      { entry: 520, exits: { 579: 580 }, opens: { caption: '08:25  V.O.R.X训练室' } },
    ],
    during: [
      { from: 330, to: 369, music: 2, x: 0 },
      { from: 341, before: 344, x: -1950 },
      { from: 354, to: 369, x: -800 },
      { from: 400, to: 409, music: 2, x: 0 },
      { from: 500, to: 579, music: 1, x: -800 },
      { from: 525, to: 579, x: 0 },
      { from: 341, to: 343, drawn: pack2('watched/delivery.png'), withLira: true },
      { from: 506, line: 1, drawn: pack2('watched/witness.png') },
      { from: 507, to: 509, drawn: pack2('watched/witness.png') },
      { from: 530, to: 536, drawn: pack2('lesson/hands.png'), withLira: true },
      { from: 536, shows: ['mirror'] },
      { from: 544, line: 1, drawn: pack2('lesson/otherSide.png') },
      { from: 545, to: 546, drawn: pack2('lesson/otherSide.png') },
      // She moves his bottle to the hand that he can use.
      { from: 331, to: 336, table: 'rightHanded' },
      { from: 336, line: 1, table: 'training' },
      { from: 337, to: 339, table: 'training' },
      { from: 344, to: 358, table: 'training' },
      { from: 401, to: 405, table: 'training' },
      { from: 504, to: 513, table: 'training' },
    ],
    beats: {
      341: pan(-1950),
      344: pan(0),
      354: wipeTo(() => {
        this.mainbg.x = -800;
      }),
      525: pan(0),
    },
    card: { id: 13, role: 3, at: 537, keepsPeople: true },
    frees: { 500: ResGroupsConfigs7.clearTiaoMan2 },
  };
}
