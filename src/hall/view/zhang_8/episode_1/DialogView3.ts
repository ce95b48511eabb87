import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack1 } from '../chapter8';
import { RoleItem1 } from './RoleItem1';

/** Her bedroom: he has slept badly, and is pleased that she has not. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    box: RoleItem1,
    back: wide(pack1('screen5')),
    pansSteadily: true,
    visits: [
      { entry: 150, exits: { 169: 170 }, opens: { caption: '07:46 Lira卧室', from: 0, panTo: -1550 } },
    ],
    during: [{ from: 150, to: 169, music: 1, x: -1550 }],
  };
}
