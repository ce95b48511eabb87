import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The lounge: a form with a short line, and two people who take a breath. */
export class DialogView34 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 1540, exits: { 1569: 1570 } }],
    during: [{ from: 1540, to: 1569, music: 1 }],
  };
}
