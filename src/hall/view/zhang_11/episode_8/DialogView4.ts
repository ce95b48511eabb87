import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, pack8 } from '../chapter11';

const curtain = folder(pack8('curtain'), '.png');

/** The lounge: a surprise has hidden in the wrong room. */
export class DialogView4 extends dialogView() {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 230, exits: { 239: 240 } }],
    during: [
      { from: 230, to: 239, music: 2 },
      { from: 231, to: 236, table: 'desk' },
      { from: 232, line: 1, drawn: curtain('shoes') },
      { from: 235, drawn: curtain('tiptoes') },
    ],
  };
}
