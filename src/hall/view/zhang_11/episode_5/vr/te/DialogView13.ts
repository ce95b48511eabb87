import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The cake shop that keeps one slice for whoever comes last. */
export class DialogView13 extends dialogView(image('apprentice', { skin: pack5('vr/apprentice.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen3')),
    visits: [
      { entry: 600, exits: { 619: 620 } },
      { entry: 640, exits: { 669: 670 }, end: '第十一章 完', opens: { pause: 0 } },
    ],
    during: [
      { from: 600, to: 619, music: 24, x: -1200 },
      { from: 601, to: 606, shows: ['apprentice'] },
      { from: 640, to: 669, music: 24, x: -1200 },
    ],
    card: { id: 31, role: 5, at: 658, leadsTo: 'wait' },
  };
}
