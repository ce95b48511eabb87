import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter9, pack1 } from '../chapter9';

/** The dormitory: three messages light up the ceiling. */
export class DialogView5 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack1('screen8.png')],
    visits: [{ entry: 380, exits: { 399: 400 }, opens: { caption: '20:03 青训宿舍' }, end: '第九章 完' }],
    during: [{ from: 380, to: 400, music: 2, ambience: 'none' }],
  };
}
