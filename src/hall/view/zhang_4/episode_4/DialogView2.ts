import { ResGroupsConfigs4 } from '#game/base/resgroups/ResGroupsConfigs';
import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter4, pack3 } from '../chapter4';

/** On the pavement, nose to nose: the light turns green, and nobody gets up. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack3('screen10')),
    visits: [{ entry: 401, exits: { 421: 422 }, opens: { caption: '13:22  街道路口' }, end: '第四章 完' }],
    during: [{ from: 401, to: 422, music: 6, ambience: 21, x: -1000 }],
    card: { id: 6, role: 1, at: 420, leadsTo: 'tap' },
    frees: { 401: ResGroupsConfigs4.clearTiaoMan4 },
  };
}
