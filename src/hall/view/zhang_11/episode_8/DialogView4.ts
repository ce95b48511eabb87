import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** The lounge: a surprise has hidden in the wrong room. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 230, exits: { 239: 240 } }],
    during: [{ from: 230, to: 239, music: 2 }],
  };
}
