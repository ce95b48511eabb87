import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** Her bedroom, after midnight: he is there, as he is for everybody. */
export class DialogView8 extends dialogView(
  dim('greeting', image({ x: 25, y: 160, skin: pack5('vr/greeting.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen4')),
    visits: [{ entry: 390, exits: { 419: 420 }, end: '第十一章 完', opens: { caption: '00:26 Lira卧室' } }],
    during: [
      { from: 390, to: 419, music: 1, x: -500 },
      { from: 395, to: 401, shows: ['greeting'] },
    ],
    card: { id: 29, role: 5, at: 394, leadsTo: 'wait' },
  };
}
