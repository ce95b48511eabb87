import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';
import { RoleItem2 } from './RoleItem2';

/** The corridor of the hospital. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem2,
    back: wide(pack1('screen8')),
    visits: [{ entry: 130, exits: { 159: 160 } }],
    during: [{ from: 130, to: 159, music: 1, ambience: 14, x: -1600 }],
  };
}
