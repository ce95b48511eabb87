import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { messenger } from '#game/common/kit/chats';
import { type Scene, wide } from '#game/common/kit/scene';
import { notice, sideTelephone } from '#game/common/kit/sideStory';
import { chapter20, messageTone, pack } from '../chapter20';
import { riddle } from './words';

/** The training room at noon: the same message, three times. */
export class DialogView1 extends dialogView(
  ...sideTelephone(pack('wu_3.png'), pack('wu_1.png'), pack('wu_2.png')),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: wide(pack('screen6')),
    visits: [
      { entry: 100, exits: { 139: 140 }, opens: { caption: '12:21 V.O.R.X训练室', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 100, to: 139, music: 1 },
      { from: 102, shows: ['phone'] },
    ],
    beats: {
      102: notice(this, messageTone, { waits: 3000, repeats: { every: 1000, times: 3 } }),
      130: messenger({ title: 'Halden', thread: riddle, ends: 139 }),
    },
  };
}
