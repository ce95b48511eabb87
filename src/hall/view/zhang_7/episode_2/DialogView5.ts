import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack2 } from '../chapter7';

/** The city in the morning, and a call: a doctor does not talk about his patients. */
export class DialogView5 extends dialogView(
  component('call', PhoneCall, {}, { phone: 'pack/chapter11/bg_5/hd/wu_iphone.png', begins: 'talk' }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack2('screen0')),
    visits: [
      {
        entry: 290,
        exits: { 299: 300 },
        opens: { caption: '10:22  四川成都', from: -372, panTo: -1952, ms: 3000 },
      },
    ],
    during: [
      { from: 290, to: 299, music: 2, x: -1952 },
      { from: 292, before: 298, shows: ['call'] },
    ],
  };
}
