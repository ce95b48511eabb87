import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';
import { RoleItem6 } from './RoleItem6';

/** The lounge of the club: seven people and eight bowls. */
export class DialogView11 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem6,
    back: [pack5('screen17.png')],
    visits: [{ entry: 350, exits: { 369: 370 } }],
    during: [{ from: 350, to: 369, music: 1 }],
  };
}
