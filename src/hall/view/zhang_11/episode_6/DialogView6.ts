import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { hides, shows } from '#game/common/kit/tracks';
import { chapter11, lamp, pack2, pack5, pack6, playSound } from '../chapter11';

/** Above the words. */
const held = { y: 200 };

/** Her bedroom, as it was on his first evening, and with a box that he has left there. */
export class DialogView6 extends dialogView(
  image('memory', { skin: pack5('screen10.png') }),
  image('shut', { x: 130, y: 320, skin: lamp('shut') }),
  dim('receipts', image({ ...held, skin: pack5('vr/receipts.png') })),
  dim('form', image({ ...held, skin: pack5('vr/form.png') })),
  dim('ball', image({ ...held, skin: pack6('wu_1.png') })),
  dim(
    'broken',
    image('whole', { ...held, visible: false, skin: pack6('wu_1.png') }),
    image('cracked', { ...held, visible: false, skin: pack6('wu_2.png') }),
    image('burst', { ...held, visible: false, skin: pack6('wu_3.png') }),
    image('spark', { ...held, skin: pack6('wu_4.png') }),
  ),
  animation('breaks', {
    whole: { visible: hides(2) },
    cracked: { visible: shows(2, 4) },
    burst: { visible: shows(4, 6) },
    spark: { visible: shows(6) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen5')),
    visits: [
      { entry: 240, exits: { 259: 260 } },
      { entry: 390, exits: { 409: 410 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 240, to: 259, music: 2, x: -1400, shows: ['memory'] },
      // It is still the morning on which she went to fetch a blanket.
      { from: 390, to: 409, music: 1, x: -400, back: wide(pack5('trq/morning')) },
      { from: 392, shows: ['receipts'] },
      { from: 393, to: 394, shows: ['form'] },
      { from: 395, shows: ['ball'] },
      { from: 396, to: 397, shows: ['broken'] },
      { from: 398, to: 409, drawn: lamp('follows'), withLira: true },
      { from: 399, line: 1, shows: ['shut'] },
    ],
    beats: {
      396: pause(
        300,
        () => {
          this.breaks.play();
          playSound(20);
        },
        { ends: 'tap', hidesButtons: true },
      ),
    },
  };
}
