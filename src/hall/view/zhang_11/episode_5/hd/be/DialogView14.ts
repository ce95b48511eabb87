import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const BENCH = -1000;

/** The bureau: he has not come alone, and it is nearly lunch. */
export class DialogView14 extends dialogView(
  image('treated', { skin: pack5('hd/twelfth/treated.png') }),
  image('poured', { x: 180, y: 120, skin: pack5('hd/tea/poured.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen2')),
    visits: [
      { entry: 700, exits: { 729: 730 }, opens: { caption: '11:46 游戏监管局', from: 0, panTo: BENCH } },
    ],
    during: [
      { from: 700, to: 730, music: 22, x: BENCH },
      { from: 713, to: 719, table: 'desk' },
      { from: 703, drawn: 'treated' },
      { from: 711, to: 714, drawn: pack5('hd/tea/folded.png') },
      { from: 714, shows: ['poured'] },
      { from: 719, drawn: pack5('hd/tea/folded.png'), shows: ['poured'] },
    ],
  };
}
