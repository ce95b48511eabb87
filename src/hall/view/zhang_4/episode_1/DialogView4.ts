import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack1 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

/** Before the walls of the night city: tea freezes at the sound of a name. */
export class DialogView4 extends dialogView(
  image('frozen', { y: 180, skin: pack1('tea/frozen.png') }),
  image('beard', { x: 430, y: 220, skin: pack1('tea/beard.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack1('screen3.png')],
    visits: [{ entry: 301, exits: { 320: 320 }, opens: { caption: '22:20 游戏世界' } }],
    during: [
      { from: 301, to: 313, music: 3 },
      { from: 309, drawn: pack1('tea/warm.png') },
      { from: 309, line: 1, shows: ['frozen'] },
      { from: 311, drawn: pack1('tea/warm.png'), shows: ['frozen', 'beard'] },
    ],
    // The stream opens by itself when the card has been closed.
    card: { id: 5, role: 2, at: 313, leadsTo: 320 },
    frees: { 301: ResGroupsConfigs4.clearSeen1_301 },
  };
}
