import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter12 } from '../chapter12';

/** Her bedroom: an invitation with a fold in it. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter12,
    back: wide('pack/chapter13/screen5'),
    visits: [
      { entry: 100, exits: { 129: 130 }, opens: { caption: '10:23 Lira卧室', from: 0, panTo: -1400 } },
    ],
    during: [{ from: 100, to: 129, music: 1, x: -1400 }],
  };
}
