import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, hearing, pack5 } from '../../../chapter11';

const rules = folder(pack5('vr/rules'), '.png');

/** The bureau: a question with a small box for the answer, and later the rules that go with it. */
export class DialogView2 extends dialogView(
  image('form', { skin: hearing('form') }),
  image('folded', { skin: hearing('folded') }),
  image('dayPupil', { skin: hearing('dayPupil') }),
  image('says', { x: 20, y: 320, skin: rules('says') }),
  image('promises', { x: 380, y: 210, skin: rules('promises') }),
  image('thunder', { x: 100, y: 80, skin: rules('thunder') }),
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
      { from: 125, to: 127, drawn: rules('nods'), withLira: true },
      { from: 126, line: 1, shows: ['says'] },
      { from: 127, shows: ['says', 'promises'] },
      { from: 136, line: 1, drawn: 'dayPupil' },
      { from: 200, to: 219, music: 24, x: 0 },
      { from: 201, to: 214, table: 'desk' },
      { from: 208, drawn: rules('sunday') },
      { from: 208, line: 2, shows: ['thunder'] },
      { from: 212, drawn: 'folded' },
    ],
  };
}
