import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter4, pack3 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

/** The crossing: he has waited, and his two ices have not. */
export class DialogView2 extends dialogView(
  image('waits', { skin: pack3('waits.png') }),
  image('couldWait', { x: 240, y: 230, skin: pack3('couldWait.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack3('screen10')),
    visits: [{ entry: 231, exits: { 250: 251 }, opens: { pause: 0 } }],
    during: [
      { from: 231, to: 251, music: 2, ambience: 21, x: -1000 },
      { from: 234, to: 250, drawn: 'waits' },
      { from: 236, line: 1, shows: ['couldWait'] },
      { from: 237, to: 250, shows: ['couldWait'] },
    ],
    frees: { 231: ResGroupsConfigs4.clearSeen3_231 },
  };
}
