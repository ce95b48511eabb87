import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter20, pack } from '../chapter20';

/** The gate of the fair: a map with heart rates, and tea that costs nothing. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('screen3.png')],
    visits: [{ entry: 140, exits: { 159: 160 }, opens: { caption: '10:26 海盗游乐园' } }],
    during: [{ from: 140, to: 159, music: 1 }],
  };
}
