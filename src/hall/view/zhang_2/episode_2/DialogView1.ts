import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter2, pack2 } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** The living room in the morning: the fridge is empty, and he wants to come along. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    back: [pack2('screen6.png')],
    visits: [{ entry: 99, exits: { 103: 103 }, opens: { caption: '09:46 Lira家客厅' } }],
    during: [{ from: 99, to: 103, music: 21 }],
    frees: { 99: ResGroupsConfigs2.clearTiaoMan2 },
  };
}
