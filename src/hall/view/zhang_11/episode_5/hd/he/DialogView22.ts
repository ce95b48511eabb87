import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { changeTo, inTurn, pan, pause } from '#game/common/kit/beats';
import { panorama } from '#game/common/kit/parts';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { rings } from '#game/common/kit/phones';
import type { Scene } from '#game/common/kit/scene';
import { slowFade } from '#game/common/kit/Transition';
import { chapter11, pack5, sound } from '../../../chapter11';

/** His flat, dark, then lit and empty: a worn switch, a call that nobody answers, and the lamps of Chengdu. */
export class DialogView22 extends dialogView(
  image('lit', { skin: pack5('screen19.png') }),
  panorama('town', pack5('screen0_night')),
  component('call', PhoneCall, {}, { phone: pack5('hd/wu_iphone.png'), begins: 'dial', sound: sound(25) }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen18.png')],
    visits: [{ entry: 970, exits: { 999: 1000 } }],
    during: [
      { from: 970, to: 1000, music: 23 },
      { from: 972, before: 992, shows: ['lit'] },
      { from: 987, before: 992, shows: ['lit', 'call'] },
      { from: 992, to: 1000, shows: ['town'] },
    ],
    beats: {
      972: pause(500, () => {}, { ends: 'row' }),
      987: rings(() => this.call),
      992: {
        ...inTurn(
          changeTo(() => slowFade),
          pan(-953, { pans: () => this.town, ends: 'wait' }),
        ),
        isPartOfRow: true,
      },
    },
  };
}
