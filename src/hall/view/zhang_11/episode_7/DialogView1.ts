import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { flicker } from '#game/common/kit/box';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { hangsUp, rings } from '#game/common/kit/phones';
import type { Scene } from '#game/common/kit/scene';
import { address, chapter11, pack5 } from '../chapter11';

/** The last night at the camp: a call whose minutes count, and somebody who is jealous of it. */
export class DialogView1 extends dialogView(
  component('call', PhoneCall, {}, { phone: pack5('hd/wu_iphone.png'), begins: 'talk' }),
  image('says', { x: 200, y: 260, skin: address('says') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    box: { entrances: { 106: flicker(pack5('screen23_night.png')) } },
    back: [pack5('screen23_night.png')],
    visits: [{ entry: 100, exits: { 119: 120 }, opens: { pause: 0, after: rings(() => this.call) } }],
    during: [
      { from: 100, to: 120, music: 22 },
      { from: 100, before: 104, shows: ['call'] },
      { from: 109, line: 1, drawn: address('folds') },
      { from: 110, to: 113, drawn: address('folds') },
      { from: 111, to: 113, shows: ['says'] },
      { from: 114, drawn: address('sits') },
    ],
    beats: { 104: hangsUp(() => this.call) },
  };
}
