import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter9, pack4 } from '../chapter9';

/** Outside: he walks too fast, and Dorin has to buy a fish. */
export class DialogView2 extends dialogView(image('stop', { y: 180, skin: pack4('stop.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack4('screen4')),
    visits: [{ entry: 240, exits: { 269: 270 } }],
    during: [
      { from: 240, to: 269, music: 2, ambience: 8 },
      { from: 240, to: 246, shows: ['stop'] },
    ],
  };
}
