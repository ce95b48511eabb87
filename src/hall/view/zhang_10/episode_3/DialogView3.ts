import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack3 } from '../chapter10';
import { RoleItem3 } from './RoleItem3';

/** The manager's office: a bridge that she does not step on. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter10,
    box: RoleItem3,
    back: wide(pack3('screen3')),
    visits: [{ entry: 300, exits: { 329: 330 } }],
    during: [{ from: 300, to: 329, music: 2, x: -900 }],
  };
}
