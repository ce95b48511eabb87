import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack2 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

/** The street in broad daylight: somebody brings back an umbrella, and after the fire tells half of the truth. */
export class DialogView3 extends dialogView(
  image('umbrella', { skin: pack2('umbrella.png') }),
  image('stops', { x: 200, y: 180, skin: pack2('fireIsOut/stops.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack2('screen2_1.png'), pack2('screen2_2.png')],
    visits: [
      { entry: 181, exits: { 300: 300 }, opens: { caption: '11:36 街道路边', from: 0, panTo: -1900 } },
      { entry: 401, exits: { 450: 451 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 181, to: 450, music: 2, ambience: 21 },
      { from: 182, before: 198, x: -1900 },
      { from: 198, to: 450, x: -1150 },
      { from: 198, before: 201, drawn: 'umbrella', withLira: true },
      { from: 203, to: 205, drawn: pack2('behindHim.png'), withLira: true },
      { from: 402, to: 405, drawn: pack2('fireIsOut/hands.png'), withLira: true },
      { from: 405, shows: ['stops'] },
      { from: 411, to: 412, drawn: pack2('everySunday.png') },
      { from: 419, line: 1, drawn: pack2('overshoe.png') },
      { from: 420, to: 421, drawn: pack2('overshoe.png') },
    ],
    beats: { 198: pan(-1150, { ms: 3000 }) },
    frees: { 401: ResGroupsConfigs4.clearTiaoMan2 },
  };
}
