import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const teeth = folder(pack5('hd/teeth'), '.png');

/** The dormitory: why the lamp has to be broken. */
export class DialogView17 extends dialogView(
  image('door', { skin: teeth('door') }),
  image('brush', { x: 400, y: 400, skin: teeth('brush') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen7.png')],
    visits: [{ entry: 770, exits: { 809: 810 } }],
    during: [
      { from: 770, to: 810, music: 1 },
      { from: 771, to: 779, table: 'bed' },
      { from: 782, to: 809, drawn: 'door' },
      { from: 782, line: 1, shows: ['brush'] },
      { from: 783, to: 809, shows: ['brush'] },
    ],
  };
}
