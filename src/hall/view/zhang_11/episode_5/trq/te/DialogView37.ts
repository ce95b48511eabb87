import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const bridge = folder(pack5('trq/bridge'), '.png');
const her = { x: 10, y: 250 };

/** The last minute of the final, in which somebody stood on his chair; and a bridge, on which somebody stops. */
export class DialogView37 extends dialogView(
  image('hall', { skin: pack5('trq/hall.png') }),
  image('stage', { skin: pack5('trq/victory.png') }),
  image('asks', { ...her, skin: bridge('asks') }),
  image('never', { ...her, skin: bridge('never') }),
  image('aside', { x: 390, y: 280, skin: bridge('aside') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      {
        entry: 1700,
        exits: { 1779: 1780 },
        opens: { caption: '14:46 V.O.R.X俱乐部', from: 0, panTo: -1000 },
      },
    ],
    during: [
      { from: 1700, to: 1779, music: 2, ambience: 13, x: -1000 },
      { from: 1701, to: 1708, shows: ['hall'] },
      { from: 1703, shows: ['stage'] },
      { from: 1709, to: 1718, drawn: bridge('stops'), withLira: true },
      { from: 1711, to: 1714, shows: ['asks'] },
      { from: 1712, to: 1714, shows: ['aside'] },
      { from: 1715, shows: ['never'] },
      { from: 1717, to: 1718, shows: ['asks'] },
    ],
    beats: { 1701: wipeTo(), 1703: wipeTo(), 1704: wipeTo() },
  };
}
