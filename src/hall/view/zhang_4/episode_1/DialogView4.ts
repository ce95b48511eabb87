import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack1 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

/** Before the walls of the night city: tea freezes at the sound of a name. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack1('screen3.png')],
    visits: [{ entry: 301, exits: { 320: 320 }, opens: { caption: '22:20 游戏世界' } }],
    during: [{ from: 301, to: 313, music: 3 }],
    // The stream opens by itself when the card has been closed.
    card: { id: 5, role: 2, at: 313, leadsTo: 320 },
    frees: { 301: ResGroupsConfigs4.clearSeen1_301 },
  };
}
