import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { messenger } from '#game/common/kit/chats';
import { type Scene, wide } from '#game/common/kit/scene';
import { notice, sideTelephone } from '#game/common/kit/sideStory';
import { chapter18, pack, sound } from '../chapter18';
import { order } from './words';

/** The training room at noon: somebody has looked at her plans. */
export class DialogView1 extends dialogView(
  ...sideTelephone(pack('wu_iphone.png'), pack('wu_iphone2.png'), pack('wu_iphone1.png')),
) {
  override readonly scene: Scene<this> = {
    ...chapter18,
    back: wide(pack('screen6')),
    visits: [
      { entry: 100, exits: { 139: 140 }, opens: { caption: '12:21  V.O.R.X训练室', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 100, to: 139, music: 1, x: -1000 },
      { from: 102, shows: ['phone'] },
    ],
    beats: {
      102: notice(this, sound(8), { waits: 500 }),
      130: messenger({ title: 'Varen', thread: order, pause: { mine: 800, theirs: 1500 }, ends: 139 }),
    },
  };
}
