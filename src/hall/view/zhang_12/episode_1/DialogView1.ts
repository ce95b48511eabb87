import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter12, morning } from '../chapter12';

/** Her bedroom: an invitation with a fold in it. */
export class DialogView1 extends dialogView(image('opened', { x: 90, y: 180, skin: morning('opened') })) {
  override readonly scene: Scene<this> = {
    ...chapter12,
    back: wide('pack/chapter13/screen5'),
    visits: [
      { entry: 100, exits: { 129: 130 }, opens: { caption: '10:23 Lira卧室', from: 0, panTo: -1400 } },
    ],
    during: [
      { from: 100, to: 129, music: 1, x: -1400 },
      { from: 101, line: 1, drawn: morning('knocks') },
      { from: 102, drawn: morning('knocks') },
      { from: 109, to: 113, drawn: morning('flyer'), lower: 60 },
      // What was folded away.
      { from: 112, line: 1, shows: ['opened'] },
      { from: 113, shows: ['opened'] },
      { from: 116, to: 117, drawn: morning('collar') },
    ],
  };
}
