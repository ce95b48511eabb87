import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, summer } from '../chapter11';

/** Her room at the club: an ordinary evening, and ten minutes more. */
export class DialogView7 extends dialogView(
  dim('clock', image({ x: 25, y: 230, skin: pack5('vr/clock.png') })),
  image('screws', { skin: summer('screws') }),
  image('leaves', { skin: summer('leaves') }),
  image('letter', { skin: summer('letter') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen7.png')],
    visits: [{ entry: 270, exits: { 289: 290 }, opens: { caption: '21:18 V.O.R.X女生宿舍' } }],
    during: [
      { from: 270, to: 289, music: 2 },
      { from: 276, to: 278, drawn: 'screws' },
      { from: 281, shows: ['clock'] },
      { from: 287, to: 289, drawn: 'leaves', withLira: true },
      // When he has gone, she still stands there.
      { from: 287, line: 1, drawn: 'letter' },
      { from: 288, to: 289, drawn: 'letter' },
    ],
  };
}
