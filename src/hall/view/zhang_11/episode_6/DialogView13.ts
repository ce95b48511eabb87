import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5, summer } from '../chapter11';

/** The finals: dust in a beam of light, an opponent, and somebody who praises nobody today. */
export class DialogView13 extends dialogView(image('forward', { skin: summer('forward') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen14')),
    visits: [
      { entry: 540, exits: { 569: 570 }, opens: { caption: '19:18 总决赛现场', from: 0, panTo: -1800 } },
    ],
    during: [
      { from: 540, to: 569, music: 1, x: -1800 },
      { from: 546, to: 569, x: -1400 },
      { from: 548, to: 569, x: 0 },
      // She has not chosen yet.
      { from: 551, line: 1, drawn: 'forward' },
      { from: 552, to: 569, drawn: 'forward' },
    ],
    beats: { 546: pan(-1400), 548: pan(0) },
    card: { id: 24, role: 4, at: 545, leadsTo: 'tap' },
  };
}
