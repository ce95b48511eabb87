import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const paper = folder(pack5('trq/partner'), '.png');

/** The lounge: a form with a short line, and two people who take a breath. */
export class DialogView34 extends dialogView(
  image('form', { skin: paper('goes') }),
  image('formerMate', { x: 480, y: 570, skin: paper('formerMate') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 1540, exits: { 1569: 1570 } }],
    during: [
      { from: 1540, to: 1569, music: 1 },
      { from: 1544, to: 1545, drawn: 'form' },
      { from: 1545, shows: ['formerMate'] },
    ],
  };
}
