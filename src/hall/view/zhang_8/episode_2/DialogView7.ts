import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack2 } from '../chapter8';
import { ResGroupsConfigs8 } from '../files';

/** The training room of the camp: her zero has come along. */
export class DialogView7 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack2('screen1')),
    visits: [
      { entry: 250, exits: { 259: 260 }, opens: { caption: '09:32 青训营训练室', from: 0, panTo: -634 } },
    ],
    during: [{ from: 250, to: 259, music: 1, x: -634 }],
    frees: { 250: ResGroupsConfigs8.clearTiaoMan2 },
  };
}
