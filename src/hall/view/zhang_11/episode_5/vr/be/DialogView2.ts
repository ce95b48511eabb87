import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, hearing, pack5 } from '../../../chapter11';

/** The bureau: a question with a small box for the answer, and later the rules that go with it. */
export class DialogView2 extends dialogView(
  image('form', { skin: hearing('form') }),
  image('folded', { skin: hearing('folded') }),
  image('dayPupil', { skin: hearing('dayPupil') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen2')),
    visits: [
      { entry: 120, exits: { 159: 160 }, opens: { caption: '11:46 游戏监管局', from: 0, panTo: -1000 } },
      { entry: 200, exits: { 219: 220 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 120, to: 159, music: 24, x: -1000 },
      { from: 121, to: 141, table: 'desk' },
      { from: 123, drawn: 'form' },
      { from: 136, line: 1, drawn: 'dayPupil' },
      { from: 200, to: 219, music: 24, x: 0 },
      { from: 201, to: 214, table: 'desk' },
      { from: 212, drawn: 'folded' },
    ],
  };
}
