import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';

/** The Tessel cafe: the same two chairs. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack1('screen6')),
    visits: [
      { entry: 100, exits: { 119: 120 }, opens: { caption: '15:06  Tessel网咖', from: 0, panTo: -1160 } },
    ],
    during: [
      { from: 100, to: 119, music: 1, x: -1160 },
      { from: 107, drawn: pack1('walk/brokenKey.png') },
      { from: 108, to: 111, drawn: pack1('walk/guarded.png') },
      { from: 112, to: 116, table: 'cafe' },
    ],
  };
}
