import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';
import { RoleItem5 } from '../../RoleItem5';

const DESK = -800;

/** The training room: the correct word, and a lamp. */
export class DialogView23 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem5,
    back: wide(pack5('screen6')),
    visits: [
      {
        entry: 1000,
        exits: { 1019: 1020 },
        opens: { caption: '09:32 V.O.R.X训练室', from: 0, panTo: DESK },
        end: '第十一章 完',
      },
    ],
    during: [{ from: 1000, to: 1020, music: 1, x: DESK }],
    card: { id: 26, role: 5, at: 1004, leadsTo: 'wait' },
  };
}
