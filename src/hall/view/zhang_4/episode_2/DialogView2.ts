import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { grows } from '#game/common/kit/tracks';
import { chapter4, pack1, pack2 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

/** His front garden, high above the map: he teaches her to watch the birds, until the sky cracks. */
export class DialogView2 extends dialogView(
  image('crack', { ...centred, x: 375, y: 812, skin: pack2('pop-22.png') }),
  image('birds', { skin: pack2('sky/birds.png') }),
  animation('quake', {
    crack: grows(2),
    this: {
      x: [
        [0, 0],
        [2, 10],
        [4, -10],
        [6, 5],
        [7, -5],
        [8, 0],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack1('screen5')),
    visits: [{ entry: 141, exits: { 180: 181 } }],
    during: [
      { from: 141, to: 180, music: 3, x: -1500 },
      { from: 146, line: 1, drawn: pack2('upHisSleeve.png') },
      { from: 147, to: 149, drawn: pack2('upHisSleeve.png') },
      { from: 154, shows: ['crack'] },
      { from: 155, to: 158, drawn: pack2('sky/cracked.png'), withLira: true },
      { from: 155, line: 1, shows: ['birds'] },
      { from: 156, to: 158, shows: ['birds'] },
    ],
    beats: { 154: pause(500, () => this.quake.play()) },
    frees: { 141: ResGroupsConfigs4.clearSeen2_141 },
  };
}
