import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5, sound } from '../../../chapter11';

/** The cake shop that keeps one slice for whoever comes last. */
export class DialogView13 extends dialogView(
  image('apprentice', { skin: pack5('vr/apprentice.png') }),
  image('result', { x: 40, y: 320, skin: pack5('vr/second/result.png') }),
  image('borrowed', { skin: pack5('vr/hand/borrowed.png') }),
  image('receipt', { skin: pack5('vr/lastReceipt.png') }),
  image('lampOn', { skin: pack5('vr/lampOn.png') }),
  image('lampOff', { skin: pack5('vr/lampOff.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    // The lamp goes off with the last words.
    box: { cues: { 667: { 1: sound(6) } } },
    back: wide(pack5('screen3')),
    visits: [
      { entry: 600, exits: { 619: 620 } },
      { entry: 640, exits: { 669: 670 }, end: '第十一章 完', opens: { pause: 0 } },
    ],
    during: [
      { from: 600, to: 619, music: 24, x: -1290 },
      { from: 601, to: 619, drawn: 'apprentice' },
      { from: 640, to: 669, music: 24, x: -1290 },
      { from: 641, to: 666, table: 'counter' },
      { from: 648, to: 651, drawn: pack5('vr/second/contest.png'), lower: 110 },
      { from: 650, to: 651, shows: ['result'] },
      { from: 654, to: 657, drawn: 'borrowed' },
      { from: 660, to: 661, drawn: 'receipt' },
      { from: 667, to: 669, drawn: 'lampOn', withLira: true },
      { from: 667, line: 1, shows: ['lampOff'] },
      { from: 669, shows: ['lampOff'] },
    ],
    card: { id: 31, role: 5, at: 658, leadsTo: 'wait' },
  };
}
