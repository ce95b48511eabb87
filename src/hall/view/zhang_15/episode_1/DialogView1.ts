import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { type Scene, wide } from '#game/common/kit/scene';
import { notice, sideTelephone } from '#game/common/kit/sideStory';
import { chapter15, pack, sound } from '../chapter15';
import { invitation } from './words';

/** The training room at noon: three messages, one of them hers. */
export class DialogView1 extends dialogView(
  ...sideTelephone(pack('wu_iphone.png'), pack('wu_iphone2.png'), pack('wu_iphone1.png')),
) {
  override readonly scene: Scene<this> = {
    ...chapter15,
    back: wide(pack('screen6')),
    visits: [
      { entry: 100, exits: { 139: 140 }, opens: { caption: '12:21  V.O.R.X训练室', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 100, to: 139, music: 1, x: -1000 },
      { from: 101, shows: ['phone'] },
    ],
    beats: {
      101: inTurn(
        notice(this, sound(8), { waits: 500 }),
        messenger({ title: 'Varen', thread: invitation, ends: 131 }),
      ),
    },
  };
}
