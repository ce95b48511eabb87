import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5, summer } from '../chapter11';

/** In front of the club: a glass that he cannot lift. */
export class DialogView5 extends dialogView(
  dim('cup', image({ x: 25, y: 230, skin: pack5('vr/cup.png') })),
  image('drinks', { skin: summer('drinks') }),
  image('likes', { x: 200, y: 380, skin: summer('likes') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      { entry: 180, exits: { 189: 190 }, opens: { caption: '10:46 V.O.R.X俱乐部', from: 0, panTo: -1401 } },
    ],
    during: [
      { from: 180, to: 189, music: 2, x: -1401 },
      { from: 182, shows: ['cup'] },
      { from: 185, to: 189, drawn: 'drinks' },
      { from: 186, to: 189, shows: ['likes'] },
    ],
  };
}
