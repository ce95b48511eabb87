import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const bench = folder(pack5('hd/twelfth'), '.png');

/** Her parents' living room: a photograph for somebody else, and who once waited with number twelve. */
export class DialogView24 extends dialogView(
  dim('photo', image({ y: 396, skin: pack5('hd/wu_nv.png') })),
  image('says', { x: 70, y: 360, skin: bench('says') }),
  image('coat', { y: 970, skin: bench('coat') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    // In the finals' own picture of this room her parents sit with their backs to us.
    back: ['pack/chapter5/bg_1/screen5.png'],
    visits: [{ entry: 1100, exits: { 1119: 1120 }, opens: { caption: '08:32 Lira客厅' } }],
    during: [
      { from: 1100, to: 1120, music: 1 },
      { from: 1105, shows: ['photo'] },
      { from: 1114, to: 1118, drawn: bench('waits'), withLira: true },
      { from: 1116, to: 1118, shows: ['says'] },
      { from: 1117, to: 1118, shows: ['coat'] },
    ],
  };
}
