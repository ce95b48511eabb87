import { animation, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { changeTo, inTurn, moment, pan, pause } from '#game/common/kit/beats';
import { folder, panorama } from '#game/common/kit/parts';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { rings } from '#game/common/kit/phones';
import type { Scene } from '#game/common/kit/scene';
import { slowFade } from '#game/common/kit/Transition';
import { blinks } from '#game/common/kit/tracks';
import { chapter11, pack5, sound } from '../../../chapter11';

const hand = folder(pack5('hd/letter'), '.png');

/** His flat, dark, then lit and empty: a letter, a worn switch, a call that nobody answers, and the lamps of Chengdu. */
export class DialogView22 extends dialogView(
  image('lit', { skin: pack5('screen19.png') }),
  image('letter', { skin: hand('letter') }),
  image('wait', { x: 130, y: 570, skin: hand('wait') }),
  image('struck', { x: 130, y: 570, skin: hand('struck') }),
  image('third', { x: 130, y: 640, skin: hand('third') }),
  panorama('town', pack5('screen0_night')),
  component('call', PhoneCall, {}, { phone: pack5('hd/wu_iphone.png'), begins: 'dial', sound: sound(25) }),
  animation('pressesTwice', { lit: { visible: blinks([14]) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen18.png')],
    visits: [{ entry: 970, exits: { 999: 1000 } }],
    during: [
      { from: 970, to: 1000, music: 23 },
      { from: 972, before: 992, shows: ['lit'] },
      { from: 974, to: 981, drawn: 'letter' },
      { from: 978, shows: ['wait'] },
      { from: 979, shows: ['wait', 'struck'] },
      { from: 980, to: 981, shows: ['wait', 'struck', 'third'] },
      { from: 987, before: 992, shows: ['lit', 'call'] },
      { from: 992, to: 1000, shows: ['town'] },
    ],
    beats: {
      972: pause(500, () => {}, { ends: 'row' }),
      984: moment(() => this.pressesTwice.play()),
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
