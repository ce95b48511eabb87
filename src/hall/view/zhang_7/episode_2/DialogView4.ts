import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack2 } from '../chapter7';
import { ResGroupsConfigs7 } from '../files';

/** Her bedroom: he would burn down a house for her, or one floor, and gives her the half with the head. */
export class DialogView4 extends dialogView(
  image('looksAway', { x: 180, y: 180, skin: pack2('looksAway.png') }),
  image('half', { skin: pack2('half.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack2('screen4')),
    visits: [
      {
        entry: 260,
        exits: { 289: 290 },
        opens: { caption: '19:06  Lira卧室', from: 0, panTo: -1550, ms: 3000 },
      },
    ],
    during: [
      { from: 260, to: 289, music: 1, x: -1550 },
      { from: 276, to: 289, x: -220 },
      { from: 267, line: 1, drawn: pack2('gives.png'), lower: 40 },
      { from: 268, to: 270, drawn: pack2('gives.png'), lower: 40 },
      { from: 270, shows: ['looksAway'] },
      { from: 271, shows: ['half'] },
    ],
    beats: { 276: pan(-220) },
    frees: { 260: ResGroupsConfigs7.clearSeen2_260 },
  };
}
