import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter9, pack4 } from '../chapter9';

/** A hot-pot place with one table free: only for who does not want him to go. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack4('screen1.png')],
    visits: [{ entry: 330, exits: { 349: 350 } }],
    during: [{ from: 330, to: 349, music: 2 }],
  };
}
