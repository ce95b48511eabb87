import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter20, fair, pack } from '../chapter20';

/** The gate of the fair: a map with heart rates, and tea that costs nothing. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('screen3.png')],
    visits: [{ entry: 140, exits: { 159: 160 }, opens: { caption: '10:26 海盗游乐园' } }],
    during: [
      { from: 140, to: 159, music: 1 },
      { from: 141, line: 1, drawn: fair('rates') },
      { from: 142, to: 144, drawn: fair('rates') },
      { from: 151, to: 154, drawn: fair('straw') },
    ],
  };
}
