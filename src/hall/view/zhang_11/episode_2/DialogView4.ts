import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1, pack2 } from '../chapter11';

const plates = folder(pack2('plates'), '.png');

/** The canteen of the camp, as she remembers it: he sings to the plates. */
export class DialogView4 extends dialogView(
  image('veil', { skin: pack1('baisebg.png') }),
  image('hopes', { x: 280, y: 200, skin: plates('hopes') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen4')),
    visits: [{ entry: 180, exits: { 199: 200 } }],
    during: [
      { from: 180, to: 199, music: 2, x: -200, shows: ['veil'] },
      { from: 182, to: 183, drawn: plates('sings'), shows: ['veil'] },
      { from: 184, to: 199, x: -900 },
      { from: 185, to: 186, drawn: plates('sings'), shows: ['veil', 'hopes'] },
    ],
    beats: { 184: pan(-900) },
  };
}
