import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The dormitory: why the lamp has to be broken. */
export class DialogView17 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen7.png')],
    visits: [{ entry: 770, exits: { 809: 810 } }],
    during: [{ from: 770, to: 810, music: 1 }],
  };
}
