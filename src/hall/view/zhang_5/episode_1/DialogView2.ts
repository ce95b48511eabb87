import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter5, pack1 } from '../chapter5';
import { ResGroupsConfigs5 } from '../files';

/** The club's office: a contract, and a coach who speaks in percentages. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter5,
    back: wide(pack1('screen1')),
    visits: [
      { entry: 300, exits: { 309: 320 }, opens: { caption: '11:24 KORVA办公室', from: 0, panTo: -850 } },
    ],
    during: [{ from: 300, to: 309, music: 1, table: 'desk' }],
    frees: { 300: ResGroupsConfigs5.clearTiaoMan1 },
  };
}
