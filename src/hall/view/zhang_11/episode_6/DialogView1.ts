import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, summer } from '../chapter11';

/** The dormitory of the camp: one suitcase, and somebody who helps to pack it. */
export class DialogView1 extends dialogView(image('packed', { skin: summer('packed') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen23.png')],
    visits: [{ entry: 100, exits: { 129: 130 } }],
    during: [
      { from: 100, to: 129, music: 1 },
      { from: 105, to: 108, drawn: 'packed' },
    ],
  };
}
