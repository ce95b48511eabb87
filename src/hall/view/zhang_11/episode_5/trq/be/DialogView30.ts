import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const near = folder(pack5('trq/partner'), '.png');

/** The club: a clean spot among the leaves, and a door with people behind it. */
export class DialogView30 extends dialogView(
  image('leaves', { skin: near('leaves') }),
  image('glassDoor', { skin: near('glassDoor') }),
  image('pushes', { skin: near('pushes') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      {
        entry: 1340,
        exits: { 1349: 1350 },
        opens: { caption: '11:46 V.O.R.X俱乐部', from: -1900, panTo: -1000 },
        isSilentAfter: true,
      },
      {
        entry: 1390,
        exits: { 1409: 1410 },
        opens: { pause: 0, from: -1100 },
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 1340, to: 1349, music: 2, ambience: 13, x: -1000 },
      { from: 1343, drawn: 'leaves' },
      { from: 1390, to: 1409, music: 24, ambience: 13, x: -1100, shows: ['glassDoor'] },
      { from: 1396, drawn: 'pushes' },
    ],
  };
}
