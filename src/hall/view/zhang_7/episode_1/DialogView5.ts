import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack1, pack2 } from '../chapter7';

const near = folder(pack1('upClose'), '.png');
const rain = folder(pack1('rain'), '.png');

/** The cake shop, which keeps one slice for whoever comes last. */
export class DialogView5 extends dialogView(
  image('caught', { x: 180, y: 300, skin: near('caught') }),
  image('asks', { x: 180, y: 180, skin: rain('asks') }),
  image('cake', { skin: pack2('cake.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen3')),
    visits: [
      {
        entry: 400,
        exits: { 429: 430 },
        opens: { caption: '20:46 蛋糕店', from: -360, panTo: -1532, ms: 3000 },
      },
      { entry: 500, exits: { 559: 560, 589: 590 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 400, to: 429, music: 2, x: -1532 },
      { from: 400, before: 415, back: wide(pack1('screen3_dry')) },
      { from: 500, to: 589, music: 3, x: -1532 },
      { from: 500, before: 506, x: -360 },
      { from: 501, to: 505, drawn: near('soaked') },
      { from: 505, shows: ['caught'] },
      { from: 509, to: 511, drawn: rain('kept') },
      { from: 511, shows: ['asks'] },
      { from: 411, to: 412, shows: ['cake'] },
      { from: 403, to: 410, table: 'counter' },
      { from: 413, to: 417, table: 'counter' },
      { from: 506, to: 508, table: 'counter' },
      { from: 525, table: 'counter' },
      { from: 574, to: 575, table: 'counter' },
    ],
    beats: { 506: pan(-1532) },
    choices: { 511: choice(answer('需要', 521), answer('不需要', 571)) },
  };
}
