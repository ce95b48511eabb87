import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter10, pack3 } from '../chapter10';
import { RoleItem3 } from './RoleItem3';

/** The lounge of the club: somebody has checked the stream. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter10,
    box: RoleItem3,
    back: [pack3('screen2.png')],
    visits: [{ entry: 290, exits: { 299: 300 }, opens: { caption: '16:21  V.O.R.X休息室' } }],
    during: [{ from: 290, to: 299, music: 2 }],
  };
}
