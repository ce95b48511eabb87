import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack3 } from '../chapter8';

/** The camp grounds: she shouts for joy, and somebody knocks at the gate. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack3('screen')),
    pansSteadily: true,
    visits: [
      {
        entry: 340,
        exits: { 369: 370 },
        opens: { caption: '14:23 青训营', from: -1800, panTo: 0 },
        end: '第八章 完',
      },
    ],
    during: [
      { from: 340, to: 370, music: 2, ambience: 8, x: 0 },
      { from: 356, to: 370, x: -1250 },
    ],
    beats: { 356: pan(-1250) },
  };
}
