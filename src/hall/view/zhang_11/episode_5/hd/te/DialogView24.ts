import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack4, pack5 } from '../../../chapter11';

/** Her parents' living room: a photograph for somebody else. */
export class DialogView24 extends dialogView(dim('photo', image({ y: 396, skin: pack5('hd/wu_nv.png') }))) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack4('mainbg5.png')],
    visits: [{ entry: 1100, exits: { 1119: 1120 }, opens: { caption: '08:32 Lira客厅' } }],
    during: [
      { from: 1100, to: 1120, music: 1 },
      { from: 1105, shows: ['photo'] },
    ],
  };
}
