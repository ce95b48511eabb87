import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';
import { RoleItem7 } from './RoleItem7';

/** The lounge: she waits for one word, and gets eight. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem7,
    back: [pack5('screen17.png')],
    visits: [{ entry: 210, exits: { 229: 230 } }],
    during: [{ from: 210, to: 230, music: 1 }],
  };
}
