import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack4 } from '../../../chapter11';
import { won } from '../won';

/** The players' area, and a cup that nobody looks at. */
export class DialogView1 extends dialogView(won) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack4('screen1')),
    visits: [{ entry: 100, exits: { 119: 120 } }],
    during: [
      { from: 100, to: 119, music: 5, x: -1400 },
      { from: 100, to: 103, drawn: 'champions', withLira: true },
      { from: 104, drawn: 'glass' },
      { from: 106, to: 119, drawn: 'glass' },
    ],
  };
}
