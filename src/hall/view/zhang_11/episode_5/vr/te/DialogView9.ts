import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11 } from '../../../chapter11';
import { RoleItem5 } from '../../RoleItem5';

export class DialogView9 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem5,
    back: wide('pack/chapter7/bg_1/screen7'),
    visits: [{ entry: 500, exits: { 669: 670 }, end: '第十一章 完' }],
  };
}
