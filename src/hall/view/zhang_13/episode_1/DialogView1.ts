import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { rings } from '#game/common/kit/phones';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter13, coat, pack, sound } from '../chapter13';

/** The training room on a day off: he rings, and says three words. */
export class DialogView1 extends dialogView(
  component(
    'call',
    PhoneCall,
    {},
    {
      phone: pack('iphone1.png'),
      begins: 'slide',
      parts: [pack('huabg1.png'), pack('huabg2.png')],
      sound: sound(8),
      connects: 0,
    },
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter13,
    back: wide(pack('screen6')),
    visits: [
      { entry: 100, exits: { 119: 120 }, opens: { caption: '11:26 V.O.R.X训练室', from: 0, panTo: -1100 } },
    ],
    during: [
      { from: 100, to: 119, music: 1, x: -1100 },
      { from: 102, to: 110, shows: ['call'] },
      { from: 111, to: 115, drawn: coat('rings') },
      { from: 116, to: 119, shows: ['call'] },
    ],
    beats: { 101: rings(() => this.call) },
  };
}
