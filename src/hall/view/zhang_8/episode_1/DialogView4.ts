import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack1 } from '../chapter8';
import { RoleItem1 } from './RoleItem1';

/** The shopping street: a race that he is winning. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    box: RoleItem1,
    back: wide(pack1('screen12')),
    pansSteadily: true,
    visits: [
      { entry: 170, exits: { 199: 200 }, opens: { caption: '08:17  商业街道', from: 0, panTo: -600 } },
    ],
    during: [{ from: 170, to: 199, music: 2, ambience: 8, x: -600 }],
  };
}
