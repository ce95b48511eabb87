import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter9, forHer, pack1 } from '../chapter9';

/** The camp: a new trainee has a question. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack1('screen11')),
    pansSteadily: true,
    visits: [
      {
        entry: 100,
        exits: { 119: 120 },
        opens: { title: true, caption: '15:46 青训营', from: 0, panTo: -1430 },
      },
    ],
    during: [
      { from: 100, to: 119, music: 1, ambience: 9, x: -1430 },
      { from: 102, to: 104, drawn: forHer('question') },
    ],
  };
}
