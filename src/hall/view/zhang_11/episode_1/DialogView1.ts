import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11 } from '../chapter11';
import { RoleItem1 } from './RoleItem1';

export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem1,
    back: wide('pack/chapter7/bg_1/screen7'),
    visits: [{ entry: 100, exits: { 389: 390 } }],
  };
}
