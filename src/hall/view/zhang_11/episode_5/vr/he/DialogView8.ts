import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** Her bedroom, after midnight: he is there, as he is for everybody. */
export class DialogView8 extends dialogView(
  image('stranger', { skin: pack5('vr/hand/stranger.png') }),
  image('alone', { y: 560, skin: pack5('vr/hand/alone.png') }),
  image('greets', { x: 270, y: 330, skin: pack5('vr/hand/greets.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen4')),
    visits: [{ entry: 390, exits: { 419: 420 }, end: '第十一章 完', opens: { caption: '00:26 Lira卧室' } }],
    during: [
      { from: 390, to: 419, music: 1, x: -500 },
      { from: 395, to: 419, drawn: 'stranger' },
      // On his last evening there were two hands on the glass.
      { from: 399, to: 419, shows: ['alone'] },
      { from: 400, line: 1, shows: ['greets'] },
      { from: 401, to: 419, shows: ['greets'] },
    ],
    card: { id: 29, role: 5, at: 394, leadsTo: 'wait' },
  };
}
